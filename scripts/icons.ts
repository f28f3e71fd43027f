// Makes what browsers and phones show of each brand: `npx tsx scripts/icons.ts`.
import { mkdir, writeFile } from 'node:fs/promises'
import { chromium } from 'playwright'
import { chromiumOptions } from '../build/chromiumOptions.ts'
import { BrandName } from '../src/helpers/brand/BrandName.ts'
import { brandColors } from '../src/helpers/brand/brandColors.ts'

/** How round a block is: top left, top right, bottom right, bottom left; 1 is its whole side. */
type Corners = [number, number, number, number]

const square: Corners = [0, 0, 0, 0]
/**
 * Two radii of half a side meet on the right, so that edge is a half circle; the left one stays
 * straight.
 */
const bowl: Corners = [0, 0.5, 0.5, 0]
const dot: Corners = [0.5, 0.5, 0.5, 0.5]
const quarters: Corners[] = [
  [1, 0, 0, 0],
  [0, 1, 0, 0],
  [0, 0, 0, 1],
  [0, 0, 1, 0],
]

/** Top left, top right, bottom left; then bottom right, which stands out. */
const marks: Record<BrandName, Corners[]> = {
  Pirex: [square, bowl, square, dot],
  Orlan: quarters,
  Zarn: [square, [0, 0, 1, 0], [1, 0, 0, 0], square],
  Rudozuzer: [square, bowl, square, [0, 1, 0, 0]],
}

const side = 17
const gap = 2
/**
 * Centres the mark in a drawing of 64 units: 32 - 17 - 1 = 14, and two blocks with their gap take
 * 36, which ends at 50 and leaves 14 there too.
 */
const start = 32 - side - gap / 2

/**
 * The index counts row by row: 0 and 1 lie above, 2 and 3 below. Block 3 begins at 14 + 19 = 33
 * both ways.
 */
const drawBlock = (corners: Corners, index: number) => {
  const left = start + (index % 2) * (side + gap)
  const top = start + Math.floor(index / 2) * (side + gap)
  const [a, b, c, d] = corners.map(corner => corner * side) as Corners
  // A quarter circle, drawn clockwise from where the path stands. The signs of `x` and `y` say
  // which way it heads; a radius of 0 leaves a sharp corner.
  const turn = (radius: number, x: number, y: number) =>
    `a${radius} ${radius} 0 0 1 ${x * radius} ${y * radius}`
  // Goes round clockwise from just after the top left corner. For a dot, each radius is 8.5, so
  // the straight parts shrink to nothing and a circle remains.
  return [
    `M${left + a} ${top}H${left + side - b}${turn(b, 1, 1)}`,
    `V${top + side - c}${turn(c, -1, 1)}`,
    `H${left + d}${turn(d, -1, -1)}`,
    `V${top + a}${turn(a, 1, -1)}z`,
  ].join('')
}

/** Phones cut the large ones to their own shape, so that these need room around the mark. */
const draw = (name: BrandName, isSmall: boolean) => {
  const { primary, tertiary } = brandColors[name]
  // The blocks have their places before the order is reversed, so this only brings the bottom
  // right one to the front, to get a colour of its own. The others don't overlap, so their order
  // is free.
  const [last = '', ...others] = marks[name].map(drawBlock).reverse()
  // Small icons show only 8 to 56 of the drawing, which makes the mark larger, and round their own
  // corners by the same 8 units.
  const edge = isSmall ? 8 : 0
  const width = 64 - 2 * edge
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${edge} ${edge} ${width} ${width}">
<rect x="${edge}" y="${edge}" width="${width}" height="${width}" rx="${edge}" fill="${primary}"/>
<path d="${others.join('')}" fill="#fff"/><path d="${last}" fill="${tertiary}"/>
</svg>`
}

/** One colour, which the browser chooses, and no room around it. */
const drawOutline = (name: BrandName) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${start} ${start} ${64 - 2 * start} ${64 - 2 * start}">
<path d="${marks[name].map(drawBlock).join('')}"/>
</svg>
`

/** An ICO file is a small table of contents before the PNG files that it holds. */
const toIco = (png: Buffer, size: number) => {
  // Six bytes of header and sixteen for the single entry make 22, which is also where the PNG
  // begins. Bytes that aren't written stay 0.
  const head = Buffer.alloc(22)
  head.writeUInt16LE(1, 2)
  head.writeUInt16LE(1, 4)
  // Width and height have one byte each, so 255 is the largest size that can be written here.
  head.writeUInt8(size, 6)
  head.writeUInt8(size, 7)
  head.writeUInt16LE(1, 10)
  head.writeUInt16LE(32, 12)
  head.writeUInt32LE(png.length, 14)
  head.writeUInt32LE(head.length, 18)
  return Buffer.concat([head, png])
}

const sizes = {
  'android-chrome-192x192.png': 192,
  'android-chrome-512x512.png': 512,
  'apple-touch-icon.png': 180,
  'mstile-150x150.png': 150,
  'favicon-16x16.png': 16,
  'favicon-32x32.png': 32,
}

const browser = await chromium.launch(chromiumOptions)
const page = await browser.newPage()

/**
 * All icons share one page, so each call must be awaited before the next: another would change the
 * viewport and the drawing under it.
 */
const paint = async (name: BrandName, size: number) => {
  await page.setViewportSize({ width: size, height: size })
  const drawing = draw(name, size <= 32)
  await page.setContent(`<style>body { margin: 0 } svg { display: block }</style>${drawing}`)
  return page.screenshot({ omitBackground: true })
}

const manifest = (name: string) => {
  // A maskable icon may be cut to a circle whose radius is 40 % of its width, here 25.6 of 64
  // units. The mark's outer corners are 18 units from the centre both ways, about 25.5 in all, so
  // a larger block or gap would be cut.
  const icon = (size: number) => ({
    src: `/favicon/${name}/android-chrome-${size}x${size}.png`,
    sizes: `${size}x${size}`,
    type: 'image/png',
    purpose: 'any maskable',
  })
  return {
    name,
    short_name: name,
    start_url: '/',
    icons: [icon(192), icon(512)],
    theme_color: '#ffffff',
    background_color: '#ffffff',
    display: 'standalone',
  }
}

const tile = (name: string) => `<?xml version="1.0" encoding="utf-8"?>
<browserconfig>
  <msapplication>
    <tile>
      <square150x150logo src="/favicon/${name}/mstile-150x150.png"/>
      <TileColor>#ffffff</TileColor>
    </tile>
  </msapplication>
</browserconfig>
`

for (const name of Object.values(BrandName)) {
  const folder = `public/favicon/${name}`
  await mkdir(folder, { recursive: true })
  const write = (file: string, content: string | Buffer) => writeFile(`${folder}/${file}`, content)
  for (const [file, size] of Object.entries(sizes)) await write(file, await paint(name, size))
  await write('favicon.ico', toIco(await paint(name, 32), 32))
  await write('safari-pinned-tab.svg', drawOutline(name))
  await write('site.webmanifest', `${JSON.stringify(manifest(name), undefined, 2)}\n`)
  await write('browserconfig.xml', tile(name))
}
await browser.close()
