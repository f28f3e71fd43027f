export interface FaqQuestionItem {
  faqQuestionId: number
  question: string
  /** Plain text: markup in it is shown as written. */
  answer: string
  /** The question starts open. */
  isExpanded: boolean
}

export interface FaqCategoryItem {
  faqCategoryId: number
  name: string
  questions: FaqQuestionItem[]
}
