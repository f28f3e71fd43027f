/*
 * Tests the attachments field in a browser, from the choice of a file to the list that the page
 * gets. `Page` plays the page that keeps the list: it records what `attach` gets and passes it
 * back as a prop, which is what starts the reading of a new file. `renderField` renders it and
 * returns getters that look at the latest recorded list. Files are chosen through the hidden
 * input, so the picker has to be on the page at that moment.
 */
import { useState } from 'react'
import { beforeAll, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { device } from '@/helpers/device/device'
import { loadTexts } from '@/helpers/languages/texts'
import type { AttachedFile } from './AttachedFile'
import { Attachments, type AttachmentsProps } from './Attachments'
import { areFilesRead } from './areFilesRead'
import { chooseForTest as choose } from './chooseForTest'

/**
 * The same number as the field's own default, which these tests leave in place.
 */
const maxFileSize = 10_485_760

/**
 * The content is all zero bytes, so two files of the same size have the same content and differing
 * sizes make them different.
 */
const createFile = (name: string, size = 3) =>
  new File([new Uint8Array(size)], name, { type: 'image/png' })

/**
 * The content in `data` is the name itself, which lets the download test recognize it. As `data`
 * is filled, these files count as read.
 */
const toAttachment = (name: string): AttachedFile => ({
  file: createFile(name),
  data: `data:application/pdf;base64,${btoa(name)}`,
})

interface PageProps extends Partial<AttachmentsProps> {
  names?: string[]
  onAttach: (attachments: AttachedFile[]) => void
}

/**
 * The settings come last, so a test can replace the maximum of two files.
 */
const Page = ({ names = [], onAttach, ...settings }: PageProps) => {
  const [attachments, setAttachments] = useState(names.map(toAttachment))
  const attach = (list: AttachedFile[]) => {
    onAttach(list)
    setAttachments(list)
  }
  return <Attachments maxFilesNum={2} attachments={attachments} attach={attach} {...settings} />
}

const renderField = async (settings: Omit<PageProps, 'onAttach'> = {}) => {
  const onAttach = vi.fn<PageProps['onAttach']>()
  const page = await render(<Page onAttach={onAttach} {...settings} />)
  // Empty until the first change, even when the test starts with `names`.
  const getList = () => onAttach.mock.lastCall?.[0] ?? []
  const getNames = () => getList().map(({ file }) => file.name)
  return { page, onAttach, getList, getNames }
}

beforeAll(() => loadTexts('en-US'))

test('attaches a large file and a small one that is chosen while the first is read', async () => {
  const { page, getList, getNames } = await renderField()
  choose(createFile('large.png', 9_000_000))
  // 9,000,000 / 1024² is 8.58, written with one decimal.
  await expect.element(page.getByText('8.6 MB')).toBeVisible()
  expect(areFilesRead(getList())).toBe(false)
  choose(createFile('small.png'))
  // The length is checked too, because a list with just the large file could already count as
  // read.
  await expect.poll(() => getList().length > 1 && areFilesRead(getList())).toBe(true)
  expect(getNames()).toEqual(['large.png', 'small.png'])
  // Three zero bytes are "AAAA" in base64.
  expect(getList()[1]?.data).toBe('data:image/png;base64,AAAA')
})

test('refuses a file over the limit, until the next choice', async () => {
  const { page, onAttach, getNames } = await renderField()
  // One byte too many is refused, while exactly the limit passes below.
  choose(createFile('heavy.png', maxFileSize + 1))
  const message = page.getByText('File size cannot exceed 10 MB')
  await expect.element(message).toBeVisible()
  expect(onAttach).not.toHaveBeenCalled()

  choose(createFile('just right.png', maxFileSize))
  await vi.waitFor(() => expect(getNames()).toEqual(['just right.png']))
  await expect.element(message).not.toBeInTheDocument()
})

test('a full list takes no more; a removed file can be chosen again', async () => {
  const { page, getNames } = await renderField({ names: [...'abcde'], maxFilesNum: 5 })
  const add = page.getByRole('button', { name: 'Add attachment' })
  const message = page.getByText('You can attach a maximum of 5 files.')
  await expect.element(message).toBeVisible()
  await expect.element(add).not.toBeInTheDocument()

  // The second delete button belongs to "b". With four files left the picker is back, which
  // `choose` needs.
  await page.getByRole('button', { name: 'Delete' }).nth(1).click()
  expect(getNames()).toEqual(['a', 'c', 'd', 'e'])
  await expect.element(message).not.toBeInTheDocument()
  await expect.element(add).toBeVisible()
  choose(createFile('b'))
  await expect.element(message).toBeVisible()
  expect(getNames()).toEqual(['a', 'c', 'd', 'e', 'b'])
})

test('keeps different files of one name, and the same file once', async () => {
  const { getList, getNames } = await renderField({ maxFilesNum: 5 })
  // The last file equals the second: "image.jpg" has other data, "image (2).jpg" has the same, so
  // it is dropped. Each one is read before the next is chosen, because a name is compared with
  // those of the files already read.
  for (const size of [1, 2, 3, 2]) {
    choose(createFile('image.jpg', size))
    await expect.poll(() => areFilesRead(getList())).toBe(true)
  }
  expect(getNames()).toEqual(['image.jpg', 'image (2).jpg', 'image (3).jpg'])
  expect(getList().map(({ file }) => file.size)).toEqual([1, 2, 3])
})

test('of two photos of one name that are being read, only the one that is removed goes', async () => {
  // The reader does nothing, so neither file is ever read and both keep the name "image.jpg" and
  // empty data. Just the entry itself can tell them apart.
  vi.spyOn(FileReader.prototype, 'readAsDataURL').mockReturnValue()
  const { page, getList } = await renderField({ maxFilesNum: 5 })
  for (const size of [1, 2]) {
    choose(createFile('image.jpg', size))
    await expect.poll(() => getList().length).toBe(size)
  }
  await page.getByRole('button', { name: 'Delete' }).first().click()
  expect(getList().map(({ file }) => file.size)).toEqual([2])
})

test('says that a file cannot be read instead of sending it empty', async () => {
  // A plain function, because the event has to come from the reader on which the method is called.
  // It comes during that call, so a listener added afterwards would miss it.
  vi.spyOn(FileReader.prototype, 'readAsDataURL').mockImplementation(function (this: FileReader) {
    this.dispatchEvent(new ProgressEvent('error'))
  })
  const { page, getList } = await renderField()
  choose(createFile('gone.png'))
  await expect.element(page.getByText('Something went wrong')).toBeVisible()
  // The entry joined the list while it was being read and has to be gone again.
  expect(getList()).toEqual([])
  await page.getByRole('button', { name: 'Close' }).click()
  await expect.element(page.getByText('Something went wrong')).not.toBeInTheDocument()
})

test('shows a file and gives it to the device, also where nothing can be changed', async () => {
  const share = vi.spyOn(device, 'shareFile').mockResolvedValue()
  const { page } = await renderField({ names: ['plan.pdf'], readOnly: true })
  await expect.element(page.getByRole('button', { name: 'plan.pdf' })).toBeVisible()
  // The one button is the thumbnail: no picker and no delete button.
  expect(page.getByRole('button').elements()).toHaveLength(1)
  await expect.element(page.getByRole('alert')).not.toBeInTheDocument()

  await page.getByRole('button', { name: 'plan.pdf' }).click()
  const preview = page.getByRole('dialog', { name: 'plan.pdf' })
  await preview.getByRole('button', { name: 'Download' }).click()
  await vi.waitFor(() => expect(share).toHaveBeenCalledOnce())
  const file = share.mock.lastCall?.[0]
  // The text equals the name because `toAttachment` encoded the name as the content.
  expect([file?.name, await file?.text()]).toEqual(['plan.pdf', 'plan.pdf'])
})
