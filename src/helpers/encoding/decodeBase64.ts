export const decodeBase64 = (content: string) => {
  const text = atob(content)
  const bytes = new Uint8Array(text.length)
  // Lists decode a picture for each tile while they scroll: `Uint8Array.from` takes ten times as long.
  for (let index = 0; index < text.length; index += 1) bytes[index] = text.charCodeAt(index)
  return bytes
}
