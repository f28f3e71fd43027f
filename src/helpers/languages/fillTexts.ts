export type TextTable = Record<string, string>

/** All texts of one language. */
export interface Texts {
  shared: TextTable
  /** By module and namespace. */
  modules: Record<string, Record<string, TextTable>>
}

/**
 * Lays a language over the reference. Shared texts are replaced one by one, those of a module by
 * whole namespaces: a page never mixes two languages.
 */
export const fillTexts = (reference: Texts, texts: Texts): Texts => {
  const modules = Object.entries(reference.modules).map(([id, tables]) => [
    id,
    { ...tables, ...texts.modules[id] },
  ])
  return {
    shared: { ...reference.shared, ...texts.shared },
    modules: Object.fromEntries(modules),
  }
}
