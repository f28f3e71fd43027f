/*
 * Checks that the sample suppliers fit the schema for the answer.
 */
import { testAnswers } from '@/helpers/answers/testAnswers'
import { supplierMap } from '../mockResponse/supplierMap'
import { SupplierMap } from './SupplierMap'

testAnswers({
  suppliers: [SupplierMap, supplierMap],
})
