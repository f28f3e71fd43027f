import { standInSettings } from '../build/standInSettings.ts'

/** What an app is built with that talks to this back end. */
export const appSettings = standInSettings('', '')

const { SUBSCRIPTION_KEY, DSP_SUBSCRIPTION_KEY, ZARN_SUBSCRIPTION_KEY } = appSettings

/** Where each API lies, the key that its header carries, and those in front of its query. */
export const apis = {
  main: { base: '/api/mobile', key: SUBSCRIPTION_KEY, queryKeys: [SUBSCRIPTION_KEY] },
  accounts: {
    base: '/accounts',
    key: DSP_SUBSCRIPTION_KEY,
    queryKeys: [SUBSCRIPTION_KEY, DSP_SUBSCRIPTION_KEY],
  },
  food: { base: '/food', key: ZARN_SUBSCRIPTION_KEY, queryKeys: [SUBSCRIPTION_KEY] },
}
