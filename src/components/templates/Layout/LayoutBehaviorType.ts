/**
 * Gives each page layout its own number; the like-named type admits only these values.
 */
export const LayoutBehaviorType = {
  SuccessPage: 0,
  DetailWithImagePage: 1,
  CenteredPage: 2,
  DoubleColumnCenteredBottomBarAndSideImageOnMobile: 3,
} as const
export type LayoutBehaviorType = (typeof LayoutBehaviorType)[keyof typeof LayoutBehaviorType]
