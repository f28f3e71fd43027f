/*
 * Shows the loading page as its only state, with `FrameContext` set to false around it.
 */
import { SampleStore } from '@/components/gallery/SampleStore'
import { FrameContext } from '../DefaultPage/FrameContext'
import { LoadingPage } from './LoadingPage'

export const gallery = {
  title: 'Loading page',
  states: {
    'Until a module is there': () => (
      <SampleStore>
        <FrameContext value={false}>
          <LoadingPage />
        </FrameContext>
      </SampleStore>
    ),
  },
}
