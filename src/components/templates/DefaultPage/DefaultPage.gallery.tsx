/*
 * Shows the page frame with a title bar, a notification below it and an actions bar. That last bar
 * appears because `actions` has an entry; for an empty list `DefaultPage` renders none.
 */
import { SampleStore } from '@/components/gallery/SampleStore'
import { Notification } from '@/components/molecules/Notification/Notification'
import { CaptionType } from '@/components/organisms/TitleBar/CaptionType'
import { DefaultPage } from './DefaultPage'

export const gallery = {
  title: 'Default page',
  states: {
    'With a bar that stays in view': () => (
      <SampleStore>
        <DefaultPage
          titleBar={{ captionType: CaptionType.DISPLAY_PAGE_TITLE, title: 'Canteen' }}
          topBar={<Notification title="You are at table 12" />}
          bottomBar={{ type: 'actionsBar', actions: [{ label: 'See the menu' }] }}
        >
          <p>The canteen on the ground floor opens at half past six.</p>
        </DefaultPage>
      </SampleStore>
    ),
  },
}
