/*
 * Shows the card of one site in its three states: collecting stamps, a reward that is ready, and a
 * redeemed reward whose time is running. Scanning and redeeming go out through the props, and the
 * new counts come back through `collection`. It is `isTimeDue` that starts the countdown, not the
 * redeeming itself, so the time also begins for a reward whose answer got lost. The open dialog
 * and the countdown are local state and end when the card is unmounted.
 */
import { useEffectEvent, useLayoutEffect, useState } from 'react'
import { Card } from '@/components/atoms/Card/Card'
import { FocusOnMount } from '@/components/atoms/FocusOnMount/FocusOnMount'
import { InformationFilledIcon } from '@/components/atoms/Icons/InformationFilledIcon'
import { CoffeeIllustration } from '@/components/atoms/Illustrations/CoffeeIllustration'
import { StampsIllustration } from '@/components/atoms/Illustrations/StampsIllustration'
import { ProgressBar } from '@/components/atoms/ProgressBar/ProgressBar'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
import { BottomBarType } from '@/components/organisms/ActionsBar/types'
import type { QrScanResult } from '@/components/organisms/QrCodeReader/QrScanResult'
import { Layout } from '@/components/templates/Layout/Layout'
import { EMOJI_CODE_POINTS } from '@/helpers/constants/emojiCodePoints'
import type { ApiResult } from '@/helpers/fetch/types'
import type { LangProps } from '@/helpers/languages/types'
import { defaultValues } from '../../config'
import type { StampCollection } from '../../types/StampCollection'
import { getContent } from './getContent'
import { StampAction } from './StampAction'
import styles from './StampCard.module.css'
import { type StampDialog, StampDialogs } from './StampDialogs'
import { useCountdown } from './useCountdown'

export interface StampCardProps extends Pick<LangProps<'Stamps', 'StampCounter'>, 'label'> {
  collection: StampCollection
  /** A stamp or a reward is on its way. */
  isChanging: boolean
  /** The same, or the card is read. */
  isBusy: boolean
  /** A reward has been redeemed, and has yet to be shown at the till. */
  isTimeDue: boolean
  /**
   * Has to make `isTimeDue` false again, or the time would begin anew on the next mount.
   */
  onTimeBegun: () => void
  scanQRCode: (qrCode: string) => Promise<ApiResult<StampCollection>>
  redeemStamps: () => Promise<ApiResult<StampCollection>>
}

const { redeemTimeInSeconds } = defaultValues

/**
 * Takes the place of the count while a change is on its way. Screen readers skip it.
 */
const dots = (
  <span aria-hidden className={styles.dots}>
    ...
  </span>
)

export const StampCard = ({
  collection: { stampsCollected, stampsToCollectReward, isRewardAvailable },
  isChanging,
  isBusy,
  isTimeDue,
  onTimeBegun,
  scanQRCode,
  redeemStamps,
  label,
}: StampCardProps) => {
  const [dialog, setDialog] = useState<StampDialog>()
  const { secondsLeft, start, stop } = useCountdown(redeemTimeInSeconds)
  // The countdown gives `undefined` while it doesn't run. This state goes before
  // `isRewardAvailable`, so a card with a second reward still shows the time.
  const isRedeem = secondsLeft !== undefined
  const { title, description, button } = getContent({ isRewardAvailable, isRedeem })
  const heading = (
    <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
      {label(title)}
      {isRewardAvailable && !isRedeem && ` ${String.fromCodePoint(EMOJI_CODE_POINTS.party)}`}
    </Title>
  )

  // An effect event sees the latest `onTimeBegun` without making it a dependency, so a new
  // function from the parent doesn't run the effect again.
  const begin = useEffectEvent(() => {
    start()
    onTimeBegun()
  })
  // A layout effect, so that the countdown is there before the browser paints and the emptied card
  // doesn't flash up first. Once `onTimeBegun` has turned `isTimeDue` to false, the effect runs
  // again and does nothing, while the countdown goes on.
  useLayoutEffect(() => {
    if (isTimeDue) begin()
  }, [isTimeDue])

  const scan = async ({ response: qrCode }: QrScanResult) => {
    // With nothing read, or with another change on its way, the scan is dropped without a message.
    if (!qrCode || isChanging) return
    const { ok, responseStatus, responseData, mayHaveArrived } = await scanQRCode(qrCode)
    // Only a stamp that makes the reward available opens a dialog. The others just show in the
    // progress bar.
    if (ok) return responseData?.isRewardAvailable && setDialog('congratulations')
    // The back end answers 400 to a code that is none, which gets its own dialog instead of the
    // general failure.
    if (responseStatus === 400) setDialog('invalidCode')
    else tellFailure({ mayHaveArrived })
  }
  // Success needs no step here: the store notes the reward as redeemed, `isTimeDue` becomes true
  // and the effect above starts the time.
  const redeem = async () => {
    const { ok, mayHaveArrived } = await redeemStamps()
    if (!ok) tellFailure({ mayHaveArrived, isRepeatable: true })
  }

  return (
    <Layout
      sideImage={<CoffeeIllustration />}
      bottomBar={{
        type: BottomBarType.CUSTOM_BAR,
        children: (
          <StampAction
            isScan={!isRewardAvailable && !isRedeem}
            isBusy={isBusy}
            text={label(button)}
            onScan={scan}
            onClick={isRedeem ? stop : () => setDialog('confirmation')}
            label={label}
          />
        ),
      }}
    >
      <div className={styles.heading}>
        {/* Not the button: whoever presses the same key again would end the time at once. */}
        {isRedeem ? <FocusOnMount>{heading}</FocusOnMount> : heading}
        {!isRewardAvailable && !isRedeem && (
          <button
            type="button"
            aria-label={label('Ref: How it works')}
            className={styles.information}
            onClick={() => setDialog('explanation')}
          >
            <InformationFilledIcon />
          </button>
        )}
      </div>
      <Title tag={TitleTag.H3} size={TitleSize.BODYSDEFAULT} className="mb-M">
        {label(description)}
      </Title>
      <Card>
        {/* Tells of each stamp, and every quarter of a minute how much time is left. */}
        <div aria-live={(secondsLeft ?? 0) % 15 ? 'off' : 'polite'} className={styles.card}>
          <StampsIllustration />
          {isRedeem ? (
            <ProgressBar
              value={secondsLeft}
              max={redeemTimeInSeconds}
              formatProgressLabel={() => `${secondsLeft} ${label('Ref: seconds left')}`}
            />
          ) : (
            <ProgressBar
              value={stampsCollected}
              max={stampsToCollectReward}
              formatProgressLabel={isChanging ? () => dots : undefined}
            />
          )}
        </div>
      </Card>
      <StampDialogs
        dialog={dialog}
        onDismiss={() => setDialog(undefined)}
        onRedeem={redeem}
        label={label}
      />
    </Layout>
  )
}
