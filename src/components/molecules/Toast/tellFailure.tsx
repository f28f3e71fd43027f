import { ErrorFilledIcon } from '@/components/atoms/Icons/ErrorFilledIcon'
import type { ApiResult } from '@/helpers/fetch/types'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { showToast } from './showToast'

type Failed = Pick<ApiResult<unknown>, 'mayHaveArrived'>

const Failure = withModuleLang()(({ mayHaveArrived, label }: Failed & LangProps) =>
  label(mayHaveArrived ? 'Ref: May have arrived' : 'Something went wrong'),
)

/** For what has failed without a place of its own on the page: takes what the call came to. */
export const tellFailure = ({ mayHaveArrived }: Failed = {}) =>
  showToast('error', <Failure mayHaveArrived={mayHaveArrived} />, ErrorFilledIcon)
