/*
 * The form for how, where and when an order is handed over, with phone number and instructions.
 * Values are read from the cart and lists from the pickup hook, and each change goes straight back
 * through choose or chooseType, so the form has no state of its own. A scan-and-go menu leaves out
 * type, place, time and instructions, and keeps the phone number, the table if there is one, and
 * the children.
 */
import type { ReactNode } from 'react'
import { RestaurantIcon } from '@/components/atoms/Icons/RestaurantIcon'
import { ShoppingBagIcon } from '@/components/atoms/Icons/ShoppingBagIcon'
import { Input } from '@/components/atoms/Input/Input'
import { InputType } from '@/components/atoms/Input/InputType'
import { Select } from '@/components/atoms/Select/Select'
import { Textarea } from '@/components/atoms/Textarea/Textarea'
import { MultiCardSelect } from '@/components/molecules/MultiCardSelect/MultiCardSelect'
import type { LangProps } from '@/helpers/languages/types'
import type { usePickup } from '../../containers/cart/usePickup'
import { withLang } from '../../context/withLang'
import { noTime } from '../../helpers/cart/noPlace'
import { writeTime } from '../../helpers/cart/writeTime'
import { DeliveryOptionType } from '../../types/DeliveryOptionType'
import type { OrderCart } from '../../types/OrderCart'
import type { OrderMenu } from '../../types/OrderMenu'
import styles from './Cart.module.css'
import { ChoiceField } from './ChoiceField'

interface PickupInformationFormProps {
  cart: OrderCart
  menu: OrderMenu
  /**
   * Typed by the hook itself, so a change to what usePickup returns shows up here at compile time.
   */
  pickup: ReturnType<typeof usePickup>
  /** The cart is being ordered: what is written now would reach no kitchen. */
  isLocked: boolean
  /** Says what is missing, once somebody has tried to order. */
  getError: (field: 'Ref: Location' | 'Ref: Time') => string | undefined
  /** What else is to be chosen. */
  children?: ReactNode
}

/**
 * The two types this form can show. Another one needs an entry in looks and a place in the filter
 * of types.
 */
const { PickupOption, DineIn } = DeliveryOptionType
const maxPhoneLength = 20

const View = ({
  cart,
  menu,
  pickup,
  isLocked,
  getError,
  children,
  label,
}: PickupInformationFormProps & LangProps<'Order', 'Cart'>) => {
  // The default lets the fields below be read before anything has been chosen.
  const { selectedFulfillmentType: type, pickupInformation = {} } = cart
  const { pickupSpotId, pickupSpotName, pickupTimeSlotId, pickupTime } = pickupInformation
  // The fields hand choose only the keys they change, such as the phone number alone, so it has to
  // leave the others as they are.
  const { places, times, table, choose, chooseType } = pickup
  const looks = {
    [PickupOption]: { label: label('Ref: Pickup'), icon: <ShoppingBagIcon /> },
    [DineIn]: { label: label('Ref: Eat-in'), icon: <RestaurantIcon /> },
  }
  // Types other than these two are dropped, as flatMap flattens the empty array away. The select
  // works with strings, so ids are converted both ways: id 7 becomes "7" here and chooseType gets
  // 7 again.
  const types = menu.fulfillmentTypes.flatMap(({ id, type }) =>
    type === PickupOption || type === DineIn ? { value: String(id), ...looks[type] } : [],
  )
  // A time without a slot id means that its slot was lost. With "12:30" kept and no id, the field
  // shows no choice but names 12:30 in its error, which comes before the one from getError. With
  // both or neither set, this is falsy and getError decides.
  const takenTime =
    pickupTime &&
    !pickupTimeSlotId &&
    label('Ref: Time is taken', { replace: { time: writeTime(pickupTime) } })
  // With one table there is nothing to choose, so the place field is left out. While the list is
  // still loading the length is undefined and the field shows. A single pickup place keeps its
  // field.
  const isOnlyTable = type?.type === DineIn && places.options?.length === 1

  // Choosing a place writes noTime in the same call, since times are offered for a place. The
  // phone number is stripped to digits and plus signs on input: "+1 (23) 45-6" is stored as
  // "+123456".
  return (
    <div className={styles.form} inert={isLocked}>
      {!menu.isScanAndGo && (
        <>
          {types.length > 0 && (
            <MultiCardSelect
              options={types}
              values={type ? [String(type.id)] : []}
              isMultiple={false}
              preventUnselect
              iconOnTheLeft
              columns={2}
              onChange={({ value }) => chooseType(Number(value))}
            />
          )}
          {!isOnlyTable && (
            <ChoiceField
              {...places}
              name={label('Ref: Location')}
              options={places.options?.map(spot => ({
                value: String(spot.pickupSpotId),
                label: spot.name,
              }))}
              chosen={
                pickupSpotId ? { value: pickupSpotId, label: pickupSpotName ?? '' } : undefined
              }
              error={getError('Ref: Location')}
              onChange={({ value, label }) =>
                choose({ pickupSpotId: value, pickupSpotName: label, ...noTime })
              }
            />
          )}
          <ChoiceField
            {...times}
            name={label('Ref: Time')}
            options={times.options?.map(({ timeSlotId, time }) => ({
              value: String(timeSlotId),
              label: writeTime(time),
            }))}
            chosen={
              pickupTimeSlotId && pickupTime
                ? { value: pickupTimeSlotId, label: writeTime(pickupTime) }
                : undefined
            }
            error={takenTime || getError('Ref: Time')}
            onChange={({ value }) =>
              choose({
                pickupTimeSlotId: value,
                pickupTime: times.options?.find(slot => String(slot.timeSlotId) === value)?.time,
              })
            }
          />
        </>
      )}
      {table && (
        <Select
          label={label('Ref: Table')}
          options={[{ value: table, label: table }]}
          value={table}
          disabled
        />
      )}
      <Input
        id="phone"
        inputType={InputType.TEL}
        autoComplete="tel"
        maxLength={maxPhoneLength}
        inputLabel={label('Ref: Phone')}
        value={pickupInformation.pickupPhoneNumber}
        onInputChange={text => choose({ pickupPhoneNumber: text.replace(/[^\d+]/g, '') })}
      />
      {!menu.isScanAndGo && (
        <Textarea
          id="instructions"
          label={label('Ref: Instructions')}
          placeholder={label('Ref: Enter special requests')}
          value={pickupInformation.pickupInstructions}
          onChange={pickupInstructions => choose({ pickupInstructions })}
        />
      )}
      {children}
      {!menu.isScanAndGo && (
        <p className={`captionDefault ${styles.note}`}>* {label('Ref: Required fields')}</p>
      )}
    </div>
  )
}

/** Where and when somebody gets their order, and what the kitchen should know. */
export const PickupInformationForm = withLang(['Cart'])(View)
