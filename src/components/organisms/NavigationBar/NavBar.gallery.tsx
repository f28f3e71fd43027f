/*
 * Shows the navigation bar lying and standing, with few services and with long names.
 */
import { SampleStore } from '@/components/gallery/SampleStore'
import { NavBar } from './NavBar'

export const gallery = {
  title: 'Navigation bar',
  states: {
    Horizontal: () => (
      <SampleStore>
        <NavBar />
      </SampleStore>
    ),
    'Few services': () => (
      <SampleStore services={2}>
        <NavBar />
      </SampleStore>
    ),
    'Long names': () => (
      <SampleStore pages={['Safety & first aid', 'Speisekarten und Wochenangebote']}>
        <NavBar />
      </SampleStore>
    ),
    // The box only gives the bar its size; how many services it shows follows from the window's
    // height, not from these 640 pixels.
    Vertical: () => (
      <SampleStore>
        <div style={{ height: 640, width: 'var(--navbar-vertical-width)' }}>
          <NavBar direction="vertical" />
        </div>
      </SampleStore>
    ),
  },
}
