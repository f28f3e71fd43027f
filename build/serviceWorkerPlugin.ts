import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { build, type Plugin } from 'vite'
import { digest } from './digest.ts'

/** All that the app needs without a network. Assets need no revision: new ones have new names. */
const listFiles = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(file => /\.(html|js|css|png|svg)$/.test(file))
    .map(file => ({
      url: file.replaceAll('\\', '/'),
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
    writeBundle: async () => {
      await build({
        configFile: false,
        logLevel: 'warn',
        define: { PRECACHE_ENTRIES: JSON.stringify(listFiles(outDir)) },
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
