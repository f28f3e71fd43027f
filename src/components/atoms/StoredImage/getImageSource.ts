/** A drawing comes as markup, and a file of an unknown type without the beginning of its address. */
export const getImageSource = (image: string) => {
  if (image.startsWith('data:')) return image
  if (image.includes('<svg')) return `data:image/svg+xml,${encodeURIComponent(image)}`
  return `data:image/png;base64,${image}`
}
