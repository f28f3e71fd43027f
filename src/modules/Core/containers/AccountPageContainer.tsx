import { useSelector } from 'react-redux'
import { useFetch } from '@/helpers/fetch/useFetch'
import { legalDocTypeNamesToCodeMap } from '@/helpers/legal/legalDocType'
import type { RootState } from '@/helpers/store/types'
import { getIdentityContext } from '../actions/getIdentityContext'
import { AccountPage } from '../components/AccountPage/AccountPage'
import { getAccountPageConfig } from '../config/getAccountPageConfig'
import { languages } from '../config/languages'
import { isSSOUser } from '../helpers/singleSignOn/isSSOUser'
import { useLogout } from './useLogout'
import { useMobileChange } from './useMobileChange'

export const AccountPageContainer = () => {
  const { user, identity, context, legalDocs } = useSelector(({ Core }: RootState) => Core)
  const languageCode = useSelector(({ Shared }: RootState) => Shared.language.currentLanguageCode)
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
