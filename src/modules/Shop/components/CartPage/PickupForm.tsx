/*
 * Lets the user choose a pickup place and time from options that may still be loading. Until they
 * arrive, the current choice stands in for them, so both fields keep their values but are
 * disabled. Each change is turned into a complete new choice by the pickup helpers and handed to
 * the parent, which holds it. A time that was taken meanwhile is marked as an error on its field.
 */
import { useEffect } from 'react'
import { Card } from '@/components/atoms/Card/Card'
import { Select } from '@/components/atoms/Select/Select'
import { RetryNotification } from '@/components/molecules/Notification/RetryNotification'
import { focusField } from '@/components/organisms/Form/focusField'
import { formatTime } from '@/helpers/dates/formatTime'
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import type { LangProps } from '@/helpers/languages/types'
import type { usePickup } from '../../containers/usePickup'
import { withLang } from '../../context/withLang'
import { choosePlace, chooseTime, getPlaceOptions, getTimeOptions } from '../../helpers/pickup'
import type { PickupOption } from '../../types/PickupOption'
import type { PickupChoice } from '../../types/ShopCart'
import styles from './CartPage.module.css'

interface PickupFormProps extends ReturnType<typeof usePickup>, LangProps<'Shop', 'CartPage'> {
  /** Such as "2023-02-10". */
  strDate: string
  /**
   * Disables both fields, even when the options are known.
   */
  isLocked: boolean
}

/** What shows while the places are asked for, again or for the first time. */
const getChosen = ({ spot, time, slotId = '' }: PickupChoice): PickupOption[] =>
  spot ? [{ ...spot, slots: time ? [{ id: slotId, time }] : [] }] : []

/**
 * Options that don't fit are styled differently but not disabled, so they can still be picked; the
 * helpers then work out the resulting choice.
 */
const getClass = (fits: boolean) => (fits ? undefined : styles.misfit)

/**
 * Day and time are joined before formatting: "2023-02-10" and "12:30" become "2023-02-10T12:30".
 */
const writePickupTime = (strDate: string, time = '') =>
  formatTime(parseLocalDate(`${strDate}T${time}`, true))

const View = ({
  places: { data, hasFailed, onRetry },
  choice,
  takenTime,
  choose,
  strDate,
  isLocked,
  label,
}: PickupFormProps) => {
  // It may be far above what one was looking at.
  useEffect(() => {
    // Runs when the taken time changes, not on each render, so the focus isn't pulled back while
    // the user works in another field.
    if (takenTime) focusField('pickupTime')
  }, [takenTime])
  // A failure matters here only without data: places that are known already stay usable when
  // asking again fails.
  if (!data && hasFailed) return <RetryNotification onRetry={onRetry} />
  // Before the data arrives, a chosen place with a time becomes a list of one place with one slot;
  // without a place the list is empty.
  const known = data ?? getChosen(choice)
  const times = getTimeOptions(known, choice)
  const writeTime = (time: string) => writePickupTime(strDate, time)
  // Tested with data alone, since an empty list during loading doesn't mean that no slot is left.
  if (data && times.length === 0) {
    return <p>{label('Sorry, no pickup slot left for this order')}</p>
  }
  // The place is chosen by id, the time by its raw value; the formatted time is just the label.
  // Both handlers start from the same known places and the current choice.
  return (
    <Card>
      <div className={styles.pickup} aria-busy={!data}>
        <Select
          id="pickupPlace"
          label={label('Pickup location')}
          placeholder={label('Please select')}
          disabled={isLocked || !data}
          options={getPlaceOptions(known, choice).map(({ id, name, fits }) => ({
            value: id,
            label: name,
            className: getClass(fits),
          }))}
          value={choice.spot?.id}
          onChange={({ value }) => choose(choosePlace(known, choice, value))}
        />
        <Select
          id="pickupTime"
          label={label('Pickup time')}
          placeholder={label('Please select')}
          disabled={isLocked || !data}
          options={times.map(({ time, fits }) => ({
            value: time,
            label: writeTime(time),
            className: getClass(fits),
          }))}
          value={choice.time}
          hasError={takenTime !== undefined}
          message={
            takenTime && label('Ref: Time is taken', { replace: { time: writeTime(takenTime) } })
          }
          onChange={({ value }) => choose(chooseTime(known, choice, value))}
        />
      </div>
    </Card>
  )
}

/** Asks where and when an order is picked up. */
export const PickupForm = withLang(['CartPage'])(View)
