import type { Contract } from '../types/UserContext'

export const europe: Contract = { id: 'halden-europe', code: 'HV-EU', name: 'Halden Voss Europe' }

export const resources: Contract = {
  id: 'halden-resources',
  code: 'HV-RS',
  name: 'Halden Voss Resources',
}

export const contracts = [europe, resources]
