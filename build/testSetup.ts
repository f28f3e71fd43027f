import type { Settings } from '../src/helpers/settings/defaultSettings.ts'

// Addresses that no test reaches: each one answers its calls itself.
const settings: Partial<Settings> = {
  API_HOST: 'https://gateway.example',
  SUBSCRIPTION_KEY: 'main-key',
  DSP_API_HOST: 'https://gateway.example/accounts',
  DSP_SUBSCRIPTION_KEY: 'account-key',
  ZARN_API_HOST: 'https://food.example',
  ZARN_SUBSCRIPTION_KEY: 'food-key',
  CLIENT_ID: 'test-client',
  HOST: 'https://app.example',
  // That of the stand-in back end, from the test's own server.
  GOOGLE_MAPS_SCRIPT: '/gateway/maps.js',
}

const element = document.createElement('script')
element.type = 'application/json'
element.id = 'settings'
element.textContent = JSON.stringify(settings)
document.head.append(element)
