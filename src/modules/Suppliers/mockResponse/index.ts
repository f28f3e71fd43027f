/*
 * Imports the sample suppliers only once the mock is asked for them.
 */
import { createMockResponse } from '@/helpers/fetch/createMockResponse'

export const mockResponse = {
  getSuppliers: createMockResponse(200, async () => (await import('./supplierMap')).supplierMap),
}
