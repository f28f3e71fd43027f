/** What a row of a list is chosen with. */
export const ListControlType = {
  CHECKBOX: 'checkbox',
  RADIO: 'radio',
  QUANTITY: 'quantity',
} as const
export type ListControlType = (typeof ListControlType)[keyof typeof ListControlType]
