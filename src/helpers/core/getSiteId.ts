import { store } from '@/helpers/store/store'

/** The site at which the user is, as far as the app knows. */
export const getSiteId = () => store?.getState().Core.context.site?.id
