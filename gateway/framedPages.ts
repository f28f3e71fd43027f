import { createOccupancyPage } from './occupancyPage.ts'
import { createSurveyPage } from './surveyPage.ts'

/** What the sites have from others, by name: the app shows it in a frame. */
export const framedPages = new Map([
  ['occupancy', createOccupancyPage],
  ['survey', createSurveyPage],
])
