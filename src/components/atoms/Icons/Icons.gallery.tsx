/*
 * Shows the icon modules on one sheet per size.
 */
import type { IconComponent } from './createIcon'
import styles from './Icons.gallery.module.css'

/**
 * The pattern ends in .ts, so createIcon.tsx and withAccessibleIcon.tsx stay out.
 */
const files = import.meta.glob<Record<string, IconComponent>>('./*Icon.ts', { eager: true })
/**
 * Entries keep each export's name, which serves as key and caption.
 */
const icons = Object.values(files).flatMap(file => Object.entries(file))

const Sheet = ({ size }: { size: number }) => (
  <ul className={styles.sheet}>
    {icons.map(([name, Icon]) => (
      <li key={name}>
        <Icon className="icon_current" width={size} height={size} />
        <span className="captionDefault">{name.replace(/Icon$/, '')}</span>
      </li>
    ))}
  </ul>
)

export const gallery = {
  title: 'Icons',
  states: {
    '24 px': () => <Sheet size={24} />,
    '32 px': () => <Sheet size={32} />,
  },
}
