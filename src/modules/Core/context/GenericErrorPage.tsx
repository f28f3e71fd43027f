import { useHistoryState } from 'wouter/use-browser-location'
import { FailureIllustration } from '@/components/atoms/Illustrations/FailureIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { getErrors } from '@/helpers/errors/getErrors'
import { getFailureText } from '@/helpers/errors/getFailureText'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../config/pagePaths'
import { withLang } from './withLang'

interface GenericErrorPageProps {
  /** `APP_ERRORS`, `PERMISSION_ERRORS`, or what the back end says. */
  errors: string[]
}

const View = ({ errors, label }: GenericErrorPageProps & LangProps<'Core', 'GenericErrorPage'>) => {
  const state = useHistoryState<{ errorBody?: string; mayHaveArrived?: boolean } | null>()
  const body = label(
    state?.mayHaveArrived ? 'Ref: May have arrived' : getFailureText('Ref: Generic Error Body'),
  )
  return (
    <NoticePage
      id="generic-error"
      img={<FailureIllustration />}
      title={label('Ref: Generic Error Title', capitalize)}
      content={getErrors(errors, label)?.join(' ') ?? state?.errorBody ?? body}
      actions={[{ label: label('Go to home'), action: () => appHistory.push(pagePaths.Home) }]}
    />
  )
}

/**
 * Says why something can't be shown. It stands in the place of a page, which gives it codes, or at
 * `pagePaths.GenericErrorPage`, where it shows the text `errorBody` that was handed over with it, or
 * what `mayHaveArrived` of a call means.
 */
export const GenericErrorPage = withLang(['GenericErrorPage'])(View)
export default GenericErrorPage
