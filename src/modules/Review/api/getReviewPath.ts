import { appHistory } from '@/helpers/navigation/appHistory'
import { modulePath } from '../config'
import type { PATH_REVIEW_TYPES } from '../types/PATH_REVIEW_TYPES'
import type { REDIRECTED_PAGES } from '../types/REDIRECTED_PAGES'

type Subject =
  | [type: Exclude<PATH_REVIEW_TYPES, 'menuItem'>, facilityId: string]
  | [type: 'menuItem', facilityId: string, menuId: number, foodItemId: number]

/** Leads from a page to the form for a review, which leads back to that page. */
export const getReviewPath = (redirectedFrom: REDIRECTED_PAGES, ...subject: Subject) => {
  const path = [modulePath, ...subject.map(encodeURIComponent)].join('/')
  return `${path}?${new URLSearchParams({ referer: appHistory.location.pathname, redirectedFrom })}`
}
