import { standInSettings } from '../build/standInSettings.ts'

/** The settings of an app that talks to this back end. */
export const appSettings = standInSettings('', '')

const { SUBSCRIPTION_KEY, DSP_SUBSCRIPTION_KEY, ZARN_SUBSCRIPTION_KEY } = appSettings

/** Each API: its path, the key in its calls' header, and the keys with which their query starts. */
export const apis = {
  main: { base: '/api/mobile', key: SUBSCRIPTION_KEY, queryKeys: [SUBSCRIPTION_KEY] },
  accounts: {
    base: '/accounts',
    key: DSP_SUBSCRIPTION_KEY,
    queryKeys: [SUBSCRIPTION_KEY, DSP_SUBSCRIPTION_KEY],
  },
  food: { base: '/food', key: ZARN_SUBSCRIPTION_KEY, queryKeys: [SUBSCRIPTION_KEY] },
  /** A service of others: nothing of ours may reach it. */
  foodLog: { base: '/food-log', key: undefined, queryKeys: [] },
}
