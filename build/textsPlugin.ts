import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { basename, join, resolve } from 'node:path'
import type { Plugin } from 'vite'
import { fillTexts, type Texts } from '../src/helpers/languages/fillTexts.ts'

const name = 'virtual:texts'
const sharedFolder = resolve('src/helpers/languages/shared')
const modulesFolder = resolve('src/modules')

const findModules = () =>
  readdirSync(modulesFolder)
    .map(id => ({ id, folder: join(modulesFolder, id, 'languages') }))
    .filter(({ folder }) => existsSync(folder))

const readTexts = (code: string, onRead: (file: string) => void): Texts => {
  const read = (folder: string) => {
    const file = join(folder, `${code}.json`)
    if (!existsSync(file)) return {}
    onRead(file)
    return JSON.parse(readFileSync(file, 'utf8'))
  }
  const modules = findModules().map(({ id, folder }) => [id, read(folder)])
  return { shared: read(sharedFolder), modules: Object.fromEntries(modules) }
}

/** The login form has to wait only for the first part. */
const pick = ({ shared, modules }: Texts, part: string): Texts => {
  const { Core = {}, ...others } = modules
  return part === 'first' ? { shared, modules: { Core } } : { shared: {}, modules: others }
}

/**
 * Gives the texts of a language as two modules, thus two chunks: `virtual:texts/de-DE/first` and
 * `…/others`, with those of the reference where it has none. `virtual:texts` loads them by name.
 */
export const textsPlugin = (): Plugin => ({
  name: 'texts',
  resolveId: id => (id.startsWith(name) ? `\0${id}` : undefined),
  load(id) {
    if (id === `\0${name}`) {
      const folders = [sharedFolder, ...findModules().map(({ folder }) => folder)]
      const files = folders.flatMap(folder => readdirSync(folder))
      const codes = [...new Set(files)].map(file => basename(file, '.json'))
      const load = (code: string, part: string) =>
        `${part}: () => import('${name}/${code}/${part}')`
      const loaders = codes.map(
        code => `'${code}': { ${load(code, 'first')}, ${load(code, 'others')} }`,
      )
      return `export default { ${loaders.join(', ')} }`
    }
    if (!id.startsWith(`\0${name}/`)) return
    const read = (code: string) => readTexts(code, file => this.addWatchFile(file))
    const [code = '', part = ''] = id.split('/').slice(1)
    const texts = JSON.stringify(pick(fillTexts(read('en-US'), read(code)), part))
    // The browser parses a long JSON text faster than the same object written as code.
    return `export default JSON.parse(${JSON.stringify(texts)})`
  },
})
