import { type InferOutput, looseObject, object, string } from 'valibot'
import { recordOf } from '@/helpers/answers/recordOf'
import { isInShell } from '@/helpers/device/device'
import { getOwn } from '@/helpers/records/getOwn'
import type { RootState } from '@/helpers/store/types'
import { getSlice } from './getSlice'
import { keptSlices } from './keptSlices'
import { readStored } from './readStored'
import { restoredFor } from './restoredFor'
import { storeText } from './storeText'

const Written = object({
  contactId: string(),
  /** By the module. */
  fields: recordOf(looseObject({})),
})
type Written = InferOutput<typeof Written>

const key = 'written'

/** To have room for the camera, Android ends the whole app, and with it what its window keeps for itself. */
const getStorage = () => (isInShell() ? localStorage : sessionStorage)

/** With the files. It lasts as long as the page. */
let latest: Written | undefined

/** No module opens before this is read: what can't be read must not stop it. */
const read = () => latest ?? readStored(getStorage(), key, Written)

// Photos would soon fill all the room that a window has.
const withoutFiles = (name: string, value: unknown) => (name === 'attachments' ? undefined : value)

/** To be called when the page may be about to end: a phone closes it to have room for the camera. */
export const keepWritten = (state: RootState) => {
  const { contactId } = state.Core.user
  if (!contactId) return
  const last = read()
  const fields = last?.contactId === contactId ? last.fields : {}
  for (const [id, { writing }] of keptSlices.getAll()) {
    const slice = getSlice(state, id)
    // One that was emptied for a login has yet to get back what was written before.
    if (!writing || !slice || restoredFor.get(id) !== contactId) continue
    const entries = Object.entries(slice).filter(([name]) => Object.hasOwn(writing, name))
    fields[id] = Object.fromEntries(entries)
  }
  // After a logout, not even the name stays.
  if (Object.keys(fields).length === 0) return
  latest = { contactId, fields }
  storeText(getStorage(), key, JSON.stringify(latest, withoutFiles))
}

/** For a page that has just begun. */
export const forgetFiles = () => {
  latest = undefined
}

export const forgetWritten = () => {
  forgetFiles()
  getStorage().removeItem(key)
}

/** What the user was writing in a module before this window was loaded anew, or the sign-in ended. */
export const getWritten = (moduleId: string, contactId?: string) => {
  const written = read()
  if (!written || !contactId) return
  if (written.contactId === contactId) return getOwn(written.fields, moduleId)
  // Another user has taken this one's place.
  forgetWritten()
}
