import clsx from 'clsx'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { FailureIllustration } from '@/components/atoms/Illustrations/FailureIllustration'
import { OfflineIllustration } from '@/components/atoms/Illustrations/OfflineIllustration'
import { Title, TitleTag } from '@/components/atoms/Title/Title'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { appHistory } from '@/helpers/navigation/appHistory'
import { homePath } from '@/helpers/navigation/homePath'
import { Framed } from '../DefaultPage/Framed'
import styles from './LoadingFailed.module.css'

interface LoadingFailedProps extends LangProps {
  onRetry: () => void
}

export const LoadingFailed = withModuleLang()(({ onRetry, label }: LoadingFailedProps) => (
  <Framed>
    <div role="alert" className={clsx('loading_failed', styles.failure)}>
      {navigator.onLine ? <FailureIllustration /> : <OfflineIllustration />}
      <Title tag={TitleTag.H2}>{label('Something went wrong')}</Title>
      <Button onClick={onRetry} fullWidth>
        {label('retry', { textTransform: 'capitalize' })}
      </Button>
      {appHistory.location.pathname !== homePath && (
        <Button look={ButtonLook.TERTIARY} onClick={() => appHistory.push(homePath)}>
          {label('Go to home')}
        </Button>
      )}
    </div>
  </Framed>
))
