/**
 * The codes for a yes and a no to communication, as strings.
 */
export const communicationPreferencesCodes = { allow: '224960000', reject: '224960001' } as const
