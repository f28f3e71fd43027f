/*
 * Builds three sample surveys that together use all five kinds of questions. The helpers make the
 * questions, and createSurvey turns the keys above them into groups and fills in ids and dates. A
 * leading "*" makes a question required and is removed from its text. Two surveys close after 12
 * and 26 days; the third names no days and so has no expiry date.
 */
import { askAtLength, askShortly, chooseOne, chooseSome, createSurvey, rate } from './createSurvey'

/**
 * Question ids are made of survey, group and position, as in "lunch-at-le-ponton-Your lunch-0", so
 * moving a question changes its id. An undefined before a help text stands for the default, no
 * choices.
 */
export const createCampusSurveys = () => [
  createSurvey({
    id: 'lunch-at-le-ponton',
    name: 'Lunch at Le Ponton',
    days: 12,
    questions: {
      'Your lunch': [
        rate('*How do you like the food?'),
        chooseOne('*How often do you eat with us?', [
          'Every day',
          'Two or three times a week',
          'Once a week',
          'Less often',
        ]),
        chooseSome('What would you like more of?', [
          'Vegetarian dishes',
          'Soups',
          'Salads',
          'Fish',
          'Something quick to take away',
        ]),
      ],
      'Your ideas': [
        askShortly('Which dish should come back?'),
        askAtLength(
          'What else should the kitchen know?',
          undefined,
          'Chef Margaux reads every answer herself.',
        ),
      ],
    },
  }),
  createSurvey({
    id: 'getting-to-work',
    name: 'How do you get to work?',
    days: 26,
    questions: {
      'Your way': [
        chooseOne('*How do you come here on most days?', [
          'By tram or bus',
          'By bicycle',
          'On foot',
          'By car, alone',
          'By car, with others',
        ]),
        chooseSome('*What would make you leave the car at home?', [
          'A shuttle that leaves more often',
          'Charging points for e-bikes',
          'Somebody to share the ride with',
          'I have no car',
        ]),
        askShortly('Where do you start?', undefined, 'A postal code is enough.'),
      ],
    },
  }),
  createSurvey({
    id: 'quiet-rooms',
    name: 'The new quiet rooms in building C',
    questions: {
      'The rooms': [
        rate('*How well can you concentrate there?'),
        rate('How easy is it to find a free one?'),
        askAtLength('What is missing?'),
      ],
    },
  }),
]
