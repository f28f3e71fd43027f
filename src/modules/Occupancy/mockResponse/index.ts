/*
 * Answers the request for the occupancy address with a made-up one.
 */
import { createMockResponse } from '@/helpers/fetch/createMockResponse'

export const mockResponse = {
  getOccupancyUrl: createMockResponse(200, async () => ({
    url: 'https://occupancy.example/rivage-campus',
  })),
}
