/** Where a dish is offered, and when. Its own id comes first, and may have any marks in it. */
export const parseMenuItemId = (id: string) => {
  const [facilityId = '', strDate = ''] = id.split('|').slice(-3)
  return { facilityId, strDate }
}
