import { build, type Plugin } from 'vite'
import { getManifest } from 'workbox-build'

/** Adds the service worker to a build, with the list of the files that it keeps on the device. */
export const serviceWorkerPlugin = (): Plugin => {
  let outDir = ''
  return {
    name: 'service-worker',
    apply: 'build',
    configResolved: config => {
      outDir = config.build.outDir
    },
    closeBundle: async () => {
      const { manifestEntries, warnings } = await getManifest({
        globDirectory: outDir,
        globPatterns: ['**/*.{html,js,css,png,svg}'],
        globIgnores: ['sw.js'],
        // Their names change with their content: the copy that the page has just loaded will do.
        dontCacheBustURLsMatching: /^assets\//,
        maximumFileSizeToCacheInBytes: 5_000_000,
      })
      for (const warning of warnings) console.warn(warning)
      await build({
        configFile: false,
        logLevel: 'warn',
        define: { PRECACHE_ENTRIES: JSON.stringify(manifestEntries) },
        build: {
          outDir,
          emptyOutDir: false,
          copyPublicDir: false,
          rollupOptions: {
            input: 'src/workers/serviceWorker.ts',
            output: { format: 'iife', entryFileNames: 'sw.js' },
          },
        },
      })
    },
  }
}
