import { readFile } from 'node:fs/promises'
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { extname, join, normalize } from 'node:path'
import { brotliCompressSync } from 'node:zlib'
import type { Settings } from '../src/helpers/settings/defaultSettings.ts'
import { digest } from './digest.ts'
import { withIndexPage, withSettings } from './indexPage.ts'
import { getContentPolicy, steadyHeaders } from './securityHeaders.ts'

const types: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript',
  '.json': 'text/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.webmanifest': 'application/manifest+json',
  '.woff2': 'font/woff2',
  '.xml': 'text/xml',
}

const isPage = (path: string) => ['', '.html'].includes(extname(path))

/** All else goes by the policy of its page. With a newer protocol, hosts repeat it at no cost. */
const hasPolicy = (path: string) => isPage(path) || /sw\.js$|Worker[^/]*\.js$/.test(path)

/** What a build has at a path, with the index page that it is served with. */
const read = async (folder: string, path: string, built: string, page: string) => {
  if (isPage(path)) return page
  if (path !== '/sw.js') return readFile(join(folder, normalize(path))).catch(() => undefined)
  return withIndexPage(await readFile(join(folder, 'sw.js'), 'utf8'), built, page)
}

/**
 * Serves a build as a static host does: compressed, hashed files for good, every other address
 * answered with the index page. The settings may differ for each host name; port 0 takes a free one.
 * It enforces all that the build's rules for hosts only have reported.
 */
export const serveApp = async (
  folder: string,
  port: number,
  settingsOf: (request: IncomingMessage) => Settings,
) => {
  const compressed = new Map<string, Buffer>()
  const compress = (text: Buffer | string) => {
    const key = digest(text)
    const known = compressed.get(key) ?? brotliCompressSync(text)
    compressed.set(key, known)
    return known
  }

  const answer = async (request: IncomingMessage, response: ServerResponse) => {
    const { pathname } = new URL(`http://app${request.url}`)
    const settings = settingsOf(request)
    const built = await readFile(join(folder, 'index.html'), 'utf8')
    const page = withSettings(built, settings)
    const content = await read(folder, pathname, built, page)
    if (content === undefined) {
      response.writeHead(404).end()
      return
    }
    response.writeHead(200, {
      ...steadyHeaders,
      ...(hasPolicy(pathname) && { 'content-security-policy': getContentPolicy(page, settings) }),
      'content-type': types[extname(pathname) || '.html'] ?? 'application/octet-stream',
      'content-encoding': 'br',
      'cache-control': pathname.startsWith('/assets/') ? 'max-age=31536000, immutable' : 'no-cache',
    })
    response.end(compress(content))
  }

  const server = createServer((request, response) => {
    // The folder may be built anew just now.
    answer(request, response).catch(error => {
      console.error(error)
      response.destroy()
    })
  })
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject)
    server.listen(port, resolve)
  })
  const address = server.address() as AddressInfo
  return { origin: `http://localhost:${address.port}`, close: () => server.close() }
}
