/** Lists all services of the site. */
export const servicesMenuPath = '/services'
