/*
 * Feeds the app's outermost component from the store: site, user, services and language. It also
 * runs the hooks that have to work on whichever page is open, for the language, the legal
 * documents and the site.
 */
import { useCallback } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import type { PushRegistration } from '@/helpers/device/initNotifications'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { registerPushNotification } from '../actions/registerPushNotification'
import { App } from '../components/App/App'
import { useLanguageElsewhere } from './useLanguageElsewhere'
import { useLegalDocsCheck } from './useLegalDocsCheck'
import { useSiteElsewhere } from './useSiteElsewhere'

export const AppContainer = ({ errors }: { errors: string[] }) => {
  const dispatch = useDispatch<AppDispatch>()
  const site = useSelector(({ Core }: RootState) => Core.context.site)
  const { contactId, contract } = useSelector(({ Core }: RootState) => Core.user)
  const services = useSelector(({ Core }: RootState) => Core.services.list)
  const language = useSelector(({ Shared }: RootState) => Shared.language.currentLanguageCode)
  // Stays the same function from render to render, as `dispatch` does not change; an effect that
  // depends on it is not run again without need.
  const register = useCallback(
    (registration: PushRegistration) => dispatch(registerPushNotification(registration)),
    [dispatch],
  )
  useLanguageElsewhere()
  // `contactId` is undefined until the user is known, as is the site's id in the next call, so
  // both hooks have to cope with that.
  useLegalDocsCheck(contactId)
  useSiteElsewhere(contactId, site?.id)
  return (
    <App
      errors={errors}
      site={site}
      contactId={contactId}
      contract={contract}
      services={services}
      language={language}
      registerPushNotification={register}
    />
  )
}
