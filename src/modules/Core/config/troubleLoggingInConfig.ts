import { getBrandConfig } from '@/helpers/brand/getBrandConfig'

const required = { required: true, defaultValue: '' }
const optional = { required: false, defaultValue: '' }

type Field =
  | 'geography'
  | 'email'
  | 'phone'
  | 'company'
  | 'city'
  | 'comment'
  | 'fullName'
  | 'whatVillage'
  | 'employer'

interface TroubleLoggingInConfig {
  /** As feedback, else as a mail to the support. */
  submitAsFeedback: boolean
  formFields: Partial<Record<Field, typeof required>>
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
