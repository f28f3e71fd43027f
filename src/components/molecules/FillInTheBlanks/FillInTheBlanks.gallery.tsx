/*
 * Shows the sentence empty, waiting for further choices, and filled, with a change handler that
 * does nothing.
 */
import { Card } from '@/components/atoms/Card/Card'
import { FillInTheBlanks } from './FillInTheBlanks'

/**
 * The label doubles as the value, so selected options below must repeat a label exactly, emoji
 * included.
 */
const toOptions = (...labels: string[]) => labels.map(label => ({ value: label, label }))

const options = [
  toOptions('Compliment 🎉', 'Feedback 💬', 'Complaint 😕'),
  toOptions('Food and drinks', 'Cleaning', 'Meeting rooms', 'Reception'),
]

/**
 * While loading, blank 0 is answered and blank 1 has no options yet, which makes the loader
 * appear.
 */
const show =
  (selectedOptions?: Record<number, string>, isLoading = false) =>
  () => (
    <Card>
      <FillInTheBlanks
        sentence={`I want to provide a {0}${isLoading ? '' : ' in regards to {1}'}`}
        options={isLoading ? options.slice(0, 1) : options}
        selectedOptions={selectedOptions}
        isLoading={isLoading}
        handleChange={() => {}}
      />
    </Card>
  )

export const gallery = {
  title: 'Fill in the blanks',
  states: {
    Empty: show(),
    'The next choices are on their way': show({ 0: 'Feedback 💬' }, true),
    Filled: show({ 0: 'Feedback 💬', 1: 'Food and drinks' }),
  },
}
