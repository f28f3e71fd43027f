import { md5 } from '@/helpers/encoding/md5'

/** Where the fields of a module that survive a logout are kept for a contact. */
export const getSurvivorsKey = (moduleId: string, contactId?: string) =>
  md5(`${moduleId}|${contactId}`)
