import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { build, type Plugin, type Rolldown } from 'vite'
import { digest } from './digest.ts'

/** What the first pages are made of, and all others share. */
const isFirst = (file: string) =>
  /^(index\.html|assets\/(index|login|home|icons|components|helpers)-)/.test(file)

/** The texts of languages that nobody can choose yet. */
const unusedTexts = /^\0virtual:texts\/(cz-CZ|fi-FI|he-IL|ko-KO)\//

/**
 * All that the app needs without a network, the most needed first. Assets need no revision: new ones
 * have new names.
 */
const listFiles = (folder: string, bundle: Rolldown.OutputBundle) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .map(file => file.replaceAll('\\', '/'))
    .filter(file => /\.(html|js|css|png|svg)$/.test(file))
    .filter(file => {
      const output = bundle[file]
      return output?.type !== 'chunk' || !unusedTexts.test(output.facadeModuleId ?? '')
    })
    .toSorted((a, b) => Number(isFirst(b)) - Number(isFirst(a)))
    .map(file => ({
      url: file,
      revision: file.startsWith('assets') ? null : digest(readFileSync(join(folder, file))),
    }))

/** Adds the service worker to a build, with the list of the files that it keeps on the device. */
export const serviceWorkerPlugin = (): Plugin => {
  let outDir = ''
  return {
    name: 'service-worker',
    apply: 'build',
    configResolved: config => {
      outDir = config.build.outDir
    },
    writeBundle: async (_, bundle) => {
      await build({
        configFile: false,
        logLevel: 'warn',
        define: { PRECACHE_ENTRIES: JSON.stringify(listFiles(outDir, bundle)) },
        build: {
          outDir,
          emptyOutDir: false,
          copyPublicDir: false,
          license: { fileName: 'sw.licenses.md' },
          rollupOptions: {
            input: 'src/workers/serviceWorker.ts',
            output: { format: 'iife', entryFileNames: 'sw.js' },
          },
        },
      })
    },
  }
}
