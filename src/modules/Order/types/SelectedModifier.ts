/** What is chosen of one group of options on the page of a dish. */
export interface SelectedModifier {
  modifierId: number
  /** In the order in which they were chosen: the first one may have free units. */
  itemIds: string[]
  itemQuantities: Record<string, number>
  /** Names the group and what is chosen of it. */
  displayText?: string
}
