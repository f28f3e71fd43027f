import { getBrandConfig } from '@/helpers/brand/getBrandConfig'

const required = { required: true, defaultValue: '' }
const optional = { required: false, defaultValue: '' }

/** In the order in which the form has them; each brand asks for some. */
export const troubleFields = [
  'geography',
  'fullName',
  'email',
  'phone',
  'company',
  'city',
  'whatVillage',
  'employer',
  'comment',
] as const
export type TroubleField = (typeof troubleFields)[number]

interface TroubleLoggingInConfig {
  /** As feedback, else as a mail to the support. */
  submitAsFeedback: boolean
  formFields: Partial<Record<TroubleField, typeof required>>
}

export const troubleLoggingInConfig = () =>
  getBrandConfig<TroubleLoggingInConfig>({
    default: {
      submitAsFeedback: true,
      formFields: {
        geography: required,
        email: required,
        phone: required,
        company: required,
        city: optional,
        comment: required,
      },
    },
    rudozuzer: {
      submitAsFeedback: false,
      formFields: {
        fullName: required,
        email: required,
        whatVillage: optional,
        employer: optional,
      },
    },
  })
