/*
 * Describes a theme by its id, name and list of settings, as a schema with its inferred type.
 */
import { type InferOutput, object } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { text } from '@/helpers/answers/text'
import { ThemeSetting } from '@/helpers/theme/themeKeys'

export const Theme = object({ id: text, name: text, settings: listOf(ThemeSetting) })
export type Theme = InferOutput<typeof Theme>
