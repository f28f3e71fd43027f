import clsx from 'clsx'
import { ErrorIcon } from '@/components/atoms/Icons/ErrorIcon'
import { BottomBarType } from '@/components/organisms/ActionsBar/types'
import { Layout } from '@/components/templates/Layout/Layout'
import { MainWidth } from '@/components/templates/Layout/MainWidth'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import styles from './ErrorReport.module.css'

interface ErrorReportProps {
  message: string
  errorId: string
  leave: () => void
}

/** Its texts are fixed: whatever broke may have been the texts. */
export const ErrorReport = ({ message, errorId, leave }: ErrorReportProps) => (
  <TitledPage withNavBar={false} stylingOptions={{ pageBackground: 'background_primary' }}>
    <Layout
      mainWidth={MainWidth.WIDE}
      bottomBar={{
        type: BottomBarType.ACTIONS_BAR,
        actions: [{ label: 'Back to login', action: leave }],
      }}
    >
      <div role="alert" className={clsx('error-boundary-container', styles.report)}>
        <ErrorIcon className={styles.icon} />
        <h2 className="error-boundary-title"> An Error has ocurred </h2>
        <p className="error-boundary-text">
          {message}
          <br />
          <br />
          Error ID: {errorId}
        </p>
      </div>
    </Layout>
  </TitledPage>
)
