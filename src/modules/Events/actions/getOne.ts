/*
 * Defines the call that fetches one event by its id, and splits the answer between the image store
 * and the event store.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { keepImage } from '@/modules/Core/api/keepImage'
import { eventsConfig } from '../config/eventsConfig'
import { mockResponse } from '../mockResponse'
import { EventAnswer } from '../types/EventItem'

/** The page says in its own words why somebody can't see an event. */
const leaveToPage = () => {}

/**
 * The path is put together once, when this module loads, so a later change of the configured
 * version does not reach it.
 */
export const getOne = createApiAction<{ id: string }, EventAnswer>({
  argConfig: { id: { toQueryString: true } },
  preRequest: mainApi('GET', `/${eventsConfig().detailsApiVersion}/event`),
  lockAction: { type: 'ONE_FETCHING' },
  answer: EventAnswer,
  then: {
    // With images a and b, a goes to `keepImage` whole, while the event keeps just the ids `['a',
    // 'b']`.
    200: ({ images, ...event }, dispatch) => {
      dispatch(keepImage(images[0]))
      dispatch({ type: 'ONE_SUCCESS', event: { ...event, images: images.map(({ id }) => id) } })
    },
    400: leaveToPage,
    403: leaveToPage,
    other: failWith('Error fetching event details'),
  },
  mock: mockResponse.getOne,
})
