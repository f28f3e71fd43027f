/*
 * Strokes lucide's Search in the text colour, 1.5rem square by default.
 */
import { Search } from 'lucide'
import { createIcon } from './createIcon'

export const SearchIcon = createIcon({ lines: Search })
