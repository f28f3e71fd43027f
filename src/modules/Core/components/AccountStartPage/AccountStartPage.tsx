/*
 * Shows a picture, a text and one button, without the navigation bar. Where the button leads is up
 * to the caller's `goToNext`, which is called without arguments, whatever the button passes to its
 * action.
 */
import { PlaceIllustration } from '@/components/atoms/Illustrations/PlaceIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'

interface AccountStartPageProps {
  goToNext: () => void
}

const View = ({
  goToNext,
  label,
}: AccountStartPageProps & LangProps<'Core', 'AccountStartPage'>) => (
  <NoticePage
    img={<PlaceIllustration />}
    title={label('Ref: Header')}
    content={label('Ref: Body')}
    actions={[{ label: label('Ref: LetsGo button'), action: () => goToNext() }]}
    withNavBar={false}
  />
)

/** Tells somebody who belongs to no contract yet what comes next. */
export const AccountStartPage = withLang(['AccountStartPage'])(View)
