/*
 * Hands the mock events and subjects to `testAnswers`, each with the schema of the answer it
 * stands for.
 */
import { testAnswers } from '@/helpers/answers/testAnswers'
import { picture } from '@/modules/Core/mockResponse/picture'
import { createCampusEvents } from '../mockResponse/campusEvents'
import { toListedEvent } from '../mockResponse/createEvent'
import { preferences } from '../mockResponse/preferences'
import { EventAnswer, EventsAnswer } from './EventItem'
import { PreferencesAnswer } from './EventPreference'

const events = createCampusEvents()

// Details carry whole images where lists carry ids, so each event gets a picture in their place.
testAnswers({
  events: [EventsAnswer, { events: events.map(toListedEvent) }],
  'details of events': [EventAnswer, ...events.map(event => ({ ...event, images: [picture] }))],
  'subjects of events': [PreferencesAnswer, { preferences }],
})
