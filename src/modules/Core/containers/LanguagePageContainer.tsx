import { useDispatch, useSelector } from 'react-redux'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
import { loadTexts } from '@/helpers/languages/texts'
import { switchTexts } from '@/helpers/languages/useTexts'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { applyLanguage } from '../actions/applyLanguage'
import { saveLanguage } from '../actions/saveLanguage'
import { LanguagePage } from '../components/LanguagePage/LanguagePage'
import { pagePaths } from '../config/pagePaths'
import { tellLanguage } from './useLanguageElsewhere'

export const LanguagePageContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const languageCode = useSelector(({ Shared }: RootState) => Shared.language.currentLanguageCode)

  const apply = async (code: string) => {
    // The next page speaks it from the start.
    if (!(await loadTexts(code))) return tellFailure()
    dispatch(applyLanguage(code))
    tellLanguage(code)
    appHistory.push(pagePaths.Account)
    // The frame around all pages stays.
    switchTexts()
    // The app speaks it in any case. A back end that did not take it hears of it at the next sign-in.
    dispatch(saveLanguage({ preferredLanguageCode: code }))
  }

  return <LanguagePage currentLanguage={languageCode} applyLanguage={apply} />
}
