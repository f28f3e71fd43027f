/*
 * Shows a tile opened by a link and one opened by a button. Each card carries the `host` class,
 * which marks the area that the lead covers.
 */
import { Card } from '@/components/atoms/Card/Card'
import { TileLead } from './TileLead'
import styles from './TileLead.module.css'

export const gallery = {
  title: 'Tile lead',
  states: {
    'Link that covers its tile': () => (
      <Card className={styles.host}>
        <TileLead to="/stays">My stays</TileLead>
        <p>From Monday to Thursday</p>
      </Card>
    ),
    'Button that covers its tile': () => (
      <Card className={styles.host}>
        <TileLead isButton>Room 2.117</TileLead>
        <p>Second floor, north wing</p>
      </Card>
    ),
  },
}
