import { createContext } from 'react'
import type { StepperStep } from '@/components/molecules/Stepper/Stepper'

/** What a flow tells the steppers on its pages. */
export const TunnelStepsContext = createContext<StepperStep[]>([])
