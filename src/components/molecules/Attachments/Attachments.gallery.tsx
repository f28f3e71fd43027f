/*
 * Sets up the states in which the gallery shows the attachments field, each with a list of its own
 * that can be changed.
 */
import { useState } from 'react'
import { getSamplePicture } from '@/components/gallery/getSamplePicture'
import type { AttachedFile } from './AttachedFile'
import { Attachments, type AttachmentsProps } from './Attachments'

const toFile = (name: string, size: number, data: string): AttachedFile => ({
  file: { name, size, type: '' },
  data,
})

const files = [
  toFile('IMG_20230210_081200_BURST001_COVER.jpg', 2_411_000, getSamplePicture(4)),
  toFile('Floor plan of the second floor.pdf', 148_000, 'data:application/pdf;base64,'),
]
/**
 * A plain object and not a `File`, so `useAttaching` never reads it and its loader stays.
 */
const unread = toFile('From a cloud.jpg', 4_820_000, '')

/**
 * The list from the state comes after the settings, or changes made in the gallery would not show.
 */
const show = (settings: Partial<AttachmentsProps>) => () => {
  const [attachments, attach] = useState(settings.attachments ?? files)
  return <Attachments {...settings} attachments={attachments} attach={attach} />
}

export const gallery = {
  title: 'Attachments',
  states: {
    'Room for more': show({ maxFilesNum: 5 }),
    'Being read': show({ maxFilesNum: 5, attachments: [...files, unread] }),
    Full: show({ maxFilesNum: 2 }),
    'To look at': show({ readOnly: true, displaySize: false }),
  },
}
