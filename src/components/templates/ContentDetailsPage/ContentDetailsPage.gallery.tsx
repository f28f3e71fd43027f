/*
 * Shows a details page with its notification, header, side content, actions and main content all
 * filled. The header with its picture and the secondary actions go to the side column, the card to
 * the main one. `actions` is just a button, because `ContentDetailsPage` puts the `ActionsBar`
 * around it.
 */
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Card } from '@/components/atoms/Card/Card'
import { ShareIcon } from '@/components/atoms/Icons/ShareIcon'
import { StarOutlinedIcon } from '@/components/atoms/Icons/StarOutlinedIcon'
import { LoginIllustration } from '@/components/atoms/Illustrations/LoginIllustration'
import { Title, TitleTag } from '@/components/atoms/Title/Title'
import { SampleStore } from '@/components/gallery/SampleStore'
import { Notification } from '@/components/molecules/Notification/Notification'
import { SecondaryActions } from '@/components/organisms/ActionsBar/SecondaryActions'
import { ContentDetailsPage } from './ContentDetailsPage'

/**
 * The notification is worth a look at both widths: it stands above the header on narrow screens
 * and above the card on wide ones. `isImageLarge` and `hideBackButton` are not set, so the picture
 * has its normal size and the title bar is not told to hide its back button.
 */
export const gallery = {
  title: 'Details page',
  states: {
    'An event': () => (
      <SampleStore>
        <ContentDetailsPage
          title="Event"
          notificationContent={<Notification title="Only three places are left" />}
          header={{
            image: <LoginIllustration />,
            children: (
              <>
                <Title tag={TitleTag.H2}>Summer party</Title>
                Friday, 16:00, in the garden
              </>
            ),
          }}
          sideChildren={
            <SecondaryActions>
              <Button look={ButtonLook.TERTIARY} affix={StarOutlinedIcon}>
                Interested
              </Button>
              <Button look={ButtonLook.TERTIARY} affix={ShareIcon}>
                Share
              </Button>
            </SecondaryActions>
          }
          actions={<Button>Take part</Button>}
        >
          <Card title={{ children: 'What awaits you' }}>
            Music, food from the grill and a bar without alcohol. Bring your family.
          </Card>
        </ContentDetailsPage>
      </SampleStore>
    ),
  },
}
