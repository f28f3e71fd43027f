const extensions = ['png', 'jpg', 'jpeg', 'gif', 'bmp']

/** Whether an attachment can be shown as a picture; a camera may give a file without a type. */
export const isImageFile = ({ type, name }: Pick<File, 'type' | 'name'>) =>
  extensions.some(
    extension => type === `image/${extension}` || name.toLowerCase().includes(`.${extension}`),
  )
