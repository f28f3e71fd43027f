/*
 * Sample states of the title bar, each in a `SampleStore` of its own, because the bar reads the
 * site, the session and the notifications from the store. The hundred notifications are one more
 * than the bar shows as a number.
 */
import { SampleStore } from '@/components/gallery/SampleStore'
import { CaptionType } from './CaptionType'
import { TitleBar } from './TitleBar'

/**
 * Without this type the bar would ignore the title and show the site.
 */
const titled = { captionType: CaptionType.DISPLAY_PAGE_TITLE }

export const gallery = {
  title: 'Title bar',
  states: {
    'Current site': () => (
      <SampleStore>
        <TitleBar />
      </SampleStore>
    ),
    'Long site name, many notifications': () => (
      <SampleStore site="Nordhafen University Hospital, Building for Research" notifications={100}>
        <TitleBar />
      </SampleStore>
    ),
    'Page title': () => (
      <SampleStore notifications={0}>
        <TitleBar caption={{ ...titled, title: 'Opening hours and contacts' }} />
      </SampleStore>
    ),
    'Without a way back': () => (
      <SampleStore>
        <TitleBar caption={{ ...titled, title: 'Welcome', hideBackButton: true }} hideAccountLink />
      </SampleStore>
    ),
  },
}
