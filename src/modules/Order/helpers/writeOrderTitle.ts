/** An order by its number and, where that is known, its restaurant. */
export const writeOrderTitle = (orderId: number, facilityName?: string) =>
  [`#${orderId}`, facilityName].filter(Boolean).join(' - ')
