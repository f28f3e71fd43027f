const readSize = (tag: string, name: string) =>
  tag.match(new RegExp(`\\s${name}=["'](\\d+)["']`))?.[1] ?? '32'

/** Lets a drawing that is larger than the limit scale to the box in which it is shown. */
export const normalizeSvgSize = (svg: string, limit = 32) => {
  const tag = svg.match(/<svg [^>\n]*>/)?.[0]
  if (!tag) return svg
  const width = readSize(tag, 'width')
  const height = readSize(tag, 'height')
  if (Number(width) <= limit && Number(height) <= limit) return svg

  const viewBox = / viewBox=/.test(tag) ? '' : ` viewBox="0 0 ${width} ${height}"`
  const scalable = tag
    .replace(/\s(width|height)=["']\d+["']/g, '')
    .replace('<svg', `<svg${viewBox}`)
  return svg.replace(tag, () => scalable)
}
