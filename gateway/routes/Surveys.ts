/*
 * Lists the surveys of a site that the user has not answered, hands out a single one with its
 * questions, and takes the answers. Answering stores just the id of the survey in
 * `user.answeredSurveys`, by which the list then leaves it out; the responses are not kept.
 */
import { camp, campus, hospital } from '@/modules/Core/mockResponse/sites'
import { createCampSurveys } from '@/modules/Surveys/mockResponse/campSurveys'
import { createCampusSurveys } from '@/modules/Surveys/mockResponse/campusSurveys'
import { createHospitalSurveys } from '@/modules/Surveys/mockResponse/hospitalSurveys'
import { readSettings } from '../../build/readSettings.ts'
import { reply } from '../Reply.ts'
import { route } from '../route.ts'
import type { World } from '../world.ts'

declare module '../users.ts' {
  interface User {
    answeredSurveys?: string[]
  }
}

const surveys = new Map([
  [campus.id, createCampusSurveys],
  [hospital.id, createHospitalSurveys],
  [camp.id, createCampSurveys],
])
const brand = readSettings('development').APP_NAME

/** The back end of this brand has its surveys answered on pages of somebody else. */
const hasOtherPages = ({ settings }: World) => (settings.APP_NAME ?? brand) === 'Rudozuzer'

/**
 * Searches the surveys of all sites, since the caller names none. They are created anew for each
 * search, so their ids must come out the same every time.
 */
export const findSurvey = (wanted: string) =>
  [...surveys.values()].flatMap(create => create()).find(({ id }) => id === wanted)

export const routes = [
  route('GET /v2/survey/list', {
    token: true,
    query: { siteId: String },
    // An unknown site gives an empty list. The entries go without their questions, which a client
    // gets from the call for a single survey.
    answer: ({ world, user, query, url }) =>
      (surveys.get(query.siteId)?.() ?? [])
        .filter(({ id }) => !user.answeredSurveys?.includes(id))
        .map(({ questionGroups, questions, ...survey }) => ({
          ...survey,
          surveyUrl: hasOtherPages(world) ? `${url.origin}/pages/survey?id=${survey.id}` : null,
        })),
  }),

  route('GET /v2/survey', {
    token: true,
    query: { id: String },
    answer: ({ query }) => findSurvey(query.id) ?? reply(404),
  }),

  route('POST /v2/survey', {
    token: true,
    body: {
      survey: { id: String, name: String },
      questionResponses: [
        {
          question: { id: String, name: String, type: Number },
          'answer?': { id: Number, name: String },
          response: String,
        },
      ],
    },
    answer: ({ user, body }) => {
      user.answeredSurveys = [...(user.answeredSurveys ?? []), body.survey.id]
      return reply(202)
    },
  }),
]
