import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { loadTexts } from '@/helpers/languages/texts'
import { switchTexts } from '@/helpers/languages/useTexts'
import type { AppDispatch } from '@/helpers/store/types'
import { applyLanguage } from '../actions/applyLanguage'

const channel = new BroadcastChannel('language')

/** To be called when somebody has chosen one. */
export const tellLanguage = (code: string) => channel.postMessage(code)

/**
 * All windows speak the language that was chosen last. Otherwise the next sign-in in this one would
 * tell the back end the old one again.
 */
export const useLanguageElsewhere = () => {
  const dispatch = useDispatch<AppDispatch>()
  useEffect(() => {
    channel.onmessage = async ({ data: code }: MessageEvent<string>) => {
      dispatch(applyLanguage(code))
      await loadTexts(code)
      switchTexts()
    }
    return () => {
      channel.onmessage = null
    }
  }, [dispatch])
}
