export type TextTable = Record<string, string>

/** The texts of a module, by namespace. */
export type ModuleTables = Record<string, TextTable>

/** All texts of one language. */
export interface Texts {
  shared: TextTable
  modules: Record<string, ModuleTables>
}

const fillTables = (reference: ModuleTables, tables: ModuleTables = {}): ModuleTables =>
  Object.fromEntries(
    Object.entries(reference).map(([name, table]) => [name, { ...table, ...tables[name] }]),
  )

/** Lays a language over the reference, text by text: what it lacks is read in English. */
export const fillTexts = (reference: Texts, texts: Texts): Texts => {
  const modules = Object.entries(reference.modules).map(([id, tables]) => [
    id,
    fillTables(tables, texts.modules[id]),
  ])
  return {
    shared: { ...reference.shared, ...texts.shared },
    modules: Object.fromEntries(modules),
  }
}
