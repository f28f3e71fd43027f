/**
 * Supplies sample templates, contacts and request types as constants, built once when the module
 * loads.
 */
export const templates = [
  {
    id: 'too-warm',
    name: 'It is too warm or too cold',
    title: 'Please change the temperature',
    description: 'Since when:\nWhere it is worst:',
  },
]

/**
 * Id and address come from the first name alone, so no two contacts may share one: `Tom` gives
 * `contact-tom`.
 */
const person = (firstname: string, lastname: string) => ({
  contactid: `contact-${firstname.toLowerCase()}`,
  firstname,
  lastname,
  emailaddress1: `${firstname.toLowerCase()}@rivage.example`,
})

export const contacts = [
  person('Amelie', 'Fournier'),
  person('Tom', 'Okafor'),
  person('Ines', 'Duarte'),
  person('Noah', 'Lindgren'),
  person('Lukas', 'Brandt'),
  person('Salma', 'Haddad'),
  person('Jonas', 'Weber'),
  person('Chloé', 'Marchand'),
]

const typeNames = [
  'Cleaning',
  'Heating and cooling',
  'Electricity and light',
  'Furniture',
  'Grounds',
]

/**
 * Ids count from 1 in the order of the names, so `Cleaning` is `type-1`; a name put in front moves
 * the others.
 */
export const requestTypes = typeNames.map((name, index) => ({
  id: `type-${index + 1}`,
  name,
}))
