/*
 * Lays out a row's label with its icons, and its value if there is one. With a spoken text the
 * visible label is hidden from screen readers, so that only one of the two is read. The `-label`
 * id sits on the text alone, which keeps icons out of names that refer to it.
 */
import clsx from 'clsx'
import styles from './List.module.css'
import type { ListItem } from './ListItem'

export const RowText = ({
  id,
  label,
  'aria-label': spoken,
  value,
  icons = [],
  labelClassName,
  valueClassName,
}: ListItem) => {
  // An icon that doesn't say where it goes stands before the label.
  const showIcons = (isAfter: boolean) =>
    icons
      .filter(({ afterLabel = false }) => afterLabel === isAfter)
      .map(({ icon: Icon }, index) => (
        <Icon key={index} className={clsx('icon_current', styles.icon)} />
      ))

  return (
    <>
      <span className={styles.label}>
        {showIcons(false)}
        <span id={`${id}-label`} className={clsx('bodySBold', labelClassName)}>
          {spoken ? (
            <>
              <span className="sr-only">{spoken}</span>
              <span aria-hidden="true">{label}</span>
            </>
          ) : (
            label
          )}
        </span>
        {showIcons(true)}
      </span>
      {value !== undefined && (
        <span className={clsx('bodySDefault', styles.value, valueClassName)}>{value}</span>
      )}
    </>
  )
}
