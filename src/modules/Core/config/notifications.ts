/** For so long after a closing, the back end may still list what was closed. */
export const notificationsSettleTime = 30_000
