import type { GenericSchema } from 'valibot'
import { expect, test } from 'vitest'
import { findMisreadFields } from './findMisreadFields'

/** Tests that the app reads answers as the back end sends them: each is described, and has samples. */
export const testAnswers = (
  answers: Record<string, [description: GenericSchema, ...samples: unknown[]]>,
) =>
  test.for(Object.entries(answers))('%s are read as they are sent', ([, answer]) => {
    expect(findMisreadFields(...answer)).toEqual([])
  })
