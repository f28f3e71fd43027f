/*
 * Builds one sample survey, open for 9 days, with four questions in a single group. The rating and
 * the single choice begin with "*" and are required; the multiple choice and the long text are
 * optional.
 */
import { askAtLength, chooseOne, chooseSome, createSurvey, rate } from './createSurvey'

export const createHospitalSurveys = () => [
  createSurvey({
    id: 'night-shift-meals',
    name: 'Meals on the night shift',
    days: 9,
    questions: {
      'Your nights': [
        rate('*How good are the hot dishes at night?'),
        chooseOne('*When do you usually eat?', [
          'Before midnight',
          'Between midnight and three',
          'After three',
          'When there is a minute',
        ]),
        chooseSome('What would help you?', [
          'Delivery to the ward',
          'More dishes without meat',
          'A second vending machine',
        ]),
        askAtLength('Anything else?'),
      ],
    },
  }),
]
