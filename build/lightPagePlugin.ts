import type { Plugin } from 'vite'

/** Leaves out of the built index page what only its authors read: every first visit waits for it. */
export const lightPagePlugin = (): Plugin => ({
  name: 'light-page',
  apply: 'build',
  transformIndexHtml: {
    order: 'post',
    handler: page => page.replace(/^ +((\/\/.*|<!--.*-->)\n)?/gm, ''),
  },
})
