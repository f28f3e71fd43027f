import type { SurveyAnswer } from '../types/SurveyItem'

/** The back end keeps notes of its own under questions of this group. */
const ownGroup = 'Auto created'

/** The questions for people, group by group. Those of no known group end the form. */
export const sortQuestions = ({
  questions,
  questionGroups,
}: Pick<SurveyAnswer, 'questions' | 'questionGroups'>) => {
  const positions = new Map(questionGroups.map(({ id }, index) => [id, index]))
  const getPosition = ({ questionGroupId = '' }) =>
    positions.get(questionGroupId) ?? questionGroups.length
  return questions
    .filter(question => questionGroups[getPosition(question)]?.name !== ownGroup)
    .sort((one, other) => getPosition(one) - getPosition(other))
}
