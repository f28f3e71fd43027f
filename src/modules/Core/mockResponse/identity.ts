/**
 * Fixed answers to the identity, migration and site code requests, loaded by the mock responses.
 */
export const identityContext = {
  client: 'Halden Voss',
  type: 'SAML',
  provider: null,
  tokenUrlV2: null,
}

export const migrationResult = {
  status: 'PasswordToWeek',
  firstName: 'Marta',
  lastName: 'Kowalska',
}

export const siteCodeMatch = { contract: { id: '', name: '' }, site: { id: '', name: '' } }
