/*
 * Collects the illustrations as named states, each a function that draws its picture afresh when
 * called. No state passes props, so each picture keeps its default size and stays hidden from
 * screen readers, as it has no `aria-label`.
 */
import { CoffeeIllustration } from './CoffeeIllustration'
import { DeletionRequestedIllustration } from './DeletionRequestedIllustration'
import { EatInIllustration } from './EatInIllustration'
import { EmptyIllustration } from './EmptyIllustration'
import { FailureIllustration } from './FailureIllustration'
import { FoodLogIllustration } from './FoodLogIllustration'
import { LoginIllustration } from './LoginIllustration'
import { MessageIllustration } from './MessageIllustration'
import { OfflineIllustration } from './OfflineIllustration'
import { PickupIllustration } from './PickupIllustration'
import { PlaceIllustration } from './PlaceIllustration'
import { ScanAndGoIllustration } from './ScanAndGoIllustration'
import { StampsIllustration } from './StampsIllustration'
import { StaysIllustration } from './StaysIllustration'
import { SuccessIllustration } from './SuccessIllustration'
import { TableIllustration } from './TableIllustration'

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
    // The ball is painted before the bag, so the bag covers its lower part: the ball reaches down
    // to y 64, and the flap starts at y 58.
    Pickup: () => <PickupIllustration />,
    'Eat-in': () => <EatInIllustration />,
    'Scan and go': () => <ScanAndGoIllustration />,
    Table: () => <TableIllustration />,
    Stamps: () => <StampsIllustration />,
    Coffee: () => <CoffeeIllustration />,
    'Food log': () => <FoodLogIllustration />,
    Stays: () => <StaysIllustration />,
    // Draws its own svg of 480 by 360 and covers its box: in one of 480 by 180 the scale stays 1,
    // and the upper 180 units are cut off.
    Login: () => <LoginIllustration />,
  },
}
