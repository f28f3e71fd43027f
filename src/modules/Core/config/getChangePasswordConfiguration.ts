import { getBrandConfig } from '@/helpers/brand/getBrandConfig'

/** Whether the form asks for the current password. */
export const getChangePasswordConfiguration = () =>
  getBrandConfig({ default: { currentPassword: true }, rudozuzer: { currentPassword: false } })
