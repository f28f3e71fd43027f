import type { MouseEvent } from 'react'
import { ButtonLook } from '@/components/atoms/Button/Button'
import type { BottomBarAction } from '@/components/organisms/ActionsBar/types'

interface SubmitState {
  isValid: boolean
  isSubmitting: boolean
}

/** The main action of a form's page. While something is missing it steps back, but says what. */
export const getSubmitAction = (
  label: string,
  { isValid, isSubmitting }: SubmitState,
  submit: (event: MouseEvent) => void,
): BottomBarAction => ({
  label,
  look: isValid ? ButtonLook.PRIMARY : ButtonLook.INACTIVE,
  loading: isSubmitting,
  action: submit,
})
