/*
 * Loads the telemetry module with a fake first paint and a fake network, and gathers what is sent.
 * Settings, address, title and observer must be in place before the import, because the module
 * uses them as it loads. Early reports have to wait for the paint and then arrive without their
 * queries.
 */
import { expect, test, vi } from 'vitest'
import { appHistory } from '@/helpers/navigation/appHistory'

test('reports the pages and errors from the first one on, and no query', async () => {
  // The client sends by either way.
  let sent = ''
  vi.spyOn(XMLHttpRequest.prototype, 'send').mockImplementation(body => {
    sent += body
  })
  vi.spyOn(window, 'fetch').mockImplementation(async input => {
    const body = await new Request(input).text()
    sent += body
    return new Response()
  })
  const settings = document.getElementById('settings')
  if (settings) settings.textContent = '{"INSIGHTS_KEY":"b6cf2c7a-0000-4000-8000-000000000001"}'

  // Pages in the background, where tests may run, are never painted.
  let paint = () => {}
  class PaintObserver {
    constructor(tell: (paints: { getEntriesByName: (name: string) => unknown[] }) => void) {
      paint = () => tell({ getEntriesByName: name => [name] })
    }
    observe() {}
    disconnect() {}
  }
  vi.stubGlobal('PerformanceObserver', PaintObserver)
  vi.useFakeTimers()
  appHistory.replace('/access/idp?username=anna')
  document.title = 'Pirex'
  const { telemetry } = await import('./telemetry')
  // The module took the name for its page views when it loaded, so this later title must not turn
  // up.
  document.title = 'Anna – Pirex'
  telemetry.trackException({ exception: new Error('before the client') })
  appHistory.push('/home?username=anna@rivage.example&region=eu')
  vi.advanceTimersByTime(500)
  vi.useRealTimers()
  expect(sent).toBe('')

  paint()
  await vi.waitFor(() => {
    // The client holds reports back for a while; this event makes it send them, and is repeated
    // until the client has loaded.
    window.dispatchEvent(new Event('pagehide'))
    for (const part of ['before the client', '/access/idp"', '/home"']) expect(sent).toContain(part)
  }, 10_000)
  expect(sent).toContain('"name":"Pirex"')
  expect(sent).not.toMatch(/anna|rivage/i)
})
