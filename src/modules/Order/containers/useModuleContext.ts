import { useLocation } from 'wouter'
import { menuModulePath } from '../config'
import { ModuleContext } from '../types/ModuleContext'

/** Which of the module's two services the page belongs to. */
export const useModuleContext = () => {
  const [path] = useLocation()
  return path.toLowerCase().startsWith(menuModulePath) ? ModuleContext.MENU : ModuleContext.ORDER
}
