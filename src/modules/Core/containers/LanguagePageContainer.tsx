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
import { tellUnsaved } from '../context/tellUnsaved'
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
    const result = await dispatch(saveLanguage({ preferredLanguageCode: code }))
    if (result && !result.ok) tellUnsaved(result)
  }

  return <LanguagePage currentLanguage={languageCode} applyLanguage={apply} />
}
