import { Route } from 'wouter'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { modulePath, pagePaths } from '../config'
import { QrCodeContainer } from './QrCodeContainer'

const ZaDav = () => (
  <ModuleRoutes modulePath={modulePath}>
    <Route path={pagePaths.Module} component={QrCodeContainer} />
  </ModuleRoutes>
)

export default ZaDav
