/*
 * Loads the routes once, while the module is imported, and turns each into a pattern for whole
 * paths. The await at the top level holds importers back until the list is complete. Lookup goes
 * by path first and by method second, which tells a 404 from a 405.
 */
import { readdir } from 'node:fs/promises'
import { apis } from './apis.ts'
import { Fault } from './Fault.ts'
import type { Route } from './route.ts'

const folder = new URL('routes/', import.meta.url)

const readRoutes = async (): Promise<Route[]> => {
  const files = await readdir(folder, { recursive: true })
  const modules: { routes: Route[] }[] = await Promise.all(
    files.filter(file => file.endsWith('.ts')).map(file => import(new URL(file, folder).href)),
  )
  return modules.flatMap(({ routes }) => routes)
}

/**
 * On the main API, "GET /orders/:id" becomes ^/api/mobile/orders/(?<id>[^/]+)$, and the group's
 * name later becomes the key in path.
 */
const compile = (route: Route) => {
  const [method, path = ''] = route.call.split(' ')
  const pattern = path.replaceAll('.', '\\.').replace(/:(\w+)/g, '(?<$1>[^/]+)')
  return { route, method, pattern: new RegExp(`^${apis[route.api ?? 'main'].base}${pattern}$`) }
}

/**
 * No parameter counts as 1 and one as 2, so "/orders/latest" is tried before "/orders/:id".
 */
const countParameters = ({ call }: Route) => call.split(':').length

/** Those of every file in routes/, which needs no registration. The more exact path comes first. */
const routes = (await readRoutes())
  .sort((a, b) => countParameters(a) - countParameters(b))
  .map(compile)

export const isCall = (call: string) => routes.some(({ route }) => route.call === call)

export const findRoute = (method: string, pathname: string) => {
  const there = routes.filter(({ pattern }) => pattern.test(pathname))
  if (there.length === 0) throw new Fault('There is no such path', 404)
  const found = there.find(candidate => candidate.method === method)
  if (!found) throw new Fault(`The path takes only ${there.map(other => other.method)}`, 405)
  const values = Object.entries(found.pattern.exec(pathname)?.groups ?? {})
  // Decoding comes after matching, so an encoded slash stays inside its parameter.
  const path = Object.fromEntries(values.map(([name, text]) => [name, decodeURIComponent(text)]))
  return { route: found.route, path }
}
