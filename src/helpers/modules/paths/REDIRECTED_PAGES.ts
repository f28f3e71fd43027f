/** The pages from which people come to write a review, and to which they return. */
export const REDIRECTED_PAGES = {
  FACILITIES: 'Facilities',
  FACILITY_DETAILS: 'FacilityDetails',
  PRODUCT_DETAILS: 'ProductDetails',
  FEEDBACK: 'Feedback',
} as const

export type REDIRECTED_PAGES = (typeof REDIRECTED_PAGES)[keyof typeof REDIRECTED_PAGES]
