/**
 * Names the types of legal documents and gives each its number.
 */
export const legalDocType = {
  terms_of_use: 'terms_of_use',
  privacy_policy: 'privacy_policy',
  terms_of_sales: 'terms_of_sales',
  imprint: 'imprint',
} as const

/**
 * A new name needs a number below, or the `Record` won't compile.
 */
export type LegalDocType = keyof typeof legalDocType

/** The back end's numbers for the types. */
export const legalDocTypeNamesToCodeMap: Record<LegalDocType, number> = {
  terms_of_use: 224960000,
  privacy_policy: 224960001,
  terms_of_sales: 224960002,
  imprint: 224960003,
}
