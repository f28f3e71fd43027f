/*
 * Supplies the sample news of a campus, which serve both as mock answers and as test data for the
 * answer schemas. Each call passes them through `createNews`, which turns `hoursAgo` into dates
 * counted back from the present. Between them they cover the optional fields: some name an event
 * or a survey, the shuttle one also has a web address, and the last one has no image and so ends
 * up with an empty `images` list.
 */
import { createNews } from './createNews'

/**
 * The order matters. The mock for a single item answers with the first entry, and `createNews`
 * picks the date format by position: indexes 1, 4 and 7 (the concert, the garden and the lift) get
 * American dates, the others ISO. Moving an entry therefore changes which format it tests. The
 * entries run from the newest to the oldest. The oldest was published 340 hours ago, which is 14
 * days and 4 hours; as news expire 60 days after publication, it still has more than 45 days left
 * whenever the samples are made.
 */
export const createCampusNews = () =>
  createNews([
    {
      id: 'summer-terrace',
      title: 'The terrace is open again',
      details: `
<p>Twelve new tables, more shade, and power sockets under every second bench: the terrace of building D is back.</p>
<h3>What is planned</h3>
<ul>
<li><b>Every morning</b>, 7:30 to 9:30: coffee, croissants and the sun</li>
<li><b>Every Thursday</b>, from 12:00: fish, vegetables and sausages from the grill</li>
<li><b>On the last Friday of the month</b>: music until late</li>
</ul>
<p>The parasols close by themselves when the wind picks up. Please don’t help them.</p>`,
      type: 'Featured',
      image: 'terrace',
      hoursAgo: 26,
    },
    {
      id: 'campus-concert',
      title: 'Your colleagues on stage: the campus concert',
      details: `
<p>Accounting plays the bass, the kitchen sings, and Salma from building C has the drums. They have practised since autumn, always on Tuesdays, always with the windows shut.</p>
<p>Doors open half an hour before. Bring your family; children up to twelve get ear protection at the entrance.</p>`,
      type: 'Featured',
      linkedEntity: 'Event',
      linkedEntityId: 'campus-concert',
      image: 'concert',
      hoursAgo: 49,
    },
    {
      id: 'shuttle-timetable',
      title: 'Shuttle: every ten minutes from Monday on',
      details: `
<p>You asked for it, 412 times. From Monday on, the shuttle between the station and building A leaves <b>every ten minutes</b> from 7:00 to 9:30 and from 16:30 to 19:00.</p>
<p>In between it stays with every half hour. The last one leaves the campus at 21:10.</p>
<table><tbody>
<tr><th>From the station</th><td>:00, :10, :20 and so on</td></tr>
<tr><th>From building A</th><td>:05, :15, :25 and so on</td></tr>
</tbody></table>`,
      type: 'Mobility',
      url: 'https://shuttle.rivage.example/',
      linkedEntity: 'Survey',
      linkedEntityId: 'getting-to-work',
      image: 'shuttle',
      hoursAgo: 74,
    },
    {
      id: 'coffee-and-croissant',
      title: 'Coffee and croissant for €2.50 until nine',
      details: `
<p>Early birds have it good at the <em>Café des Aulnes</em>: any coffee and a croissant for €2.50, from Monday to Friday until nine o’clock.</p>
<p>With your own cup you pay 20 cents less.</p>`,
      type: 'Promotional',
      image: 'croissant',
      hoursAgo: 98,
    },
    {
      id: 'vegetable-garden',
      title: 'Forty beds, forty gardeners: the campus garden grows',
      details: `
<p>Behind building B there was a lawn that nobody walked on. Now there are tomatoes, beans and a hut full of tools.</p>
<p>Six beds are still free. Each comes with water, soil and a neighbour who knows more than you do. Write to <a href="mailto:garden@rivage.example">garden@rivage.example</a>.</p>`,
      type: 'Community',
      image: 'garden',
      hoursAgo: 170,
    },
    {
      id: 'bicycle-check',
      title: 'Free bicycle check: brakes, lights, chain',
      details: `
<p>Leave your bicycle at the workshop below building A in the morning and ride home on a safe one. The check is free; parts cost what they cost.</p>`,
      type: 'Promotional',
      linkedEntity: 'Event',
      linkedEntityId: 'bicycle-repair',
      image: 'bicycle-repair',
      hoursAgo: 194,
    },
    {
      id: 'first-aiders',
      title: 'We look for first aiders on every floor',
      details: `
<p>Two people on each floor should know what to do in the first ten minutes. On the third floor of building C there is only one, and she is on leave in March.</p>
<p>The course takes a day, counts as work, and includes a very good lunch.</p>`,
      type: 'Safety',
      linkedEntity: 'Event',
      linkedEntityId: 'first-aid-course',
      image: 'first-aid-course',
      hoursAgo: 270,
    },
    {
      id: 'quiet-lifts',
      title: 'Lift B gets a new drive',
      details:
        '<p>The work takes three days. The lifts in building A and C are open to everybody; the passage on level 1 leads there without stairs.</p>',
      type: 'Building',
      hoursAgo: 340,
    },
  ])
