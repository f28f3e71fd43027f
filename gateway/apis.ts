import { standInSettings } from '../build/standInSettings.ts'

const { SUBSCRIPTION_KEY, DSP_SUBSCRIPTION_KEY, ZARN_SUBSCRIPTION_KEY } = standInSettings('', '')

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
