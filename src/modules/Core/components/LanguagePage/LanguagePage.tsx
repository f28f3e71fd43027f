import { useState } from 'react'
import { Card } from '@/components/atoms/Card/Card'
import { LoginIllustration } from '@/components/atoms/Illustrations/LoginIllustration'
import { Select } from '@/components/atoms/Select/Select'
import { TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { BottomBarPosition, BottomBarType } from '@/components/organisms/ActionsBar/types'
import { Layout } from '@/components/templates/Layout/Layout'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import type { LangProps } from '@/helpers/languages/types'
import { languages } from '../../config/languages'
import { withLang } from '../../context/withLang'

interface LanguagePageProps {
  currentLanguage: string
  applyLanguage: (code: string) => Promise<void>
}

const options = languages.map(({ code, name }) => ({ value: code, label: name }))

const View = ({
  currentLanguage,
  applyLanguage,
  label,
}: LanguagePageProps & LangProps<'Core', 'LanguagePage'>) => {
  const [code, setCode] = useState(currentLanguage)
  const [isApplying, setIsApplying] = useState(false)

  return (
    <TitledPage title={label('Ref: Page title')}>
      <Layout
        sideImage={<LoginIllustration />}
        bottomBar={{
          type: BottomBarType.ACTIONS_BAR,
          position: BottomBarPosition.STATIC,
          actions: [
            {
              label: label('apply', { textTransform: 'capitalize' }),
              loading: isApplying,
              action: () => {
                setIsApplying(true)
                applyLanguage(code)
              },
            },
          ],
        }}
      >
        <Card
          overTitle={{
            tag: TitleTag.H2,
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
      </Layout>
    </TitledPage>
  )
}

export const LanguagePage = withLang(['LanguagePage'])(View)
