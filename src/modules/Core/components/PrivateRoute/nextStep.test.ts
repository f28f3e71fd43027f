/*
 * Checks which page nextStep puts before the one asked for. Each case starts from a user who has
 * nothing left to do and changes just what it is about, so the expected path follows from that
 * change and the visited path.
 */
import { expect, test } from 'vitest'
import { nextStep, type SignInState, type Visit } from './nextStep'

/**
 * Here false means that a document needs no consent, while undefined, null or an id asks for it.
 */
const ready: SignInState = {
  isLoggedIn: true,
  isGuest: false,
  termsOfUse: false,
  privacyPolicy: false,
  contractId: 'contract',
  shouldSelectSite: false,
}

/**
 * With isOpen set to true, nextStep would skip the consent checks and the cases about documents
 * would prove nothing.
 */
const visit = (path: string): Visit => ({
  path,
  isOpen: false,
  isNative: false,
  guestRestrictedRoutes: ['/stamps'],
})

test.for<[what: string, user: Partial<SignInState>, path: string, step: string | undefined]>([
  ['everything done', {}, '/home', undefined],
  ['signed out', { isLoggedIn: false, contractId: undefined }, '/home', '/access/login'],
  ['guest on a closed page', { isGuest: true }, '/stamps', '/guest/register'],
  ['guest below a closed page', { isGuest: true }, '/stamps/1', undefined],
  ['just signed in', { termsOfUse: undefined, privacyPolicy: undefined }, '/home', '/access/legal'],
  ['terms changed', { termsOfUse: 'd1' }, '/home', undefined],
  ['privacy changed', { privacyPolicy: 'd2' }, '/home', '/legal/privacy_policy/current'],
  ['no privacy policy here', { privacyPolicy: null }, '/home', '/access/legal'],
  ['a document itself', { privacyPolicy: 'd2' }, '/legal/privacy_policy/current', undefined],
  ['no contract', { contractId: undefined, shouldSelectSite: true }, '/sites', '/onboarding'],
  ['account without contract', { contractId: undefined }, '/account/language', undefined],
  [
    'news before all else is chosen',
    { contractId: undefined, shouldSelectSite: true },
    '/notifications',
    undefined,
  ],
  ['no site', { shouldSelectSite: true }, '/home', '/sites'],
  ['choosing a site', { shouldSelectSite: true }, '/sites/s1/details', undefined],
])('%s', ([, user, path, step]) => {
  // The later spread wins even with an explicit undefined, which is how a case takes the contract
  // away.
  expect(nextStep({ ...ready, ...user }, visit(path))).toBe(step)
})

// The same user gets undefined in the table above, where isNative is false.
test('a phone also asks for changed terms', () => {
  const phone = { ...visit('/home'), isNative: true }
  expect(nextStep({ ...ready, termsOfUse: 'd1' }, phone)).toBe('/legal/terms_of_use/current')
})
