/*
 * Gives the module's components their texts, typed after the en-US file.
 */
import { createWithLang } from '@/helpers/languages/createWithLang'
import { moduleId } from '../config'
import type texts from '../languages/en-US.json'

/**
 * Merged into the shared interface, so that a misspelt text key fails to compile.
 */
declare module '@/helpers/languages/types' {
  interface ModuleTexts {
    Fitbit: typeof texts
  }
}

export const withLang = createWithLang(moduleId)
