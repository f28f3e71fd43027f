/*
 * Serves one picture by id, looking through the shared stored pictures first and then the user's
 * own uploads; a hit comes back as a list of one, a miss as 404.
 */
import { reply } from '../../Reply.ts'
import { route } from '../../route.ts'
import { type StoredPicture, storedPictures } from '../../storedPictures.ts'

declare module '../../users.ts' {
  interface User {
    /** Files that the user has sent. */
    uploads?: StoredPicture[]
  }
}

export const routes = [
  route('GET /v2/image', {
    token: true,
    query: { id: String },
    answer: ({ user, query }) => {
      const pictures = [...storedPictures, ...(user.uploads ?? [])]
      const picture = pictures.find(({ id }) => id === query.id)
      return picture ? [picture] : reply(404)
    },
  }),
]
