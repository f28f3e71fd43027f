/*
 * Sets up the states in which the gallery shows the calendar; `Choice` keeps the chosen day, as
 * `Calendar` takes its value from outside.
 */
import { useState } from 'react'
import { Calendar } from './Calendar'

/**
 * Sunday is 0 and Saturday 6, and both leave 0.
 */
const isWeekend = (date: Date) => date.getDay() % 6 === 0

const Choice = () => {
  // Months count from 0, so this is February 10.
  const [day, setDay] = useState(new Date(2023, 1, 10))
  return <Calendar value={day} onChange={setDay} minDetail="decade" />
}

export const gallery = {
  title: 'Calendar',
  states: {
    'A day chosen': Choice,
    'Days with events': () => (
      <Calendar
        minDetail="month"
        minDate={new Date()}
        tileDisabled={({ date }) => isWeekend(date)}
        tileClassName={({ date }) => (date.getDate() % 5 === 0 ? 'highlighted' : null)}
      />
    ),
    'Another language': () => <Calendar locale="fr-FR" defaultView="year" />,
    'A language whose days begin alike': () => <Calendar locale="vi-VN" />,
  },
}
