import { appHistory } from '@/helpers/navigation/appHistory'
import { getModulePath } from '../getModulePath'
import type { PATH_REVIEW_TYPES } from './PATH_REVIEW_TYPES'
import type { REDIRECTED_PAGES } from './REDIRECTED_PAGES'

type Subject =
  | [type: Exclude<PATH_REVIEW_TYPES, 'menuItem'>, facilityId: string]
  | [type: 'menuItem', facilityId: string, menuId: number, foodItemId: number]

/** Leads from a page to the form for a review, which leads back to that page. */
export const getReviewPath = (redirectedFrom: REDIRECTED_PAGES, ...subject: Subject) => {
  const path = [getModulePath('Review'), ...subject.map(encodeURIComponent)].join('/')
  return `${path}?${new URLSearchParams({ referer: appHistory.location.pathname, redirectedFrom })}`
}
