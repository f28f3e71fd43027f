import { ErrorFilledIcon } from '@/components/atoms/Icons/ErrorFilledIcon'
import { showToast } from '@/components/molecules/Toast/showToast'
import { getFailureText } from '@/helpers/errors/getFailureText'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'

const View = ({ label }: LangProps<'Core', 'AccountPasswordChangeFailure'>) =>
  label(getFailureText('Ref: Error message'))

const Message = withLang(['AccountPasswordChangeFailure'])(View)

/** For changes whose page has been left before the back end has answered. */
export const tellUnsaved = () => showToast('error', <Message />, ErrorFilledIcon)
