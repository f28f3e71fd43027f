/*
 * Supplies made-up answers for the two requests of the module; menus are borrowed from the Shop
 * module.
 */
import { createMockResponse } from '@/helpers/fetch/createMockResponse'
import { mockResponse as shopResponse } from '@/modules/Shop/mockResponse'
import { isFoodFacility } from './isFoodFacility'

export const mockResponse = {
  getFoodFacilities: createMockResponse(200, async () => {
    // Imported within the function, so the data is loaded only when this answer is asked for.
    const { campusFacilities } = await import('@/modules/Facilities/mockResponse/campusFacilities')
    return { facilities: campusFacilities.filter(isFoodFacility) }
  }),
  getMenus: shopResponse.getOffering,
}
