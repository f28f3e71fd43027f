import { moduleTables } from '@/helpers/modules/moduleTables'
import { getOwn } from '@/helpers/records/getOwn'
import { pickFields } from '@/helpers/records/pickFields'
import type { RootState } from '@/helpers/store/types'
import { getSlice } from './getSlice'

interface Written {
  version: string
  contactId: string
  fields: object
}

const key = 'written'

const read = (): Record<string, Written> => JSON.parse(sessionStorage.getItem(key) ?? '{}')

// Photos would soon fill all the room that a window has.
const withoutFiles = (name: string, value: unknown) => (name === 'attachments' ? undefined : value)

/** To be called when the page may be about to end: a phone closes it to have room for the camera. */
export const keepWritten = (state: RootState) => {
  const { contactId } = state.Core.user
  if (!contactId) return
  const written = read()
  for (const {
    moduleId,
    cacheVersion: version,
    writing,
  } of moduleTables.moduleConfigMap.values()) {
    const slice = getSlice(state, moduleId)
    if (writing && slice)
      written[moduleId] = { version, contactId, fields: pickFields(slice, writing) }
  }
  sessionStorage.setItem(key, JSON.stringify(written, withoutFiles))
}

/** What the user was writing in a module before this window was loaded anew. */
export const getWritten = (moduleId: string, version?: string, contactId?: string) => {
  const written = getOwn(read(), moduleId)
  return written?.version === version && written?.contactId === contactId ? written?.fields : {}
}

export const forgetWritten = () => sessionStorage.removeItem(key)
