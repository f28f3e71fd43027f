import type { Plugin, Rolldown } from 'vite'

const styleSheet = /\s*<link rel="stylesheet"[^>]*>/

/** What the login form is made of, beside the start: its code with all that it imports, and its texts. */
const findLogin = (bundle: Rolldown.OutputBundle) => {
  const chunks = Object.values(bundle).filter(file => file.type === 'chunk')
  const login = chunks.find(({ name }) => name === 'login')
  const texts = chunks.find(({ facadeModuleId }) => facadeModuleId?.endsWith('/en-US/first'))
  const scripts = [login, texts].flatMap(chunk => (chunk ? [chunk.fileName, ...chunk.imports] : []))
  const styles = [...(login?.viteMetadata?.importedCss ?? [])]
  return { scripts: [...new Set(scripts)], styles }
}

/**
 * Moves the style sheet to the end of the index page: a browser paints nothing before those in the
 * head are there, and the loader needs none of it. The app's script still waits for it.
 *
 * What a first visit needs next comes at the same time as the start, not a round trip later.
 */
export const loaderFirstPlugin = (): Plugin => ({
  name: 'loader-first',
  apply: 'build',
  // Those that pages load later have to come after it, as in development: where both say something
  // about a thing, the last one counts.
  transform: {
    filter: { id: /vite\/preload-helper/ },
    handler(code) {
      const moved = code.replace('document.head.appendChild(', 'document.body.appendChild(')
      if (moved === code) this.error('Style sheets would come before the main one')
      return { code: moved, map: null }
    },
  },
  transformIndexHtml: {
    order: 'post',
    handler: (page, { bundle = {} }) => {
      const [link = ''] = styleSheet.exec(page) ?? []
      const base = /href="(.*?)assets/.exec(link)?.[1] ?? '/'
      const { scripts, styles } = findLogin(bundle)
      const getTag = (file: string, attributes: Record<string, string>) => ({
        tag: 'link',
        injectTo: 'head' as const,
        attrs: { ...attributes, crossorigin: true, href: base + file },
      })
      const tags = [
        ...scripts
          .filter(file => !page.includes(file))
          .map(file => getTag(file, { rel: 'modulepreload' })),
        ...styles.map(file => getTag(file, { rel: 'preload', as: 'style' })),
      ]
      const html = page.replace(link, '').replace(/\s*<\/body>/, end => link + end)
      return { html, tags }
    },
  },
})
