/*
 * Mock answers for the facility requests, both drawn from the campus, which is imported on demand.
 */
import { createMockResponse } from '@/helpers/fetch/createMockResponse'

const loadCampus = async () => (await import('./campusFacilities')).campusFacilities

export const mockResponse = {
  getAll: createMockResponse(200, async () => ({ facilities: await loadCampus() })),
  getOne: createMockResponse(200, async () => (await loadCampus())[0]),
}
