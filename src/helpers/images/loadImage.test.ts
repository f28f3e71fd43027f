/*
 * Checks the forms in which an image is given, and that the device's copy comes before the back
 * end. The fake back end answers with one picture, so each case sets up its own before it loads
 * `lobby`. The last test turns such a stored image into a file.
 */
import { clear, set } from 'idb-keyval'
import { beforeEach, expect, test } from 'vitest'
import { localState } from '@/helpers/persistence/localState'
import { fakeImage } from './fakeImage'
import { loadImage } from './loadImage'
import { toFileWithData } from './toFileWithData'

const svg = '<svg><title>Café</title></svg>'
/**
 * Encoded as UTF-8 first, where the é takes two bytes, so the row for a drawing also shows that
 * its text is decoded as UTF-8.
 */
const svgContent = btoa(String.fromCharCode(...new TextEncoder().encode(svg)))

// The cases share the id `lobby`, and an image kept from an earlier one would be given without a
// fetch.
beforeEach(() => clear(localState))

// Only a content that starts with `data:` is unwrapped; `%PDF data:` merely contains it and stays
// encoded.
test.for<[what: string, mimeType: string, content: string, image: string | false]>([
  ['a picture', 'image/png', 'iVBO', 'data:image/png;base64, iVBO'],
  ['a drawing', 'image/svg+xml', svgContent, svg],
  ['a file of no known type', 'application/octet-stream', btoa('%PDF data:'), btoa('%PDF data:')],
  ['one that is wrapped twice', 'application/octet-stream', btoa('data:a/b;base64,AAAA'), 'AAAA'],
  ['none', '', '', false],
])('fetches %s', async ([, mimeType, content, image]) => {
  fakeImage(mimeType, content)
  expect(await loadImage('lobby')).toBe(image)
})

test('an image that the device has kept is not fetched', async () => {
  const getImage = fakeImage()
  // The fake back end has no picture here, so the image can only come from this entry.
  await set('image_lobby', { timestamp: 0, src: 'data:image/png;base64, iVBO' }, localState)
  expect(await loadImage('lobby')).toBe('data:image/png;base64, iVBO')
  expect(getImage).not.toHaveBeenCalled()
})

test('a stored image becomes a file of the type that its name says', async () => {
  const { file, data } = await toFileWithData('data:image/png;base64, aGk=', 'plan.pdf')
  expect([file.name, file.type, await file.text()]).toEqual(['plan.pdf', 'application/pdf', 'hi'])
  expect(data).toBe('data:application/pdf;base64,aGk=')
  // The extension counts in capitals too, and the content needs no data URL header.
  expect((await toFileWithData('aGk=', 'IMG_0001.JPG')).file.type).toBe('image/jpg')
})
