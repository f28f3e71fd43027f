/*
 * Shows the error with its id and two ways out: starting anew or going back to the login. It has
 * to work when much else doesn't, so it takes its labels from the texts that happen to be loaded
 * and falls back to English. What the buttons do is left to the boundary that renders it.
 */
import clsx from 'clsx'
import { useState } from 'react'
import { ButtonLook } from '@/components/atoms/Button/Button'
import { Card } from '@/components/atoms/Card/Card'
import { ErrorIcon } from '@/components/atoms/Icons/ErrorIcon'
import { BottomBarType } from '@/components/organisms/ActionsBar/types'
import { Layout } from '@/components/templates/Layout/Layout'
import { LayoutBehaviorType } from '@/components/templates/Layout/LayoutBehaviorType'
import { MainWidth } from '@/components/templates/Layout/MainWidth'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import { createLabel } from '@/helpers/languages/createLabel'
import { getLanguageCode } from '@/helpers/languages/getLanguageCode'
import { getTexts } from '@/helpers/languages/texts'
import type { Label, TextKey } from '@/helpers/languages/types'
import styles from './ErrorReport.module.css'

/** Its keys are its English texts, in case there are no others. */
const getErrorLabel = (): Label<TextKey<'Core', 'ErrorBoundary'>> =>
  createLabel(getTexts(getLanguageCode()) ?? { shared: {}, modules: {} }, 'Core', ['ErrorBoundary'])

interface ErrorReportProps {
  /**
   * The error as a string, with its name in front, such as "TypeError: no menu". It is shown
   * untranslated.
   */
  message: string
  /**
   * The same id goes to telemetry with the exception, so a user who quotes it leads to the right
   * entry.
   */
  errorId: string
  /**
   * Called without a further question to the user; the boundary hides the report before it acts.
   */
  startAnew: () => void
  leave: () => void
}

/** Waits for no texts: whatever broke may have been their loading. */
export const ErrorReport = ({ message, errorId, startAnew, leave }: ErrorReportProps) => {
  // Passed as a function, so it runs on the first render alone. The label keeps the language and
  // texts of that moment: with German texts loaded "Try again" reads "Erneut versuchen", without
  // any it stays as it is, even if texts arrive later.
  const [label] = useState(getErrorLabel)
  return (
    <TitledPage withNavBar={false} stylingOptions={{ pageBackground: 'background_primary' }}>
      <Layout
        mainWidth={MainWidth.WIDE}
        layoutBehaviorType={LayoutBehaviorType.SuccessPage}
        bottomBar={{
          type: BottomBarType.ACTIONS_BAR,
          actions: [
            { label: label('Try again'), action: startAnew },
            { label: label('Back to login'), action: leave, look: ButtonLook.SECONDARY_ON_PRIMARY },
          ],
        }}
      >
        <Card>
          <div role="alert" className={clsx('error-boundary-container', styles.report)}>
            <ErrorIcon className={clsx('icon_danger', styles.icon)} />
            <h2 className="error-boundary-title headlineXS">{label('An Error has ocurred')}</h2>
            <p className="error-boundary-text bodyMDefault">
              {message}
              <br />
              <br />
              {label('Error ID', { end: 'colon' })}
              {errorId}
            </p>
          </div>
        </Card>
      </Layout>
    </TitledPage>
  )
}
