import { ErrorFilledIcon } from '@/components/atoms/Icons/ErrorFilledIcon'
import { showToast } from '@/components/molecules/Toast/showToast'
import { getFailureText } from '@/helpers/errors/getFailureText'
import type { ApiResult } from '@/helpers/fetch/types'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from './withLang'

interface Unsaved extends Pick<ApiResult<unknown>, 'mayHaveArrived'> {
  /** Says what it is about, to people who have done something else since. */
  intro?: string
}

const View = ({
  intro = '',
  mayHaveArrived,
  label,
}: Unsaved & LangProps<'Core', 'AccountPasswordChangeFailure'>) =>
  intro + label(mayHaveArrived ? 'Ref: No answer' : getFailureText('Ref: Error message'))

const Message = withLang(['AccountPasswordChangeFailure'])(View)

/** For changes whose page has been left before the back end has answered: takes what the call came to. */
export const tellUnsaved = ({ mayHaveArrived }: ApiResult<unknown>, intro?: string) =>
  showToast('error', <Message mayHaveArrived={mayHaveArrived} intro={intro} />, ErrorFilledIcon)
