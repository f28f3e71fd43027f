/*
 * Checks the timeline's steps for each status, and that reading attachments copes with files that
 * fail. The timeline is a pure function, while the attachments need a fake core that answers for
 * the images.
 */
import { expect, test } from 'vitest'
import { provideFakeCore } from '@/helpers/core/provideFakeCore'
import { configureStore } from '@/helpers/store/store'
import { generateTimeline } from './generateTimeline'
import { getAttachments } from './getAttachments'

const created = '2027-01-04T12:00:00Z'
const changed = '2027-01-05T12:00:00Z'
/**
 * Parses to a negative time, so isMoment rejects it and the creation date is used instead.
 */
const never = '0001-01-01T00:00:00'

// A date marks the step reached, "+" an earlier one, "-" one still to come. "Received" shows the
// creation date despite a change, and "completed" in lower case matches no step at all.
test.for<[status: string, modifiedOn: string, steps: string[]]>([
  ['Sent', never, [created, '-', '-', '-']],
  ['Received', changed, ['+', created, '-', '-']],
  ['In Progress', never, ['+', '+', created, '-']],
  ['In Progress', changed, ['+', '+', changed, '-']],
  ['Completed', changed, ['+', '+', '+', changed]],
  ['completed', changed, ['-', '-', '-', '-']],
])('the timeline of a request that is "%s"', ([currentStatus, modifiedOn, steps]) => {
  const request = { id: '1', referenceNumber: '', displayTitle: '', createdOn: created }
  const timeline = generateTimeline({ ...request, currentStatus, modifiedOn })
  expect(timeline.map(({ date, isProcessed }) => date || (isProcessed ? '+' : '-'))).toEqual(steps)
})

test('drawings are files like others, and one that cannot be read costs none of them', async () => {
  const files: Record<string, { mimeType: string; content: string }> = {
    plan: { mimeType: 'image/svg+xml', content: btoa('<svg></svg>') },
    photo: { mimeType: 'application/octet-stream', content: btoa('photo') },
    broken: { mimeType: 'application/octet-stream', content: btoa('data:a/b;base64,#') },
  }
  provideFakeCore({
    getImage:
      ({ id }) =>
      async () => ({ ok: true, responseData: [files[id] ?? {}] }),
  })
  configureStore()
  const attachments = await getAttachments([
    { id: 'plan', fileName: 'plan.svg' },
    { id: 'broken', fileName: 'broken.png' },
    { id: 'missing', fileName: 'missing.png' },
    { id: 'photo', fileName: 'photo.png' },
    { fileName: 'own.png', content: btoa('own') },
  ])
  // Two of five drop out and the rest keep their order. The type isn't the one served: the photo
  // arrives as application/octet-stream and ends as image/png.
  expect(attachments.map(({ file, data }) => [file.name, data])).toEqual([
    ['plan.svg', `data:application/octet-stream;base64,${btoa('<svg></svg>')}`],
    ['photo.png', `data:image/png;base64,${btoa('photo')}`],
    ['own.png', `data:image/png;base64,${btoa('own')}`],
  ])
})
