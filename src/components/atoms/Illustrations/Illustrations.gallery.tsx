import { DeletionRequestedIllustration } from './DeletionRequestedIllustration'
import { EmptyIllustration } from './EmptyIllustration'
import { FailureIllustration } from './FailureIllustration'
import { LoginIllustration } from './LoginIllustration'
import { MessageIllustration } from './MessageIllustration'
import { OfflineIllustration } from './OfflineIllustration'
import { PlaceIllustration } from './PlaceIllustration'
import { SuccessIllustration } from './SuccessIllustration'

export const gallery = {
  title: 'Illustrations',
  states: {
    Empty: () => <EmptyIllustration />,
    Success: () => <SuccessIllustration />,
    Failure: () => <FailureIllustration />,
    Offline: () => <OfflineIllustration />,
    Place: () => <PlaceIllustration />,
    Message: () => <MessageIllustration />,
    'Deletion requested': () => <DeletionRequestedIllustration />,
    Login: () => <LoginIllustration />,
  },
}
