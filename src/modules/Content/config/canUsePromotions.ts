import { getBrandConfig } from '@/helpers/brand/getBrandConfig'

/** Whether offers have a place of their own on the home page. */
export const canUsePromotions = () =>
  getBrandConfig({ default: { usePromotions: true }, pirex: { usePromotions: false } })
