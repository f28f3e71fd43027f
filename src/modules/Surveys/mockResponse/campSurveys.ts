/*
 * Builds one sample survey, open for 5 days: two ratings that need an answer, marked by the
 * leading "*", and two questions that may stay empty.
 */
import { askAtLength, chooseSome, createSurvey, rate } from './createSurvey'

export const createCampSurveys = () => [
  createSurvey({
    id: 'your-room',
    name: 'How did you sleep?',
    days: 5,
    questions: {
      'Your room': [
        rate('*How comfortable is your bed?'),
        rate('*How clean was the room when you arrived?'),
        chooseSome('What keeps you awake?', [
          'The air conditioning',
          'Neighbours',
          'Light',
          'Nothing, I sleep like a stone',
        ]),
        askAtLength('What should we change first?'),
      ],
    },
  }),
]
