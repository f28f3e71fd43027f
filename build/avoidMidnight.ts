/**
 * With a day end its carts, and the times at which food can be had. Tests that might see midnight live
 * where it is noon.
 */
export const avoidMidnight = () => {
  const now = new Date()
  if (now.getHours() < 23) return
  const hoursWest = now.getUTCHours() - 12
  process.env.TZ = `Etc/GMT${hoursWest < 0 ? '' : '+'}${hoursWest}`
}
