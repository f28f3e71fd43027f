import { type ReactNode, useState } from 'react'
import { Redirect, useLocation } from 'wouter'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { getBrandConfig } from '@/helpers/brand/getBrandConfig'
import { device } from '@/helpers/device/device'
import { SERVICE } from '@/helpers/modules/service'
import { serviceTypes } from '@/helpers/modules/serviceTypes'
import { appHistory } from '@/helpers/navigation/appHistory'
import { nextStep, type SignInState } from './nextStep'
import { useReturnUrl } from './useReturnUrl'

interface PrivateRouteProps {
  user: SignInState
  /** The user is not fully known yet. */
  isLoading: boolean
  children: ReactNode
}

const personal = [serviceTypes[SERVICE.STAMP].path, serviceTypes[SERVICE.FOOD_ORDERS].path]

/** The pages that a guest has to register for. */
const getGuestRestrictedRoutes = () =>
  getBrandConfig<string[]>({ default: [], orlan: personal, zarn: personal })

/** Shows a page to those who have done all that comes before it, and leads the others there. */
export const PrivateRoute = ({ user, isLoading, children }: PrivateRouteProps) => {
  const [path] = useLocation()
  const [openPath, setOpenPath] = useState<string>()
  const step = nextStep(user, {
    path,
    isOpen: path === openPath,
    isNative: device.isNative,
    guestRestrictedRoutes: getGuestRestrictedRoutes(),
  })
  if (!isLoading && !step && path !== openPath) setOpenPath(path)
  const isReturning = useReturnUrl(isLoading, step)

  if (isLoading || isReturning) return <LoadingPage />
  if (step) return <Redirect to={step} replace state={{ from: appHistory.location }} />
  return children
}
