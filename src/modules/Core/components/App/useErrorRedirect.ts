import { useEffect } from 'react'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config/pagePaths'

/** After a failed start every way leads to the error page. */
export const useErrorRedirect = (errors: string[]) => {
  const hasFailed = errors.length > 0
  useEffect(() => {
    if (!hasFailed) return
    return appHistory.listen(({ pathname }) => {
      if (pathname !== pagePaths.GenericErrorPage) appHistory.push(pagePaths.GenericErrorPage)
    })
  }, [hasFailed])
}
