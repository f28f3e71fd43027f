import type { Label, SharedKey } from '@/helpers/languages/types'
import { getOwn } from '@/helpers/records/getOwn'

const keys: Record<string, SharedKey> = {
  terms_of_use: 'TermsOfUse',
  privacy_policy: 'PrivacyPolicy',
  terms_of_sales: 'TermsOfSale',
  imprint: 'Imprint',
}

/** What a type of legal document is called; nothing for a name that is no type. */
export const getLegalDocLabel = (name: string, label: Label) => {
  const key = getOwn(keys, name)
  return key && label(key)
}
