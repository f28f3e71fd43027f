import type { GivenAnswer } from '../types/GivenAnswer'

/** A changed answer keeps its place among the others. */
export const putAnswer = (answers: GivenAnswer[], answer: GivenAnswer) => {
  const isSame = ({ questionId }: GivenAnswer) => questionId === answer.questionId
  return answers.some(isSame)
    ? answers.map(given => (isSame(given) ? answer : given))
    : [...answers, answer]
}
