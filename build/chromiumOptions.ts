import { findChromium } from './findChromium.ts'
import { lookAtCode } from './lookAtCode.ts'

/** How every test starts Chromium: the machine's own one, which looks up nothing on the internet. */
export const chromiumOptions = {
  executablePath: findChromium(),
  args: [
    '--disable-quic',
    '--disable-background-networking',
    '--disable-component-update',
    '--disable-sync',
    '--use-fake-ui-for-media-stream',
    ...lookAtCode('table 7'),
  ],
}
