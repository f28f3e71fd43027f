/*
 * Shows a row with two fields, one required and one not, for the gallery.
 */
import { Input } from '@/components/atoms/Input/Input'
import { InputRow } from './InputRow'

export const gallery = {
  title: 'InputRow',
  states: {
    'Two fields': () => (
      <InputRow>
        <Input inputLabel="Building" required />
        <Input inputLabel="Room" />
      </InputRow>
    ),
  },
}
