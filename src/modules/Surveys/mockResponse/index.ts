/*
 * Supplies sample surveys as the answer for the list, with an external address added for one
 * brand. They are imported only when the answer is made.
 */
import { getBrandConfig } from '@/helpers/brand/getBrandConfig'
import { createMockResponse } from '@/helpers/fetch/createMockResponse'

export const mockResponse = {
  getSurveys: createMockResponse(200, async () => {
    const surveys = (await import('./campusSurveys')).createCampusSurveys()
    const onOtherPages = surveys.map(survey => ({
      ...survey,
      surveyUrl: `https://surveys.example/${survey.id}`,
    }))
    return getBrandConfig({ default: surveys, rudozuzer: onOtherPages })
  }),
}
