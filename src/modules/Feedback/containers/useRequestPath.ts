import { useSelector } from 'react-redux'
import { moduleManager } from '@/helpers/modules/moduleManager'
import { SERVICE } from '@/helpers/modules/service'
import { checkIfServiceAvailable } from '@/modules/Core/api/checkIfServiceAvailable'

/** Where something can be asked for at the user's site. The module alone would also answer for others. */
export const useRequestPath = () => {
  const hasRequests = useSelector(() => checkIfServiceAvailable(SERVICE.SERVICE_REQUEST))
  return hasRequests
    ? moduleManager.getApi(SERVICE.SERVICE_REQUEST, 'getRequestCreationPath')()
    : undefined
}
