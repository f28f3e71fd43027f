import { getDayAfter } from '@/helpers/dates/getDayAfter'

/** A question that everybody has to answer begins with "*". */
const ask =
  (questionType: number) =>
  (text: string, choices: string[] = [], helpText: string | null = null) => ({
    questionType,
    questionText: text.replace('*', ''),
    required: text.startsWith('*'),
    choices,
    helpText,
  })

/** How a question is answered, as the back end numbers it. */
export const answerKinds = { words: 1, sentences: 2, one: 4, several: 5, stars: 9 }

export const askShortly = ask(answerKinds.words)
export const askAtLength = ask(answerKinds.sentences)
export const chooseOne = ask(answerKinds.one)
export const chooseSome = ask(answerKinds.several)
export const rate = ask(answerKinds.stars)

interface Sample {
  id: string
  name: string
  /** How long it is still open. */
  days?: number
  questions: Record<string, ReturnType<typeof rate>[]>
}

/** Makes a survey that is always open, with its questions by the names of their groups. */
export const createSurvey = ({ id, name, days, questions }: Sample) => {
  const groups = Object.entries(questions)
  return {
    id,
    name,
    description: '',
    publishedDate: getDayAfter(-7).toISOString(),
    expiryDate: days === undefined ? null : getDayAfter(days).toISOString(),
    type: 'Survey',
    inviteId: '',
    isInvited: false,
    surveyUrl: null as string | null,
    questionGroups: groups.map(([name]) => ({ id: `${id}-${name}`, name })),
    questions: groups.flatMap(([group, list]) =>
      list.map(({ choices, ...question }, index) => ({
        ...question,
        id: `${id}-${group}-${index}`,
        questionGroupId: `${id}-${group}`,
        answers: choices.map((name, choice) => ({ id: choice, name })),
      })),
    ),
  }
}
