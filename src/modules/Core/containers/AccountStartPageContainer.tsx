/*
 * Shows the start page of the account set-up to users without a contract. Whoever has one is
 * redirected to the home page, which replaces this entry in the history.
 */
import { useSelector } from 'react-redux'
import { Redirect } from 'wouter'
import type { RootState } from '@/helpers/store/types'
import { AccountStartPage } from '../components/AccountStartPage/AccountStartPage'
import { pagePaths } from '../config/pagePaths'

export const AccountStartPageContainer = ({ goToNext }: { goToNext: () => void }) => {
  const hasContract = useSelector(({ Core }: RootState) => Boolean(Core.user.contract?.id))
  if (hasContract) return <Redirect to={pagePaths.Home} replace />
  return <AccountStartPage goToNext={goToNext} />
}
