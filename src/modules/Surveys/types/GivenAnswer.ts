import { array, type InferOutput, number, object, string, union } from 'valibot'

const choice = union([string(), number()])

/** A text, the number of stars as a text, the id of a choice, or those of several. */
const QuestionResponse = union([choice, array(choice)])

export const GivenAnswer = object({ questionId: string(), response: QuestionResponse })
export type GivenAnswer = InferOutput<typeof GivenAnswer>
