/*
 * Hands the steps provided by the surrounding `Tunnel` to a `Stepper`; without a `Tunnel` the list
 * is empty.
 */
import { use } from 'react'
import { Stepper } from '@/components/molecules/Stepper/Stepper'
import { TunnelStepsContext } from './TunnelStepsContext'

export const TunnelStepper = ({ horizontalOnly }: { horizontalOnly?: boolean }) => (
  <Stepper steps={use(TunnelStepsContext)} horizontalOnly={horizontalOnly} />
)
