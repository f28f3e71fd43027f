import { parse } from 'valibot'
import { formatDay } from '@/helpers/dates/formatDay'
import { createMockResponse } from '@/helpers/fetch/createMockResponse'
import { facilityIds } from '@/modules/Facilities/mockResponse/facilityIds'
import { OfferingAnswer } from '../types/FacilityMenu'

/** What a mock-data build answers, whatever is asked. */
export const mockResponse = {
  getOffering: createMockResponse(200, async () => {
    const { createOffering } = await import('./createOffering')
    return parse(OfferingAnswer, createOffering(facilityIds.ponton, formatDay(new Date())))
  }),
}
