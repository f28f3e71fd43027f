/**
 * Two sample contracts, which the sample sites refer to by id.
 */
export const europe = { id: 'halden-europe', code: 'HV-EU', name: 'Halden Voss Europe' }

export const resources = {
  id: 'halden-resources',
  code: 'HV-RS',
  name: 'Halden Voss Resources',
}

export const contracts = [europe, resources]
