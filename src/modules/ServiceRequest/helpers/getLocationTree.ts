import { getLanguageCode } from '@/helpers/languages/getLanguageCode'
import { getNameOrder } from '@/helpers/languages/getNameOrder'
import type { RequestLocation } from '../types/RequestLocation'

const createTree = (locations: RequestLocation[]) => {
  const byId = new Map(locations.map(location => [location.id, location]))
  const roots: RequestLocation[] = []
  const children = new Map<string, RequestLocation[]>()
  for (const location of locations) {
    const parentId = location.parent?.id ?? ''
    const isRoot = parentId === location.id || !byId.has(parentId)
    const siblings = isRoot ? roots : children.get(parentId)
    if (siblings) siblings.push(location)
    else children.set(parentId, [location])
  }
  const compare = getNameOrder()
  for (const siblings of [roots, ...children.values()]) {
    siblings.sort((a, b) => compare(a.name, b.name))
  }

  // From the buildings down to the rooms, and as they lie within each level.
  const all: RequestLocation[] = []
  for (let level = roots; level.length; ) {
    for (const location of level) all.push(location)
    level = level.flatMap(({ id }) => children.get(id) ?? [])
  }

  /** From the building down to the place itself. */
  const getPath = (id?: string): RequestLocation[] => {
    const place = byId.get(id ?? '')
    if (!place) return []
    return roots.includes(place) ? [place] : [...getPath(place.parent?.id), place]
  }
  return { languageCode: getLanguageCode(), byId, roots, children, all, getPath }
}

const trees = new WeakMap<RequestLocation[], ReturnType<typeof createTree>>()

/** The places of a site, ready for each question. There may be tens of thousands: it is made once. */
export const getLocationTree = (locations: RequestLocation[]) => {
  const known = trees.get(locations)
  const tree = known?.languageCode === getLanguageCode() ? known : createTree(locations)
  trees.set(locations, tree)
  return tree
}
