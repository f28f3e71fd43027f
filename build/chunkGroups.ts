import type { Rolldown } from 'vite'

type Modules = Pick<Rolldown.PluginContext, 'getModuleInfo'>

/** The first pages that people see, and what each is made of. */
const firstPages = {
  login: ['src/modules/Core/containers/LoginPageContainer.tsx'],
  home: [
    'src/modules/Core/containers/HomePageContainer.tsx',
    'src/components/organisms/NavigationBar/NavBar.tsx',
    'src/startup/moduleConfigs.ts',
  ],
}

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
  const createPageGroup = ([name, files]: [string, string[]]) => {
    let parts: Set<string> | undefined
    return {
      debugName: name,
      includeDependenciesRecursively: false,
      name: (id: string, modules: Modules) => {
        parts ??= new Set(files.flatMap(file => [...reach(`${root}/${file}`, modules)]))
        return parts.has(id) ? name : null
      },
    }
  }
  return [
    { name: 'start', tags: ['$initial' as const] },
    ...Object.entries(firstPages).map(createPageGroup),
    ...['components', 'helpers'].map(folder => ({
      name: folder,
      test: new RegExp(`[\\\\/]src[\\\\/]${folder}[\\\\/]`),
      minShareCount: 2,
      includeDependenciesRecursively: false,
    })),
    // Only builds without a back end load them.
    {
      name: 'samples',
      test: /Core[\\/]mockResponse[\\/](?!index)/,
      includeDependenciesRecursively: false,
    },
    { name: 'icons', test: /[\\/]lucide[\\/]/, includeDependenciesRecursively: false },
  ]
}
