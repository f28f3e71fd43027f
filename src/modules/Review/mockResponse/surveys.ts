/**
 * Builds two sample surveys, one for a place and one for a dish. The helper turns pairs of type
 * and text into questions and numbers them by position, so the first gets 1 as both its id and its
 * sorting order.
 */
const ask = (...questions: [type: string, text: string][]) =>
  questions.map(([questionType, questionText], index) => ({
    surveyQuestionId: index + 1,
    questionText,
    sortingOrder: index + 1,
    questionType,
  }))

/**
 * Its six questions have the ids 1 to 6.
 */
export const placeSurvey = {
  surveyId: 41,
  surveyType: 'Outlet',
  questions: ask(
    ['Emoji', 'How was your visit?'],
    ['CountableSlider', 'How friendly were we?'],
    ['CountableSlider', 'How fast did it go?'],
    ['CountableSlider', 'How clean was it?'],
    ['CountableSlider', 'Was it worth its price?'],
    ['FullText', 'What should we know?'],
  ),
}

/**
 * Its ids start at 1 again, so an id identifies a question within its survey, not across both.
 */
export const dishSurvey = {
  surveyId: 42,
  surveyType: 'FoodItem',
  questions: ask(
    ['Emoji', 'How did you like the dish?'],
    ['CountableSlider', 'Was there enough of it?'],
    ['CountableSlider', 'Was it as hot or cold as it should be?'],
    ['FullText', 'What would you change?'],
  ),
}
