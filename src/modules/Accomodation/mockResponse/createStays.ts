import { formatDay } from '@/helpers/dates/formatDay'
import { getDayAfter } from '@/helpers/dates/getDayAfter'
import { STAY_STATUS } from '../types/STAY_STATUS'
import type { StayItem } from '../types/StayItem'

interface Sample
  extends Pick<StayItem, 'id' | 'reservationNumber' | 'siteName' | 'status' | 'room'> {
  /** In days from today. */
  arrival: number
  departure: number
  customProperties?: Record<string, string>
}

const lodge = 'Résidence des Aulnes'
const camp = 'Mount Tarrin Camp'

const samples: [Sample, ...Sample[]] = [
  {
    id: 'stay-4',
    reservationNumber: 'RA-20518',
    siteName: lodge,
    status: STAY_STATUS.CHECKED_IN,
    room: '214',
    arrival: -2,
    departure: 1,
    customProperties: { Breakfast: '6:30 to 10:00', 'Wi-Fi': 'aulnes-guest' },
  },
  {
    id: 'stay-5',
    reservationNumber: 'MT-71140',
    siteName: camp,
    status: STAY_STATUS.CONFIRMED,
    arrival: 19,
    departure: 27,
    customProperties: { Shift: 'Day', Flight: 'QF 1812' },
  },
  {
    id: 'stay-3',
    reservationNumber: 'RA-19977',
    siteName: lodge,
    status: STAY_STATUS.CHECKED_OUT,
    room: '108',
    arrival: -33,
    departure: -30,
  },
  {
    id: 'stay-2',
    reservationNumber: 'MT-68902',
    siteName: camp,
    status: STAY_STATUS.CHECKED_OUT,
    room: 'C 17',
    arrival: -70,
    departure: -62,
    customProperties: { Shift: 'Night' },
  },
]

const toLocalTime = (days: number) => `${formatDay(getDayAfter(days))}T00:00:00`

const createActions = ({ siteName, reservationNumber, room = '', status }: StayItem) => {
  const isCheckedIn = status === STAY_STATUS.CHECKED_IN
  const msgParams = { lodgeName: siteName, resNumber: reservationNumber, roomNumber: room }
  const common = { isUserRedirected: false, msgParams }
  const checkOut = {
    ...common,
    type: 'CheckOut',
    isActive: isCheckedIn,
    msgCode: isCheckedIn ? 'CheckOut_1' : 'CheckedOut_1',
    url: '/api/mobile/v3/stays/{stayId}/checkout',
  }
  return status === STAY_STATUS.CONFIRMED ? [] : [checkOut]
}

/** With its details, around the day of today. */
export const createStay = (
  { arrival, departure, ...sample }: Sample = samples[0],
  status = sample.status,
): StayItem => {
  const stay = {
    ...sample,
    status,
    arrivalDateLocal: toLocalTime(arrival),
    departureDateLocal: toLocalTime(departure),
  }
  return { ...stay, action: createActions(stay) }
}

/** All of them, some with a new status. */
export const createStays = (status: Record<string, string> = {}) =>
  samples.map(sample => createStay(sample, status[sample.id]))
