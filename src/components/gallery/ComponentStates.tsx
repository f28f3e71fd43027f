/*
 * Waits for a component's gallery entry and renders its states, each in a boundary of its own, or
 * a single one bare.
 */
import { use } from 'react'
import styles from './Gallery.module.css'
import { StateBoundary } from './StateBoundary'
import type { GalleryEntry } from './types'

interface ComponentStatesProps {
  /**
   * Has to be the same promise on each render, as use would suspend again for a new one.
   */
  entry: Promise<GalleryEntry>
  /** The one state to show, alone on the page: for templates and whole pages. */
  only: string | null
}

export const ComponentStates = ({ entry, only }: ComponentStatesProps) => {
  const { title, states } = use(entry)
  // A name that no state has gives undefined, and the whole list is shown.
  const Only = only ? states[only] : undefined
  if (Only) return <Only />

  return (
    <section className={styles.component}>
      <h2 className="headlineXS">{title}</h2>
      {Object.entries(states).map(([name, State]) => (
        <div key={name} className={styles.state}>
          <h3 className="captionDefault">{name}</h3>
          <StateBoundary>
            <State />
          </StateBoundary>
        </div>
      ))}
    </section>
  )
}
