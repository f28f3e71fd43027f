/**
 * Supplies two sample pages, one with a place and one without. Both spread the empty address
 * fields first, so that their own values can replace them. The HTML form is just the markdown
 * inside a paragraph, which is enough for a view that only checks whether it is empty.
 */
const withoutPlace = {
  addressLine1: '',
  addressLine2: '',
  addressLine3: '',
  addressCity: '',
  addressPostalCode: '',
  addressState: '',
  addressCountry: '',
  mapImageId: '',
}

/** The back end keeps each text in both forms. */
const write = (markdown: string) => ({
  markdown,
  markdownHtml: `<p>${markdown}</p>`,
  markdownDecoded: false,
})

/**
 * It has both a street and coordinates, so the map link uses the address and zoom 17. The text
 * comes in an English and a French section, each between its own language marks, and the French
 * one is shorter.
 */
export const gettingHere = {
  ...withoutPlace,
  id: 'getting-here',
  name: 'Ten minutes from the station',
  addressLine1: '14 quai des Aulnes',
  addressLine2: 'Bâtiment C',
  addressCity: 'Lyon',
  addressPostalCode: '69002',
  addressCountry: 'France',
  geoCoordinates: { latitude: 45.7401, longitude: 4.8163 },
  contentImageId: 'shuttle',
  ...write(`[lang:en-US]
## By shuttle
It leaves from the north exit of the station **every ten minutes** in the morning and in the evening, and every half hour in between. Show your badge, or this page.

## By tram
Line T1, stop *Quai des Aulnes*. The entrance is on the river side.

## By bicycle
- 300 stands below building A, 40 of them with a socket
- Showers and lockers on level -1
- Tools at the [workshop](/events)

## By car
Level -2 is for visitors; reception hands out the ticket. Call [+33 4 65 71 20 00](tel:+33465712000) if the barrier stays down.
[/lang:en-US][lang:fr-FR]
## En navette
Elle part de la sortie nord de la gare **toutes les dix minutes** le matin et le soir, et toutes les demi-heures dans la journée.

## En tram
Ligne T1, arrêt *Quai des Aulnes*. L’entrée est côté fleuve.
[/lang:fr-FR]`),
}

/**
 * Without an address, coordinates or a map image it gets no address card. Its text has no language
 * marks, and brings a numbered list and a table.
 */
export const safety = {
  ...withoutPlace,
  id: 'safety',
  name: 'When every minute counts',
  contentImageId: 'first-aid-course',
  ...write(`## Somebody needs help
1. Call the emergency desk on extension **4400**, day and night.
2. Say where you are: building, floor, room.
3. Stay with the person. Somebody with a green vest comes within three minutes.

## Where to find what
| What | Where |
|---|---|
| Defibrillator | Beside each reception |
| First aid kit | In every kitchen, above the sink |
| Stretcher | Building C, level 0 |

## When the alarm sounds
Leave by the nearest stairs, never by a lift. Meet on the lawn by the river, and wait there until your floor has been counted.`),
}

export const contentPages = [gettingHere, safety]
