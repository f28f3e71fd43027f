/*
 * Serves the gateway over HTTP and leads each request to a page, a script, a picture, the controls
 * or the API. `receive` reads the request in full, its host name picks the world, and `answer`
 * chooses by the first part of the path. Worlds are created on first use and are kept in one map
 * for as long as the gateway exists. What is thrown on the way ends up in `handle`, which answers
 * with the status and message from `noteFault`.
 */
import { readFile } from 'node:fs/promises'
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { text as readText } from 'node:stream/consumers'
import { answerCall } from './answerCall.ts'
import { answerPreflight } from './answerPreflight.ts'
import { control } from './control.ts'
import { createOverview } from './createOverview.ts'
import { Fault } from './Fault.ts'
import { createConsentPage } from './foodLog.ts'
import { framedPages } from './framedPages.ts'
import { identityProvider } from './identityProvider.ts'
import { noteFault } from './noteFault.ts'
import { paymentPage } from './paymentPage.ts'
import { type Reply, reply } from './Reply.ts'
import type { Received } from './readCall.ts'
import { sampleUser } from './sampleUsers.ts'
import { storedPictures } from './storedPictures.ts'
import { createWorld, type World } from './world.ts'

const receive = async (request: IncomingMessage): Promise<Received> => {
  // Node may give a header as a list; `String` joins it with commas, so that each value is one
  // text.
  const headers = Object.fromEntries(
    Object.entries(request.headers).map(([name, value]) => [name, String(value)]),
  )
  // Node can't look up the names of the worlds, so tests name theirs in a header.
  const host = headers['x-forwarded-host'] ?? headers.host
  // The port stays in `url.origin`, which routes put in front of picture addresses, but not in
  // `url.hostname`, which names the world.
  return {
    method: request.method ?? 'GET',
    url: new URL(request.url ?? '/', `http://${host}`),
    headers,
    text: await readText(request),
  }
}

const send = (response: ServerResponse, { status, text }: Reply, headers = {}) => {
  // The given `headers` come last so that they can replace the ones above. An answer without text
  // gets no content type.
  response.writeHead(status, {
    'access-control-allow-origin': '*',
    'cache-control': 'no-store',
    ...(text && { 'content-type': 'application/json' }),
    ...headers,
  })
  response.end(text)
}

/** A browser repeats a call whose connection just closes, but not one with a malformed answer. */
const breakOff = ({ socket }: ServerResponse) => {
  // Goes straight to the socket, past `response`, because the two lengths have to contradict each
  // other for a client to reject the answer.
  socket?.end('HTTP/1.1 200 OK\r\nContent-Length: 1\r\nContent-Length: 2\r\n\r\n')
}

const sendPage = (response: ServerResponse, page: { html?: string; location?: string }) => {
  const { html, location } = page
  // A location wins over `html`. The 303 makes the browser go on with a GET, even after it has
  // posted a form.
  if (location) response.writeHead(303, { location })
  else response.writeHead(200, { 'content-type': 'text/html; charset=utf-8' })
  response.end(html)
}

/**
 * Reads the file anew for each call, so an edited script is served without a restart.
 */
const sendScript = async (response: ServerResponse, name: string) => {
  const script = await readFile(new URL(name, import.meta.url))
  response.writeHead(200, { 'content-type': 'text/javascript; charset=utf-8' }).end(script)
}

/** Some records name their pictures by address. */
const sendPicture = (response: ServerResponse, name = '') => {
  const picture = storedPictures.find(({ fileName }) => fileName === name)
  if (!picture) throw new Fault(`There is no picture ${name}`, 404)
  response.writeHead(200, { 'content-type': picture.mimeType })
  response.end(picture.content, 'base64')
}

const createFramedPage = ({ searchParams }: URL, name = '') => {
  const create = framedPages.get(name)
  if (!create) throw new Fault(`There is no page ${name}`, 404)
  return { html: create(searchParams) }
}

/** Starts the stand-in back end, for this machine only; without a port it takes a free one. */
export const createGateway = async (port = 0) => {
  const worlds = new Map<string, World>()
  // Also called by `settingsOf`, so the settings of a world can be reached before its first
  // request.
  const enter = (name: string) => {
    const world = worlds.get(name) ?? createWorld(name)
    worlds.set(name, world)
    return world
  }

  const answer = async (world: World, received: Received, response: ServerResponse) => {
    const { method, url, text } = received
    // For /pictures/a.svg the root is "pictures" and the name is "a.svg"; further parts of the
    // path are ignored here.
    const [, root, name] = url.pathname.split('/')
    if (root === '') return sendPage(response, { html: createOverview(world) })
    if (root === 'maps.js' || root === 'consent.js') return sendScript(response, root)
    if (root === 'pictures') return sendPicture(response, name)
    if (root === 'pages') return sendPage(response, createFramedPage(url, name))
    if (root === 'idp') return sendPage(response, identityProvider(world, received))
    if (root === 'payments') return sendPage(response, paymentPage(world, received))
    if (root === 'food-log-consent') {
      return sendPage(response, { html: createConsentPage(world, received) })
    }
    if (root === '_gateway') {
      return send(response, reply(200, await control(worlds, world, `${method} ${name}`, text)))
    }
    if (method === 'OPTIONS') return send(response, reply(204), answerPreflight(received))
    const given = await answerCall(world, received)
    // When `answerCall` gives nothing, the client is to see a broken connection.
    return given ? send(response, given) : breakOff(response)
  }

  const handle = async (request: IncomingMessage, response: ServerResponse) => {
    // Stays outside the `try`, as the `catch` needs both `received` and `world`. If reading fails,
    // the connection is destroyed without an answer.
    const received = await receive(request)
    const world = enter(received.url.hostname)
    try {
      // Without this `await`, a rejection of `answer` would not reach the `catch` below.
      await answer(world, received, response)
    } catch (error) {
      const { status, message } = noteFault(world, received, error)
      send(response, reply(status, { fault: message }))
    }
  }

  const server = createServer((request, response) => {
    // A caller that left in the middle of its request wants no answer.
    handle(request, response).catch(() => response.destroy())
  })
  await new Promise<void>((resolve, reject) => {
    // A port that is taken shows up as an "error" event and not as an exception, so it has to
    // reject the promise for the caller to learn of it.
    server.once('error', reject)
    server.listen(port, '127.0.0.1', resolve)
  })

  const { context, password } = sampleUser
  return {
    origin: `http://localhost:${(server.address() as AddressInfo).port}`,
    sampleAccount: { username: context.email, password },
    /** What tests have set for one host name, to be laid over the settings of the build. */
    settingsOf: (hostName: string) => enter(hostName).settings,
    close: async () => {
      // `close` calls back only when all connections have ended, and clients may keep theirs open,
      // so they are cut first.
      server.closeAllConnections()
      await new Promise(resolve => server.close(resolve))
    },
  }
}
