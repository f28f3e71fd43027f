import { ButtonLook } from '@/components/atoms/Button/Button'

/** One strong action a page: the first, then a quieter one, then links. */
export const getLookByOrder = (index: number): ButtonLook =>
  [ButtonLook.PRIMARY, ButtonLook.SECONDARY][index] ?? ButtonLook.TERTIARY
