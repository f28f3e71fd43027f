import type { Rolldown } from 'vite'

type Modules = Pick<Rolldown.PluginContext, 'getModuleInfo'>

const loginPage = 'src/modules/Core/containers/LoginPageContainer.tsx'

/** A source file, with all others that it imports statically. */
const reach = (id: string, modules: Modules, found = new Set<string>()) => {
  if (!id.includes('/src/') || found.has(id)) return found
  found.add(id)
  for (const imported of modules.getModuleInfo(id)?.importedIds ?? [])
    reach(imported, modules, found)
  return found
}

/**
 * Joins what would be hundreds of tiny files: on a first visit, each one that a page needs has to be
 * asked for, and they keep each other waiting.
 */
export const createChunkGroups = (root: string) => {
  let login: Set<string>
  return [
    { name: 'start', tags: ['$initial' as const] },
    {
      debugName: 'login',
      includeDependenciesRecursively: false,
      name: (id: string, modules: Modules) => {
        login ??= reach(`${root}/${loginPage}`, modules)
        return login.has(id) ? 'login' : null
      },
    },
    ...['components', 'helpers'].map(folder => ({
      name: folder,
      test: new RegExp(`[\\\\/]src[\\\\/]${folder}[\\\\/]`),
      minShareCount: 2,
      includeDependenciesRecursively: false,
    })),
    { name: 'icons', test: /[\\/]lucide[\\/]/, includeDependenciesRecursively: false },
  ]
}
