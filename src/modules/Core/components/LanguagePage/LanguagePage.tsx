/*
 * Lets people pick a language and apply it with a button. Picking changes only the local state;
 * the app's language stays as it is until `applyLanguage` is called with the chosen code.
 */
import { useState } from 'react'
import { Card } from '@/components/atoms/Card/Card'
import { Select } from '@/components/atoms/Select/Select'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { languages } from '../../config/languages'
import { withLang } from '../../context/withLang'
import { AccountFrame } from '../AccountFrame/AccountFrame'

interface LanguagePageProps {
  currentLanguage: string
  /**
   * Awaited only to know when it is over; the result is not used.
   */
  applyLanguage: (code: string) => Promise<unknown>
}

/**
 * Built once, when the module loads. The names come straight from the configuration and not
 * through `label`, so they read the same in each language.
 */
const options = languages.map(({ code, name }) => ({ value: code, label: name }))

const View = ({
  currentLanguage,
  applyLanguage,
  label,
}: LanguagePageProps & LangProps<'Core', 'LanguagePage'>) => {
  // Starts with the current language; a later change of the prop does not move the selection.
  const [code, setCode] = useState(currentLanguage)
  const [isApplying, setIsApplying] = useState(false)

  return (
    <AccountFrame
      title={label('Ref: Page title')}
      actions={[
        {
          label: label('apply', capitalize),
          loading: isApplying,
          // The button shows that it is loading until the promise settles. `applyLanguage` has to
          // resolve even on failure, or the button would stay in that state.
          action: async () => {
            setIsApplying(true)
            await applyLanguage(code)
            setIsApplying(false)
          },
        },
      ]}
    >
      <Title tag={TitleTag.H2} size={TitleSize.HEADLINES} className="mb-S">
        {label('Ref: Page title')}
      </Title>
      <Card
        overTitle={{
          tag: TitleTag.H3,
          size: TitleSize.SUBTITLES,
          children: label('Select in which language you would like to read our app'),
        }}
      >
        <Select
          label={label('My language')}
          options={options}
          value={code}
          onChange={({ value }) => setCode(value)}
        />
      </Card>
    </AccountFrame>
  )
}

export const LanguagePage = withLang(['LanguagePage'])(View)
