import { getBrandConfig } from '@/helpers/brand/getBrandConfig'
import type { DynamicFlowStep } from '../types/DynamicFlow'
import { dynamicFlowSteps } from './dynamicFlowSteps'

interface FeedbackModuleConfig {
  /** Feedback is given by completing a sentence whose choices come from the back end. */
  dynamicFlow: { isActive: boolean; steps: DynamicFlowStep[] }
}

export const getFeedbackModuleConfig = () =>
  getBrandConfig<FeedbackModuleConfig>({
    default: { dynamicFlow: { isActive: false, steps: [] } },
    rudozuzer: { dynamicFlow: { isActive: true, steps: dynamicFlowSteps } },
  })
