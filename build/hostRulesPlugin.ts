import type { Plugin } from 'vite'
import { readSettings } from './readSettings.ts'
import { getContentPolicy, steadyHeaders } from './securityHeaders.ts'

/** Adds the rules for the host of a build, in the file where it reads them. */
export const hostRulesPlugin = (): Plugin => {
  let mode = 'production'
  return {
    name: 'host-rules',
    apply: 'build',
    configResolved: config => {
      mode = config.mode
    },
    generateBundle: {
      order: 'post',
      handler(_, bundle) {
        const page = bundle['index.html']
        if (page?.type !== 'asset') return
        const rules = {
          routes: [
            { route: '/.auth/login/github', statusCode: 404 },
            { route: '/.auth/login/twitter', statusCode: 404 },
            { route: '/*', allowedRoles: ['reader'] },
          ],
          navigationFallback: { rewrite: '/index.html' },
          mimeTypes: { '.json': 'text/json' },
          globalHeaders: {
            ...steadyHeaders,
            'Content-Security-Policy': "frame-ancestors 'none'",
            // The scripts of maps, consent and analytics load from further hosts, which only their
            // vendors know: a client has to try them before the rest is enforced.
            'Content-Security-Policy-Report-Only': getContentPolicy(
              String(page.source),
              readSettings(mode),
            ),
          },
        }
        const source = JSON.stringify(rules, null, 2)
        this.emitFile({ type: 'asset', fileName: 'staticwebapp.config.json', source })
      },
    },
  }
}
