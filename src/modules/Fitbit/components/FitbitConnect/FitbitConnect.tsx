/*
 * Shows one of three notices for the state of the link: an error to dismiss, an offer to connect,
 * or the name of the linked owner with a way to end the link. The component keeps no state: mode
 * picks the notice, and each notice has a single button that calls one of the callbacks. The
 * container that renders it supplies both.
 */
import { ButtonLook } from '@/components/atoms/Button/Button'
import { FailureIllustration } from '@/components/atoms/Illustrations/FailureIllustration'
import { FoodLogIllustration } from '@/components/atoms/Illustrations/FoodLogIllustration'
import { SuccessIllustration } from '@/components/atoms/Illustrations/SuccessIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import { FitBitConnectMode } from '../../types/FitBitConnectMode'

interface FitbitConnectProps {
  mode: FitBitConnectMode
  /** The name of the linked account's owner. */
  userFullName: string
  /**
   * Goes to the button of whichever notice is shown.
   */
  isLoading: boolean
  connect: () => void
  fitbitLogout: () => void
  /**
   * Called from the error notice; the mode has to change from outside before another notice
   * appears.
   */
  resetAuthErrors: () => void
}

const View = ({
  mode,
  userFullName,
  isLoading: loading,
  connect,
  fitbitLogout,
  resetAuthErrors,
  label,
}: FitbitConnectProps & LangProps<'Fitbit', 'FitbitConnect'>) => {
  const pageTitle = label('Ref: Page name')
  if (mode === FitBitConnectMode.Error) {
    return (
      <NoticePage
        pageTitle={pageTitle}
        img={<FailureIllustration />}
        title={label('Ref: Error tittle')}
        note={label('Ref: Error note')}
        actions={[{ label: label('Ref: Error button'), action: resetAuthErrors, loading }]}
      />
    )
  }
  if (mode === FitBitConnectMode.Disconnected) {
    return (
      <NoticePage
        pageTitle={pageTitle}
        img={<FoodLogIllustration aria-label={label('Ref: Fitbit logo')} />}
        content={label('Ref: Disconnected content')}
        actions={[{ label: label('Connect'), action: connect, loading }]}
      />
    )
  }
  // Reached only when neither of the modes above applies, so Connected is the fallback. The title
  // is put together from two texts around the name, which lets a language place words on both
  // sides of it.
  const [prefix, suffix] = [
    label('Ref: Connected tittle prefix'),
    label('Ref: Connected tittle suffix'),
  ]
  return (
    <NoticePage
      pageTitle={pageTitle}
      img={<SuccessIllustration />}
      title={`${prefix} ${userFullName} ${suffix}`}
      note={label('Ref: Connected note')}
      actions={[
        {
          label: label('Ref: Connected button'),
          look: ButtonLook.SECONDARY,
          action: fitbitLogout,
          loading,
        },
      ]}
    />
  )
}

/** Links the user's food log to the app, or ends the link. */
export const FitbitConnect = withLang(['FitbitConnect'])(View)
