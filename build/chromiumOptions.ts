import { findChromium } from './findChromium.ts'
import { lookAtCode } from './lookAtCode.ts'

/** Names of this machine. Any other one fails at once: no test can send a call to the internet. */
const reachable = ['localhost', '*.localhost', '127.0.0.1']

/** How every test starts Chromium: the machine's own one. */
export const chromiumOptions = {
  executablePath: findChromium(),
  args: [
    '--disable-quic',
    '--disable-background-networking',
    '--disable-component-update',
    '--disable-sync',
    `--host-resolver-rules=${['MAP * ~NOTFOUND', ...reachable.map(name => `EXCLUDE ${name}`)].join(', ')}`,
    '--use-fake-ui-for-media-stream',
    ...lookAtCode('table 7'),
  ],
}
