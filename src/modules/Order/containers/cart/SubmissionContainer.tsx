import { LoadablePage } from '@/components/templates/Loadable/LoadablePage'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import { useSubmission } from './useSubmission'

const Container = ({ label }: LangProps<'Order', 'Cart'>) => {
  const { hasFailed, onRetry } = useSubmission()
  return (
    <LoadablePage
      title={label('Ref: Page title')}
      data={undefined}
      hasFailed={hasFailed}
      onRetry={onRetry}
    >
      {() => null}
    </LoadablePage>
  )
}

/** Stands in the place of the cart until it is known whether that is ordered. */
export const SubmissionContainer = withLang(['Cart'])(Container)
