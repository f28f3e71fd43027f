import { ErrorFilledIcon } from '@/components/atoms/Icons/ErrorFilledIcon'
import { getFailureText } from '@/helpers/errors/getFailureText'
import type { ApiResult } from '@/helpers/fetch/types'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { showToast } from './showToast'

interface Failed extends Pick<ApiResult<unknown>, 'mayHaveArrived'> {
  /** It can't be done twice, however often it is sent. */
  isRepeatable?: boolean
}

const Failure = withModuleLang()(({ mayHaveArrived, isRepeatable, label }: Failed & LangProps) => {
  if (!mayHaveArrived) return label(getFailureText())
  return label(isRepeatable ? 'Ref: No answer' : 'Ref: May have arrived')
})

/** For what has failed without a place of its own on the page: takes what the call came to. */
export const tellFailure = (failed: Failed = {}) =>
  showToast('error', <Failure {...failed} />, ErrorFilledIcon)
