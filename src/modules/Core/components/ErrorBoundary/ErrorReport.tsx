import clsx from 'clsx'
import { ButtonLook } from '@/components/atoms/Button/Button'
import { Card } from '@/components/atoms/Card/Card'
import { ErrorIcon } from '@/components/atoms/Icons/ErrorIcon'
import { BottomBarType } from '@/components/organisms/ActionsBar/types'
import { Layout } from '@/components/templates/Layout/Layout'
import { LayoutBehaviorType } from '@/components/templates/Layout/LayoutBehaviorType'
import { MainWidth } from '@/components/templates/Layout/MainWidth'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import styles from './ErrorReport.module.css'

interface ErrorReportProps {
  message: string
  errorId: string
  startAnew: () => void
  leave: () => void
}

/** Its texts are fixed: whatever broke may have been the texts. */
export const ErrorReport = ({ message, errorId, startAnew, leave }: ErrorReportProps) => (
  <TitledPage withNavBar={false} stylingOptions={{ pageBackground: 'background_primary' }}>
    <Layout
      mainWidth={MainWidth.WIDE}
      layoutBehaviorType={LayoutBehaviorType.SuccessPage}
      bottomBar={{
        type: BottomBarType.ACTIONS_BAR,
        actions: [
          { label: 'Try again', action: startAnew },
          { label: 'Back to login', action: leave, look: ButtonLook.SECONDARY_ON_PRIMARY },
        ],
      }}
    >
      <Card>
        <div role="alert" className={clsx('error-boundary-container', styles.report)}>
          <ErrorIcon className={clsx('icon_danger', styles.icon)} />
          <h2 className="error-boundary-title headlineXS"> An Error has ocurred </h2>
          <p className="error-boundary-text bodyMDefault">
            {message}
            <br />
            <br />
            Error ID: {errorId}
          </p>
        </div>
      </Card>
    </Layout>
  </TitledPage>
)
