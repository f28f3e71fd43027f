import { DoorClosed } from 'lucide'
import { createIcon } from './createIcon'

export const RoomIcon = createIcon({ shapes: DoorClosed })
