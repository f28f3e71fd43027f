import type { GenericSchema } from 'valibot'
import { expect, test } from 'vitest'
import { findMisreadFields } from '@/helpers/answers/findMisreadFields'
import { categories } from '@/modules/Faq/mockResponse/categories'
import { FaqAnswer } from '@/modules/Faq/types/FaqCategoryItem'

/** What the app reads, and what the back end sends. */
const answers: Record<string, [description: GenericSchema, ...samples: unknown[]]> = {
  'questions and answers': [FaqAnswer, { categories }],
}

test.for(Object.entries(answers))('%s are read as they are sent', ([, answer]) => {
  expect(findMisreadFields(...answer)).toEqual([])
})
