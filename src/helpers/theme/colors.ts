/** Red, green and blue, from 0 to 255. */
export type Color = [red: number, green: number, blue: number]

export const white: Color = [255, 255, 255]
export const black: Color = [0, 0, 0]

/** Reads "#rrggbb"; nothing when it is anything else. */
export const readHex = (text: string): Color | undefined => {
  const value = Number.parseInt(text.slice(1), 16)
  return Number.isNaN(value) ? undefined : [value >> 16, (value >> 8) & 255, value & 255]
}

/** Reads a colour in any notation of CSS; nothing when it is none. */
export const parseColor = (text: string) => {
  const context = document.createElement('canvas').getContext('2d')
  if (!context || !CSS.supports('color', text)) return
  context.fillStyle = text
  return readHex(context.fillStyle)
}

export const toHex = (color: Color) =>
  `#${color.map(channel => Math.round(channel).toString(16).padStart(2, '0')).join('')}`

/** `weight` is the share of the other colour. */
export const mix = ([r, g, b]: Color, other: Color, weight: number): Color => {
  const blend = (from: number, to: number) => Math.round(from + (to - from) * weight)
  return [blend(r, other[0]), blend(g, other[1]), blend(b, other[2])]
}

/** Moves a colour towards white, up to a lightness of `most`, or towards black; it keeps its hue. */
export const lighten = ([r, g, b]: Color, amount: number, most = 1): Color => {
  const lightness = (Math.max(r, g, b) + Math.min(r, g, b)) / 2
  const target = Math.min(Math.max(lightness + 255 * amount, 0), 255 * most)
  // How far the channels can lie apart at a lightness: not at all in black and in white.
  const getRoom = (at: number) => Math.min(at, 255 - at)
  const stretch = getRoom(lightness) && getRoom(target) / getRoom(lightness)
  const move = (channel: number) => target + (channel - lightness) * stretch
  return [move(r), move(g), move(b)]
}

const getLuminance = ([r, g, b]: Color) => {
  const linear = (channel: number) =>
    channel <= 10 ? channel / 3295 : ((channel / 255 + 0.055) / 1.055) ** 2.4
  return 0.2126 * linear(r) + 0.7152 * linear(g) + 0.0722 * linear(b)
}

/** How well one colour can be read on another, from 1 to 21. */
const getContrast = (color: Color, other: Color) => {
  const [dark = 0, light = 0] = [getLuminance(color), getLuminance(other)].sort((a, b) => a - b)
  return (light + 0.05) / (dark + 0.05)
}

/** Whether everybody can read a text of this colour on these backgrounds. */
export const isReadable = (color: Color, backgrounds: Color[], contrast = 4.5) =>
  backgrounds.every(background => getContrast(color, background) >= contrast)
