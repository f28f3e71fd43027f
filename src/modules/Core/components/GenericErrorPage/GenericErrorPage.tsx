/*
 * Shows a notice with a way home. The text comes from the first source that has one: the error
 * codes passed in, then the text in the history state, then a general sentence. Several messages
 * for codes are joined into one paragraph.
 */
import { useHistoryState } from 'wouter/use-browser-location'
import { FailureIllustration } from '@/components/atoms/Illustrations/FailureIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { getErrors } from '@/helpers/errors/getErrors'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config/pagePaths'
import { withLang } from '../../context/withLang'

interface GenericErrorPageProps {
  /** Codes; without any, the page that led here may have handed over a text. */
  errors: string[]
}

const View = ({ errors, label }: GenericErrorPageProps & LangProps<'Core', 'GenericErrorPage'>) => {
  // Set by a redirect such as that of ServiceNotFound, which passes its message as errorBody. It
  // is null when the page was opened without any state, hence the optional access.
  const state = useHistoryState<{ errorBody?: string } | null>()
  return (
    <NoticePage
      id="generic-error"
      img={<FailureIllustration />}
      title={label('Ref: Generic Error Title', { textTransform: 'capitalize' })}
      content={
        getErrors(errors, label)?.join(' ') ?? state?.errorBody ?? label('Ref: Generic Error Body')
      }
      actions={[{ label: label('Go to home'), action: () => appHistory.push(pagePaths.Home) }]}
    />
  )
}

/** Says why something can't be shown. */
export const GenericErrorPage = withLang(['GenericErrorPage'])(View)
export default GenericErrorPage
