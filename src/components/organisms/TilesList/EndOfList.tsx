import { useEffect, useEffectEvent, useRef } from 'react'
import styles from './FlatList.module.css'

interface EndOfListProps {
  onReach: () => void
}

/** Lies over the last part of a list, and says once when it comes into view. */
export const EndOfList = ({ onReach }: EndOfListProps) => {
  const zone = useRef<HTMLDivElement>(null)
  const reach = useEffectEvent(onReach)
  useEffect(() => {
    // A busy browser reports several changes at once.
    const observer = new IntersectionObserver(entries => {
      if (entries.some(({ isIntersecting }) => isIntersecting)) reach()
    })
    if (zone.current) observer.observe(zone.current)
    return () => observer.disconnect()
  }, [])
  return <div ref={zone} className={styles.end} />
}
