import { ErrorFilledIcon } from '@/components/atoms/Icons/ErrorFilledIcon'
import { showToast } from '@/components/molecules/Toast/showToast'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
import { getFailureText } from '@/helpers/errors/getFailureText'
import type { ApiResult } from '@/helpers/fetch/types'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'

const View = ({ label }: LangProps<'Core', 'AccountPasswordChangeFailure'>) =>
  label(getFailureText('Ref: Error message'))

const Message = withLang(['AccountPasswordChangeFailure'])(View)

/** For changes whose page has been left before the back end has answered: takes what the call came to. */
export const tellUnsaved = ({ mayHaveArrived }: ApiResult<unknown>) =>
  mayHaveArrived
    ? tellFailure({ mayHaveArrived, isRepeatable: true })
    : showToast('error', <Message />, ErrorFilledIcon)
