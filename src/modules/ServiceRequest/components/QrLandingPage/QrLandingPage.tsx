/*
 * Greets a user who has arrived by a place's QR code and offers two ways on: a card that leads to
 * creating a service request and a button to the home page. It fetches nothing and keeps no state;
 * names, place and target path come in as props. The page can therefore be shown before the place
 * is known, with the card's description filled in later.
 */
import { ButtonLook } from '@/components/atoms/Button/Button'
import { ChevronRightIcon } from '@/components/atoms/Icons/ChevronRightIcon'
import { PlaceIllustration } from '@/components/atoms/Illustrations/PlaceIllustration'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { BottomBarType } from '@/components/organisms/ActionsBar/types'
import { CardTile } from '@/components/organisms/CardTile/CardTile'
import { DefaultPage } from '@/components/templates/DefaultPage/DefaultPage'
import { Layout } from '@/components/templates/Layout/Layout'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { homePath } from '@/helpers/navigation/homePath'
import { SiteChangeNotice } from '@/modules/Sites/context/SiteChangeNotice'
import { withLang } from '../../context/withLang'

interface QrLandingPageProps {
  /**
   * Both names are optional. React renders nothing for an undefined one, so the greeting still
   * works without them.
   */
  firstName?: string
  lastName?: string
  /** The code has led the user to another site. */
  isSiteChanged: boolean
  /** Of the code's place, as soon as it is known. */
  placeName?: string
  /**
   * Becomes the card's link unchanged, so whatever the next page needs to know about the place has
   * to be in it already.
   */
  createPath: string
}

const View = ({
  firstName,
  lastName,
  isSiteChanged,
  placeName,
  createPath,
  label,
}: QrLandingPageProps & LangProps<'ServiceRequest', 'QrLandingPage'>) => (
  <DefaultPage withNavBar={false} titleBar={{}}>
    <Layout
      bottomBar={{
        type: BottomBarType.ACTIONS_BAR,
        actions: [
          {
            label: label('Go to home'),
            look: ButtonLook.SECONDARY,
            // Pushes a new history entry instead of replacing this one, so going back leads here
            // again.
            action: () => appHistory.push(homePath),
          },
        ],
      }}
    >
      {isSiteChanged && <SiteChangeNotice inheritStyle="mb-L" />}
      <Title tag={TitleTag.H1} size={TitleSize.HEADLINES} className="mb-L">
        {label('Welcome back')} {firstName} {lastName}! 👋
      </Title>
      <CardTile
        imgElement={<PlaceIllustration />}
        title={label('Create a service request', capitalize)}
        description={placeName}
        linkPath={createPath}
        highlightedActions={[{ element: <ChevronRightIcon className="icon_current" /> }]}
      />
    </Layout>
  </DefaultPage>
)

export const QrLandingPage = withLang(['QrLandingPage'])(View)
