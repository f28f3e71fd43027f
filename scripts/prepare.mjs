// Runs before anything is installed: plain JavaScript, Node's own modules only.
import { spawnSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, readFileSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'

const root = dirname(dirname(fileURLToPath(import.meta.url)))
const stamp = join(root, 'node_modules', '.installed')

/**
 * @param {string} message
 * @returns {never}
 */
export const fail = message => {
  console.error(`\n${message}\n`)
  process.exit(1)
}

const checkNode = () => {
  const [major = 0, minor = 0] = process.versions.node.split('.').map(Number)
  if (major > 20 || (major === 20 && minor >= 19)) return
  fail(`This project needs Node.js 20.19 or later; here it is ${process.versions.node}.`)
}

const installPackages = () => {
  const wanted = createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex')
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return
  console.log('Installing the dependencies …')
  // Only what is missing where there are some already: a running app keeps the others.
  const command = existsSync(join(root, 'node_modules')) ? 'install' : 'ci'
  const { status } = spawnSync('npm', [command, '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  })
  if (status !== 0) fail('The dependencies could not be installed: npm says why above.')
  writeFileSync(stamp, wanted)
}

/** Makes sure that Node is recent enough and the dependencies of the lock file are installed. */
export const prepare = () => {
  process.chdir(root)
  checkNode()
  installPackages()
}
