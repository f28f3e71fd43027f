/*
 * Shows an introduction with a single button to confirm it. Nothing here remembers that it has
 * been read: the button just calls onRead, and the caller has to note it and move on.
 */
import { PlaceIllustration } from '@/components/atoms/Illustrations/PlaceIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'

interface TutorialsProps {
  onRead: () => void
}

const View = ({ onRead, label }: TutorialsProps & LangProps<'ServiceRequest', 'Tutorials'>) => (
  <NoticePage
    img={<PlaceIllustration />}
    title={label('Ref: Tutorial: title')}
    content={label('Ref: Tutorial: body')}
    actions={[{ label: label('ok', capitalize), action: onRead }]}
  />
)

export const Tutorials = withLang(['Tutorials'])(View)
