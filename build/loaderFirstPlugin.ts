import type { Plugin } from 'vite'

const styleSheet = /\s*<link rel="stylesheet"[^>]*>/

/**
 * Moves the style sheet to the end of the index page: a browser paints nothing before those in the
 * head are there, and the loader needs none of it. The app's script still waits for it.
 */
export const loaderFirstPlugin = (): Plugin => ({
  name: 'loader-first',
  apply: 'build',
  transformIndexHtml: {
    order: 'post',
    handler: page => {
      const [link = ''] = styleSheet.exec(page) ?? []
      return page.replace(link, '').replace(/\s*<\/body>/, end => link + end)
    },
  },
})
