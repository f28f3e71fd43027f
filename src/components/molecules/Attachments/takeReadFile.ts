import type { AttachedFile } from './AttachedFile'

const getName = (name: string, count: number) => {
  if (count === 1) return name
  const end = name.includes('.') ? name.lastIndexOf('.') : name.length
  return `${name.slice(0, end)} (${count})${name.slice(end)}`
}

const toAttachment = (
  others: AttachedFile[],
  file: File,
  data: string,
  count = 1,
): AttachedFile[] => {
  const name = getName(file.name, count)
  const other = others.find(attachment => attachment.file.name === name)
  if (other) return other.data === data ? [] : toAttachment(others, file, data, count + 1)
  const { type, lastModified } = file
  return [{ file: new File([file], name, { type, lastModified }), data }]
}

/**
 * Some phones call every photo "image.jpg": another file of a name that is there already stays in the
 * list as "image (2).jpg". Only the same file once more goes.
 */
export const takeReadFile = (list: AttachedFile[], file: File, data: string) => {
  const others = list.filter(attachment => attachment.data)
  return list.flatMap(attachment =>
    attachment.file === file ? toAttachment(others, file, data) : attachment,
  )
}
