/*
 * Gathers what the account page shows from the store and adds the actions for changing the mobile
 * number and logging out. The terms of sales link depends on what the user has acknowledged, the
 * imprint on the list of legal documents. The password option depends on whether the identity
 * belongs to single sign-on.
 */
import { useDispatch, useSelector } from 'react-redux'
import { getFailureText } from '@/helpers/errors/getFailureText'
import { useFetch } from '@/helpers/fetch/useFetch'
import { legalDocTypeNamesToCodeMap } from '@/helpers/legal/legalDocType'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { getIdentityContext } from '../actions/getIdentityContext'
import { saveDetails } from '../api/saveDetails'
import { AccountPage } from '../components/AccountPage/AccountPage'
import { getAccountPageConfig } from '../config/getAccountPageConfig'
import { languages } from '../config/languages'
import { tellUnsaved } from '../context/tellUnsaved'
import { isSSOUser } from '../helpers/singleSignOn/isSSOUser'
import { useLogout } from './useLogout'

/** Changes the user's mobile number; the page gets to know why that has failed, if it is still open. */
const useMobileChange = () => {
  const dispatch = useDispatch<AppDispatch>()
  return async (mobile: string) => {
    // Remembered before the request, to tell afterwards whether the user is still on the same
    // page.
    const { pathname } = appHistory.location
    const result = await dispatch(saveDetails({ mobile }))
    // Returning nothing means that the page has no failure to show.
    if (!result || result.ok) return
    // Whoever has moved on gets the failure through `tellUnsaved`, as the page that would show the
    // returned text is gone. With `mayHaveArrived` the text speaks of a missing answer, since the
    // number may have been saved after all.
    if (appHistory.location.pathname !== pathname) tellUnsaved(result)
    else return result.mayHaveArrived ? 'Ref: No answer' : getFailureText('Ref: Error message')
  }
}

export const AccountPageContainer = () => {
  const { user, identity, context, legalDocs } = useSelector(({ Core }: RootState) => Core)
  const languageCode = useSelector(({ Shared }: RootState) => Shared.language.currentLanguageCode)
  // The defaults keep the page working before the user's data are there: without acknowledgements
  // `some` gives false, and the link to the terms of sales is left out.
  const { email = '', acknowledgements = [] } = user
  useFetch(getIdentityContext, { username: email }, email !== '')

  const { terms_of_sales, imprint } = legalDocTypeNamesToCodeMap
  return (
    <AccountPage
      {...getAccountPageConfig({
        shouldDisplayTermsOfSalesLink: acknowledgements.some(
          ({ type }) => type.value === terms_of_sales,
        ),
      })}
      user={user}
      siteName={context.site?.name}
      languageName={languages.find(({ code }) => code === languageCode)?.name}
      hasPassword={!isSSOUser(identity ?? null)}
      hasImprint={Boolean(legalDocs.list?.some(({ type }) => type.value === imprint))}
      updateMobile={useMobileChange()}
      {...useLogout()}
    />
  )
}
