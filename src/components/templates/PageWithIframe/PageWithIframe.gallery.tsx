/*
 * Shows the framed page in the gallery, with a picture from the app's own site standing in for a
 * foreign page.
 */
import { SampleStore } from '@/components/gallery/SampleStore'
import { PageWithIframe } from './PageWithIframe'

const picture = new URL('/favicon/Pirex/android-chrome-512x512.png', window.location.href).href

export const gallery = {
  title: 'Page with a frame',
  states: {
    'The page of somebody else': () => (
      <SampleStore>
        <PageWithIframe title="Occupancy" iFrameUrl={picture} />
      </SampleStore>
    ),
  },
}
