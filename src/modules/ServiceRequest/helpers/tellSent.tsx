/*
 * Shows a success toast. Its text is a component because withLang passes label as a prop, which a
 * plain function doesn't get.
 */
import { CheckCircleFilledIcon } from '@/components/atoms/Icons/CheckCircleFilledIcon'
import { showToast } from '@/components/molecules/Toast/showToast'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../context/withLang'

const Sent = withLang(['Details'])(({ label }: LangProps<'ServiceRequest', 'Details'>) =>
  label('Ref: sent'),
)

export const tellSent = () => showToast('success', <Sent />, CheckCircleFilledIcon)
