/*
 * Tells that fetching failed, and offers ways out: another try, and below it either logging out or
 * going home. The message is an alert, so screen readers announce it when it appears. `label`
 * comes from `withModuleLang`, which wraps the view.
 */
import clsx from 'clsx'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { FailureIllustration } from '@/components/atoms/Illustrations/FailureIllustration'
import { OfflineIllustration } from '@/components/atoms/Illustrations/OfflineIllustration'
import { Title, TitleTag } from '@/components/atoms/Title/Title'
import { getFailureText } from '@/helpers/errors/getFailureText'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { appHistory } from '@/helpers/navigation/appHistory'
import { homePath } from '@/helpers/navigation/homePath'
import { Framed } from '../DefaultPage/Framed'
import type { Fetched } from './Loadable'
import styles from './LoadingFailed.module.css'

/**
 * `hasMainAction` makes the retry button secondary, so that the page keeps a single primary one.
 */
interface LoadingFailedProps extends Pick<Fetched<unknown>, 'onRetry' | 'onLogout'> {
  hasMainAction?: boolean
}

const View = ({ onRetry, onLogout, hasMainAction, label }: LoadingFailedProps & LangProps) => {
  // There is no button to the home page when one is there already. With `onLogout` there is none
  // either, as logging out takes its place; on the home page without `onLogout`, retrying is all
  // that is left.
  const isHome = appHistory.location.pathname === homePath
  // The picture follows `navigator.onLine` at the time of rendering; nothing here listens for the
  // connection to come back.
  return (
    <Framed>
      <div role="alert" className={clsx('loading_failed', styles.failure)}>
        {navigator.onLine ? <FailureIllustration /> : <OfflineIllustration />}
        <Title tag={TitleTag.H2}>{label(getFailureText())}</Title>
        <Button
          look={hasMainAction ? ButtonLook.SECONDARY : ButtonLook.PRIMARY}
          onClick={onRetry}
          fullWidth
        >
          {label('retry', capitalize)}
        </Button>
        {onLogout && (
          <Button look={ButtonLook.TERTIARY} onClick={onLogout}>
            {label('Log out')}
          </Button>
        )}
        {!onLogout && !isHome && (
          <Button look={ButtonLook.TERTIARY} onClick={() => appHistory.push(homePath)}>
            {label('Go to home')}
          </Button>
        )}
      </div>
    </Framed>
  )
}

export const LoadingFailed = withModuleLang()(View)
