/*
 * Joins two kinds of requests into the choice of pickup places: first the spots of a facility,
 * then the slots of all spots at the same time. The result goes to the caller, and one failed
 * answer makes the whole fail.
 */
import type { ApiResult } from '@/helpers/fetch/types'
import type { AsyncAction } from '@/helpers/store/types'
import type { PickupSlotsAnswer } from '../types/PickupAnswers'
import type { PickupOption } from '../types/PickupOption'
import { getPickupSlots } from './getPickupSlots'
import { getPickupSpots } from './getPickupSpots'

interface PickupOptionsRequest {
  facilityId: string
  pickupSpotReferenceId: string
  menuId: string
  date: string
}

/** One without a time of day can't be chosen. */
const toSlots = ({ timeSlots }: PickupSlotsAnswer) =>
  timeSlots.flatMap(({ id, time }) => {
    // Keeps all that follows the `T`: "2030-01-02T12:30:00" gives "12:30:00". `checkOrder`
    // compares the end of a slot's time with `T` and the chosen time, so a shortened one would no
    // longer match.
    const [, timeOfDay] = /T(\d+:\d+.*)/.exec(time) ?? []
    return timeOfDay ? [{ id, time: timeOfDay }] : []
  })

const failure = { ok: false } as const

/** All places with their times. Without one of the answers nobody knows what there is. */
export const getPickupOptions =
  ({
    pickupSpotReferenceId,
    ...order
  }: PickupOptionsRequest): AsyncAction<ApiResult<PickupOption[]>> =>
  async dispatch => {
    const { facilityId } = order
    const places = await dispatch(getPickupSpots({ facilityId, pickupSpotReferenceId }))
    if (!places.ok || !places.responseData) return failure

    const { pickupSpots } = places.responseData
    const answers = await Promise.all(
      pickupSpots.map(({ id }) => dispatch(getPickupSlots({ ...order, pickupSpotId: id }))),
    )
    // `Promise.all` keeps the order, so the index pairs a spot with its answer.
    const options = pickupSpots.flatMap((spot, index) => {
      const answer = answers[index]
      return answer?.ok && answer.responseData
        ? [{ ...spot, slots: toSlots(answer.responseData) }]
        : []
    })
    // A failed answer drops its spot: with three spots and one failure, 2 < 3. No spots at all is
    // a success with an empty list.
    return options.length < answers.length ? failure : { ok: true, responseData: options }
  }
