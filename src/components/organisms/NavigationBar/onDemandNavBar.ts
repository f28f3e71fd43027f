import { onDemand } from '@/helpers/modules/onDemand'

/** Comes with the sign-in: the login form needs neither the bar nor the icons of all services. */
export const onDemandNavBar = onDemand(async () => ({ default: (await import('./NavBar')).NavBar }))
