import { store } from '@/helpers/store/store'

/** Whether the active site offers a service; the name's case doesn't matter. */
export const checkIfServiceAvailable = (serviceName: string) =>
  store
    .getState()
    .Core.services.list.some(({ name }) => name.toLowerCase() === serviceName.toLowerCase())
