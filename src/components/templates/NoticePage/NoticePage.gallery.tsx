/*
 * Shows the notice page after a success and after a failure, each with its own picture, texts and
 * next steps.
 */
import { FailureIllustration } from '@/components/atoms/Illustrations/FailureIllustration'
import { SuccessIllustration } from '@/components/atoms/Illustrations/SuccessIllustration'
import { SampleStore } from '@/components/gallery/SampleStore'
import { NoticePage } from './NoticePage'

export const gallery = {
  title: 'Notice page',
  states: {
    // Without a `pageTitle` the title is the main heading of the page. Two actions go into the
    // bar.
    Success: () => (
      <SampleStore>
        <NoticePage
          img={<SuccessIllustration />}
          title="Thank you"
          content="Your request is on its way to the workshop."
          note="We tell you here and by mail when somebody has taken it."
          actions={[{ label: 'See my requests' }, { label: 'Go to home' }]}
        />
      </SampleStore>
    ),
    // Has no note and a single action, and turns the navigation bar off.
    Failure: () => (
      <SampleStore>
        <NoticePage
          img={<FailureIllustration />}
          title="That did not work"
          content="We could not change your password. The link in the mail holds for one hour."
          actions={[{ label: 'Ask for a new link' }]}
          withNavBar={false}
        />
      </SampleStore>
    ),
  },
}
