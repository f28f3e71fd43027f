import { readdirSync, readFileSync } from 'node:fs'
import { extname, parse } from 'node:path'

const types: Record<string, string> = { '.jpg': 'image/jpeg', '.svg': 'image/svg+xml' }

/** A file as the back end sends it. */
export interface StoredPicture {
  id: string
  /** In bytes. */
  fileSize: string
  mimeType: string
  /** In Base64. */
  content: string
  fileName: string
}

const read = (
  folder: string,
  toFile: (content: Buffer, type: string) => Pick<StoredPicture, 'mimeType' | 'content'>,
) => {
  const url = new URL(`pictures/${folder}`, import.meta.url)
  const files = readdirSync(url).filter(fileName => extname(fileName))
  return files.map(fileName => {
    const content = readFileSync(new URL(fileName, url))
    const type = types[extname(fileName)] ?? ''
    const fileSize = String(content.length)
    return { id: parse(fileName).name, fileName, fileSize, ...toFile(content, type) }
  })
}

/** What lies in the folder `pictures`, as the back end keeps it. */
export const storedPictures: StoredPicture[] = [
  ...read('', (content, mimeType) => ({ mimeType, content: content.toString('base64') })),
  // Uploads have lost their type: their content is the data URL that the phone had sent.
  ...read('uploads/', (content, type) => ({
    mimeType: 'application/octet-stream',
    content: btoa(`data:${type};base64,${content.toString('base64')}`),
  })),
]
