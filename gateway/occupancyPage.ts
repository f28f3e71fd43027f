/*
 * Renders a small HTML page with one card for each place of a site, showing how full it is at the
 * moment and hour by hour. The numbers are not measured: they follow a bell curve around the peak
 * of each place, so the same time of day gives the same page. The site comes from the query, and
 * one without places yields a page without cards.
 */
import { encode } from 'html-entities'
import { campus, hospital } from '@/modules/Core/mockResponse/sites'

interface Place {
  name: string
  /** When most people are there. */
  peak: number
  /** How full it is then, in per cent. */
  most: number
}

const places = new Map<string, Place[]>([
  [
    campus.id,
    [
      { name: 'Le Ponton', peak: 12.5, most: 96 },
      { name: 'La Verrière', peak: 13, most: 78 },
      { name: 'Café des Aulnes', peak: 9, most: 84 },
      { name: 'Gym', peak: 18, most: 71 },
      { name: 'Quiet rooms, building C', peak: 15, most: 62 },
    ],
  ],
  [
    hospital.id,
    [
      { name: 'Staff restaurant', peak: 13, most: 92 },
      { name: 'Coffee corner, level 0', peak: 8, most: 81 },
      { name: 'Staff car park', peak: 11, most: 98 },
    ],
  ],
])

export const hasOccupancy = (siteId: string) => places.has(siteId)

/**
 * The full hours from 7 to 20, which the labels under the bars repeat: both need the same change.
 */
const hours = Array.from({ length: 14 }, (_, index) => index + 7)

/**
 * Falls off evenly on both sides of the peak. The gym peaks at 18 with 71 %, so at 15 it has 71 *
 * exp(-9 / 6), which rounds to 16 %.
 */
const getShare = ({ peak, most }: Place, hour: number) =>
  Math.round(most * Math.exp(-((hour - peak) ** 2) / 6))

const describe = (share: number) => {
  if (share > 75) return 'Busy'
  return share > 35 ? 'Some room left' : 'Quiet'
}

const createCard = (place: Place, now: number) => {
  const share = getShare(place, now)
  // Bars stand on the full hour, while the share above them uses the exact time. Each is at least
  // 4 % high, so that a quiet hour can still be seen. Before 7:00 and from 21:00 on, none is
  // marked as the present one.
  const bars = hours.map(
    hour =>
      `<i style="height:${Math.max(getShare(place, hour), 4)}%"${hour === Math.floor(now) ? ' class="now"' : ''}></i>`,
  )
  return `<section>
    <h2>${encode(place.name)}</h2>
    <p><b>${share} %</b> ${describe(share)}</p>
    <div aria-hidden="true">${bars.join('')}</div>
    <small><span>7:00</span><span>20:00</span></small>
  </section>`
}

/** How full the places of a site are now, and over the day. */
export const createOccupancyPage = (query: URLSearchParams) => {
  const date = new Date()
  // Hours with a fraction, in the time zone of the server: 13:30 becomes 13.5.
  const now = date.getHours() + date.getMinutes() / 60
  const cards = (places.get(query.get('site') ?? '') ?? []).map(place => createCard(place, now))
  return `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Occupancy</title>
<style>
  body { display: grid; grid-template-columns: repeat(auto-fill, minmax(16rem, 1fr)); gap: 1rem; margin: 0; padding: 1rem; font: 1rem/1.5 system-ui, sans-serif; color: #25303b; background: #fff }
  section { padding: 1rem; border: 1px solid #dde3e8; border-radius: 0.75rem }
  h2, p { margin: 0; font-size: 1rem }
  p { color: #5b6873 }
  b { margin-inline-end: 0.25rem; font-size: 1.5rem; color: #25303b }
  div { display: flex; gap: 3px; align-items: end; height: 4rem; margin-block-start: 0.75rem }
  i { flex: 1; background: #c9d5de; border-radius: 3px 3px 0 0 }
  .now { background: #1f6f78 }
  small { display: flex; justify-content: space-between; color: #5b6873 }
</style>
${cards.join('')}
</html>`
}
