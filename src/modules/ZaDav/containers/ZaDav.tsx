/*
 * Shows the pass at the root path of the module, from the user in the Core state; a user without a
 * code gets the "not found" page instead.
 */
import { useSelector } from 'react-redux'
import { Route } from 'wouter'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import type { RootState } from '@/helpers/store/types'
import { GenericErrorPage } from '@/modules/Core/context/GenericErrorPage'
import { QrCode } from '../components/QrCode/QrCode'
import { modulePath, pagePaths } from '../config'

/** Asks the back end for nothing: the code belongs to what the app knows of its user. */
const QrCodeContainer = () => {
  const { qrCode, firstName = '', lastName = '' } = useSelector(({ Core }: RootState) => Core.user)
  if (!qrCode) return <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />
  // The defaults keep "undefined" out of the name, and the trim removes the space that a missing
  // part leaves: with just the last name "Roy", " Roy" becomes "Roy".
  return <QrCode qrCode={qrCode} name={`${firstName} ${lastName}`.trim()} />
}

const ZaDav = () => (
  <ModuleRoutes modulePath={modulePath}>
    <Route path={pagePaths.Module} component={QrCodeContainer} />
  </ModuleRoutes>
)

export default ZaDav
