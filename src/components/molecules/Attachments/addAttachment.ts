import type { AttachedFile } from './AttachedFile'

const getName = (name: string, count: number) => {
  if (count === 1) return name
  const end = name.includes('.') ? name.lastIndexOf('.') : name.length
  return `${name.slice(0, end)} (${count})${name.slice(end)}`
}

/**
 * Some phones call every photo "image.jpg": another file of a name that is there already joins the
 * list as "image (2).jpg". Only the same file once more changes nothing.
 */
export const addAttachment = (
  list: AttachedFile[],
  file: File,
  data: string,
  count = 1,
): AttachedFile[] => {
  const name = getName(file.name, count)
  const other = list.find(attachment => attachment.file.name === name)
  if (other) return other.data === data ? list : addAttachment(list, file, data, count + 1)
  const { type, lastModified } = file
  return [...list, { file: new File([file], name, { type, lastModified }), data }]
}
