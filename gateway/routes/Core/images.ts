import { readdirSync, readFileSync } from 'node:fs'
import { extname, parse } from 'node:path'
import type { ImagePayload } from '@/modules/Core/types/ImagePayload'
import { reply } from '../../Reply.ts'
import { route } from '../../route.ts'

const types: Record<string, string> = { '.jpg': 'image/jpeg', '.svg': 'image/svg+xml' }

const read = (folder: string, toFile: (content: Buffer, type: string) => Partial<ImagePayload>) => {
  const url = new URL(`../../pictures/${folder}`, import.meta.url)
  const files = readdirSync(url).filter(fileName => extname(fileName))
  return files.map(fileName => {
    const content = readFileSync(new URL(fileName, url))
    const type = types[extname(fileName)] ?? ''
    return { id: parse(fileName).name, fileName, ...toFile(content, type) }
  })
}

const pictures: ImagePayload[] = [
  ...read('', (content, mimeType) => ({ mimeType, content: content.toString('base64') })),
  // Uploads have lost their type: their content is the data URL that the phone had sent.
  ...read('uploads/', (content, type) => ({
    mimeType: 'application/octet-stream',
    content: btoa(`data:${type};base64,${content.toString('base64')}`),
  })),
]

export const routes = [
  route('GET /v2/image', {
    token: true,
    query: { id: String },
    answer: ({ query }) => {
      const picture = pictures.find(({ id }) => id === query.id)
      return picture ? [picture] : reply(404)
    },
  }),
]
