/*
 * Fetches the places of a site as one text, which `showLocations` parses into the store and
 * `keepLocations` then leaves on the device.
 */
import { string } from 'valibot'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { readLongList } from '@/helpers/fetch/readLongList'
import type { FieldTree } from '@/helpers/records/FieldTree'
import type { RequestLocation } from '../types/RequestLocation'
import { keepLocations } from './keptLocations'
import { type LocationSearch, locationSearch } from './locationSearch'
import { showLocations } from './showLocations'

/**
 * A field added to `RequestLocation` does not compile until it is named here too.
 */
const fields = {
  id: true,
  name: true,
  title: true,
  level: { level: true },
  parent: { id: true },
  assetTypeId: true,
} satisfies Record<keyof RequestLocation, true | FieldTree>

/** All places of a site. Whoever asks while they are on their way gets the same answer. */
export const getAllLocations = createApiAction<Pick<LocationSearch, 'siteId'>, string>({
  ...locationSearch,
  readAnswer: readLongList(fields),
  answer: string(),
  then: {
    200: async (places, dispatch, { siteId }) => {
      // False means that the text is the one already shown, or that the user has left the site
      // meanwhile: nothing is written then.
      if (await dispatch(showLocations(siteId, places))) dispatch(keepLocations(siteId, places))
    },
    other: failWith('Error searching locations'),
  },
})
