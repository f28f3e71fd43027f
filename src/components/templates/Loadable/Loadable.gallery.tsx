/*
 * Shows a titled page whose content is still being fetched or could not be.
 */
import { SampleStore } from '@/components/gallery/SampleStore'
import { TitledPage } from '../TitledPage/TitledPage'
import { Loadable } from './Loadable'

/**
 * Without data the child function is not called, so it may return nothing.
 */
const show = (hasFailed: boolean) => () => (
  <SampleStore>
    <TitledPage title="Questions and answers">
      <Loadable data={undefined} hasFailed={hasFailed} onRetry={() => {}}>
        {() => null}
      </Loadable>
    </TitledPage>
  </SampleStore>
)

export const gallery = {
  title: 'What has to be fetched',
  states: { Loading: show(false), Failed: show(true) },
}
