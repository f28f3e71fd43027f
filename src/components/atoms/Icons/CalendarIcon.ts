import { Calendar } from 'lucide'
import { createIcon } from './createIcon'

export const CalendarIcon = createIcon({ shapes: Calendar, box: [18, 21], paint: '#283897' })
