import { boolean, record, string } from 'valibot'
import { personalStorage } from '@/helpers/persistence/personalStorage'
import { readStored } from '@/helpers/persistence/readStored'
import type { Filtering } from './Filtering'

const FilteringRecord = record(string(), record(string(), boolean()))

/** What was chosen in the filters of a list, by a name of the page's own; nothing it can't read. */
export const readKeptFiltering = (name: string): Filtering | undefined =>
  readStored(personalStorage, name, FilteringRecord)

export const keepFiltering = (name: string, filtering: Filtering) =>
  personalStorage.setItem(name, JSON.stringify(filtering))
