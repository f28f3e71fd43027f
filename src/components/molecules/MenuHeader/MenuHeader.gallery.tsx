/*
 * Shows the header for today, with a meal and a total, and with a note four days ahead. The dates
 * are worked out at rendering, so the day names fit whenever the gallery is opened.
 */
import { QrCodeIcon } from '@/components/atoms/Icons/QrCodeIcon'
import { formatDay } from '@/helpers/dates/formatDay'
import { getDayAfter } from '@/helpers/dates/getDayAfter'
import { MenuHeader } from './MenuHeader'

export const gallery = {
  title: 'MenuHeader',
  states: {
    Today: () => <MenuHeader title="Canteen" date={formatDay(new Date())} />,
    'With a total': () => (
      <MenuHeader title="Canteen" date={formatDay(new Date())} moment="Lunch" total="€8.40" />
    ),
    'With a note': () => (
      <MenuHeader
        title="Coffee bar"
        date={formatDay(getDayAfter(4))}
        notes={[{ icon: <QrCodeIcon />, text: 'Scan and go' }]}
      />
    ),
  },
}
