/*
 * Tells by brand whether the feedback button is shown: it is by default, but not for rudozuzer.
 */
import { getBrandConfig } from '@/helpers/brand/getBrandConfig'

export const contactsConfig = () =>
  getBrandConfig({
    default: { shouldDisplayFeedbackButton: true },
    rudozuzer: { shouldDisplayFeedbackButton: false },
  })
