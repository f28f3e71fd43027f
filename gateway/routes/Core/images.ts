import { reply } from '../../Reply.ts'
import { route } from '../../route.ts'
import { storedPictures } from '../../storedPictures.ts'

export const routes = [
  route('GET /v2/image', {
    token: true,
    query: { id: String },
    answer: ({ query }) => {
      const picture = storedPictures.find(({ id }) => id === query.id)
      return picture ? [picture] : reply(404)
    },
  }),
]
