import type shared from './shared/en-US.json'

/**
 * The texts of the modules, by namespace and key. A module adds its own where it binds `withLang`:
 *
 *     declare module '@/helpers/languages/types' {
 *       interface ModuleTexts { Faq: typeof texts }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: only the modules know their texts
export interface ModuleTexts {}

export type ModuleId = keyof ModuleTexts
export type Namespace<Id extends ModuleId> = Exclude<keyof ModuleTexts[Id] & string, 'All'>

type KeysOf<Table, Name> = Name extends keyof Table ? keyof Table[Name] & string : never

/** The keys that every component may use. */
export type SharedKey = keyof typeof shared
/** The keys of some namespaces of a module, with those that its pages and all modules share. */
export type TextKey<Id extends ModuleId, Name extends Namespace<Id> = never> =
  SharedKey | KeysOf<ModuleTexts[Id], Name | 'All'>
/** A key that is known only at run time: `runtimeKey` makes it. */
export type RuntimeKey = string & { readonly runtimeKey: unique symbol }

type Punctuation = 'whitespace' | 'comma' | 'colon' | 'semi-colon'

export interface LabelOptions {
  /** Values of the text's placeholders, by the names that stand in braces there. */
  replace?: Record<string, string | number>
  /** False puts the first replacement between blanks and leaves all else as it is. */
  isString?: boolean
  textTransform?: 'uppercase' | 'lowercase' | 'capitalize'
  start?: Punctuation
  end?: Punctuation
}

/** Gives the text of a key. Where few keys are asked for, the label of a page with more will do. */
export type Label<Key extends string = SharedKey> = (
  key: Key | RuntimeKey,
  options?: LabelOptions,
) => string

/** What `withModuleLang` hands to a component; without a module, the shared texts alone. */
export interface LangProps<Id extends ModuleId = never, Name extends Namespace<Id> = never> {
  label: Label<TextKey<Id, Name>>
  languageCode: string
}
