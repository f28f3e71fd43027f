/*
 * Makes sample stays for the mocked answers from a fixed table. Its dates are offsets from today,
 * so one stay is under way, one lies ahead and two are over, whatever the day. A row becomes a
 * stay by having its dates worked out and its actions derived from its status, which a caller may
 * replace.
 */
import { formatDay } from '@/helpers/dates/formatDay'
import { getDayAfter } from '@/helpers/dates/getDayAfter'
import { camp } from '@/modules/Core/mockResponse/sites'

interface Sample {
  id: string
  reservationNumber: string
  siteId: string
  siteName: string
  status: string
  room: string
  /** In days from today. */
  arrival: number
  departure: number
  customProperties?: Record<string, string>
}

const lodge = { siteId: 'residence-des-aulnes', siteName: 'Résidence des Aulnes' }
const tarrin = { siteId: camp.id, siteName: camp.name }

/**
 * The type promises at least one sample, so the first can serve as a default without a check for
 * undefined.
 */
const samples: [Sample, ...Sample[]] = [
  {
    id: 'stay-4',
    reservationNumber: 'RA-20518',
    ...lodge,
    status: 'CheckedIn',
    room: '214',
    arrival: -2,
    departure: 1,
    customProperties: { Breakfast: '6:30 to 10:00', 'Wi-Fi': 'aulnes-guest' },
  },
  {
    id: 'stay-5',
    reservationNumber: 'MT-71140',
    ...tarrin,
    status: 'Confirmed',
    room: '',
    arrival: 19,
    departure: 27,
    customProperties: { Shift: 'Day', Flight: 'QF 1812' },
  },
  {
    id: 'stay-3',
    reservationNumber: 'RA-19977',
    ...lodge,
    status: 'CheckedOut',
    room: '108',
    arrival: -33,
    departure: -30,
  },
  {
    id: 'stay-2',
    reservationNumber: 'MT-68902',
    ...tarrin,
    status: 'CheckedOut',
    room: 'C 17',
    arrival: -70,
    departure: -62,
    customProperties: { Shift: 'Night' },
  },
]

/**
 * Midnight without a time zone: a departure of 1 gives the day of tomorrow followed by
 * "T00:00:00".
 */
const toLocalTime = (days: number) => `${formatDay(getDayAfter(days))}T00:00:00`

type Booking = Pick<Sample, 'siteName' | 'reservationNumber' | 'room' | 'status'>

const createActions = ({ siteName, reservationNumber, room, status }: Booking) => {
  const isCheckedIn = status === 'CheckedIn'
  const msgParams = { lodgeName: siteName, resNumber: reservationNumber, roomNumber: room }
  const common = { isUserRedirected: false, msgParams }
  const checkOut = {
    ...common,
    type: 'CheckOut',
    isActive: isCheckedIn,
    msgCode: isCheckedIn ? 'CheckOut_1' : 'CheckedOut_1',
    url: '/api/mobile/v3/stays/{stayId}/checkout',
  }
  // Only a confirmed stay has no action. Any other status gets the check-out, which is active for
  // "CheckedIn" alone and otherwise has the message code "CheckedOut_1".
  return status === 'Confirmed' ? [] : [checkOut]
}

/** With its details, around the day of today. */
export const createStay = (
  { arrival, departure, customProperties = {}, ...sample }: Sample = samples[0],
  status = sample.status,
) => {
  // The status comes after the spread so that a given one wins over the sample's. The actions are
  // made from this object, so the first sample with the status "CheckedOut" gets an inactive
  // check-out.
  const stay = {
    ...sample,
    status,
    arrivalDateLocal: toLocalTime(arrival),
    departureDateLocal: toLocalTime(departure),
  }
  return { ...stay, action: createActions(stay), customProperties }
}

/** All of them, some with a new status. */
export const createStays = (status: Record<string, string> = {}) =>
  samples.map(sample => createStay(sample, status[sample.id]))
