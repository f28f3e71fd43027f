/*
 * Serves a built app over HTTP. An address with an extension other than `.html` stands for a file,
 * and gets a 404 if that can't be read; all others get the index page with the settings for that
 * request. Both pass through the same compression, which keeps its results for as long as the
 * server lives.
 */
import { readFile } from 'node:fs/promises'
import { createServer, type IncomingMessage } from 'node:http'
import { extname, join, normalize } from 'node:path'
import { brotliCompressSync } from 'node:zlib'
import { withSettings } from '../build/indexPage.ts'
import type { Settings } from '../src/helpers/settings/defaultSettings.ts'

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

/**
 * A read that fails for whatever reason gives `undefined`, which the server turns into a 404.
 */
const read = (folder: string, path: string) =>
  readFile(join(folder, normalize(path))).catch(() => undefined)

/**
 * Serves a build as a static host does: compressed, hashed files for good, every other address
 * answered with the index page. The settings may differ for each host name.
 */
export const serveApp = async (
  folder: string,
  port: number,
  settingsOf: (request: IncomingMessage) => Settings,
) => {
  const compressed = new Map<string, Buffer>()
  // The content itself is the key, so index pages with different settings are kept apart and equal
  // ones are compressed once. Latin-1 gives each byte a character of its own, so pictures and
  // fonts don't collide either.
  const compress = (text: Buffer | string) => {
    const key = text.toString('latin1')
    const known = compressed.get(key) ?? brotliCompressSync(text)
    compressed.set(key, known)
    return known
  }

  const server = createServer(async (request, response) => {
    // `request.url` holds only path and query, and `URL` needs a base to parse them; its host is
    // not used.
    const { pathname } = new URL(request.url ?? '/', 'http://app')
    const extension = extname(pathname)
    const file = extension && extension !== '.html' ? await read(folder, pathname) : undefined
    if (extension && extension !== '.html' && !file) {
      response.writeHead(404).end()
      return
    }
    const page = async () =>
      withSettings(await readFile(join(folder, 'index.html'), 'utf8'), settingsOf(request))
    response.writeHead(200, {
      'content-type': types[file ? extension : '.html'] ?? 'application/octet-stream',
      'content-encoding': 'br',
      'cache-control': pathname.startsWith('/assets/') ? 'max-age=31536000, immutable' : 'no-cache',
    })
    response.end(compress(file ?? (await page())))
  })
  // Resolves once the server listens, so the caller can open the app straight away.
  await new Promise<void>(resolve => server.listen(port, resolve))
  return { close: () => server.close() }
}
