/*
 * Shows the tutorials and, once they are read, records that and moves on.
 */
import { useDispatch } from 'react-redux'
import { isAppPath } from '@/helpers/links/isAppPath'
import { appHistory } from '@/helpers/navigation/appHistory'
import { useQueryParams } from '@/helpers/navigation/useQueryParams'
import type { AppDispatch } from '@/helpers/store/types'
import { viewTutorials } from '../actions/viewTutorials'
import { Tutorials } from '../components/Tutorials/Tutorials'
import { pagePaths } from '../config'

export const TutorialsContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const { redirectTo } = useQueryParams()
  const goOn = () => {
    dispatch(viewTutorials())
    // Only a redirectTo that isAppPath accepts is followed, else the module's main page; replacing
    // leaves no history entry of the tutorials to go back to.
    appHistory.replace(isAppPath(redirectTo) ? redirectTo : pagePaths.Module)
  }
  return <Tutorials onRead={goOn} />
}
