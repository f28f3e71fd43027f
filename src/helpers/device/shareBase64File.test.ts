/*
 * Checks the file that `shareBase64File` hands to a spied `device.shareFile`: its name, type and
 * decoded content. The last test passes just by settling, since an error in decoding or sharing is
 * caught and logged.
 */
import { expect, test, vi } from 'vitest'
import { device } from './device'
import { shareBase64File } from './shareBase64File'

const pdf = btoa('%PDF-1.7')

test.each([
  [pdf, 'application/pdf'],
  [`data:image/png;base64, ${pdf},${btoa('more')}`, 'application/pdf'],
  [btoa('\r\n<html>'), 'text/html'],
  [btoa('<html lang="en">'), 'text/html'],
  [btoa('plain'), 'application/octet-stream'],
])('%s is shared as %s', async (content, type) => {
  const share = vi.spyOn(device, 'shareFile').mockResolvedValue()
  await shareBase64File(content, 'plan.pdf')
  const [file] = share.mock.lastCall ?? []
  expect(file).toMatchObject({ name: 'plan.pdf', type })
  // The second row splits at its commas into header, PDF and `more`; only the middle part is
  // shared.
  const shared = content.startsWith('data:') ? pdf : content
  expect(await file?.text()).toBe(atob(shared))
})

test('a file that nobody can share or read disturbs nobody', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  await shareBase64File('no Base64!', 'plan.pdf')
  vi.spyOn(device, 'shareFile').mockRejectedValue(new Error('Share canceled'))
  await shareBase64File(pdf, 'plan.pdf')
})
