import type { FitbitLink } from '../types/FitbitLink'
import { kept } from './kept'

export const persistFitbitToken = (link: FitbitLink) => kept({ type: 'PERSIST_FITBIT_TOKEN', link })
