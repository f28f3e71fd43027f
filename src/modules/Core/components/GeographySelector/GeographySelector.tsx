/*
 * Shows the current geography as a button that opens a dialog for choosing another. The dialog's
 * code is loaded apart from the row, so two things decide whether it is visible: the module has
 * arrived, and the toggle is on. A pick lives in local state until it is submitted; only then does
 * the parent hear of it.
 */
import clsx from 'clsx'
import { useState } from 'react'
import { EditIcon } from '@/components/atoms/Icons/EditIcon'
import { NetworkIcon } from '@/components/atoms/Icons/NetworkIcon'
import { useToggle } from '@/components/hooks/useToggle'
import type { Label } from '@/helpers/languages/types'
import { onDemand } from '@/helpers/modules/onDemand'
import { useOnDemand } from '@/helpers/modules/useOnDemand'
import type { Geography } from '@/helpers/store/sharedReducer'
import styles from './GeographySelector.module.css'

interface GeographySelectorProps {
  id?: string
  className?: string
  currentGeoCode: string | undefined
  geographies: Geography[]
  handleGeographySubmit: (code: string) => void
  label: Label<'Region' | 'Validate'>
}

// The first page of all shows the row: what it opens can come later.
const geographyModal = onDemand(() => import('./GeographyModal'))

/** Tells which part of the world the app talks to, and lets people choose another one. */
export const GeographySelector = ({
  id = 'geography-selector',
  className,
  currentGeoCode,
  geographies,
  handleGeographySubmit,
  label,
}: GeographySelectorProps) => {
  const { value: GeographyModal, onRetry } = useOnDemand(geographyModal)
  const { state: isOpen, toggleOn, toggleOff } = useToggle()
  // The state stays undefined until something is picked, and until then the selection follows
  // `currentGeoCode`, even if that prop arrives late or changes.
  const [selection = currentGeoCode, setSelection] = useState<string>()

  // The toggle goes on even while the module is missing, so the dialog opens by itself once it has
  // loaded. The retry covers a load that has not delivered.
  const open = () => {
    toggleOn()
    if (!GeographyModal) onRetry()
  }
  // Without a current code and without a pick there is nothing to hand over, and the dialog just
  // closes.
  const submit = () => {
    if (selection) handleGeographySubmit(selection)
    toggleOff()
  }

  return (
    <>
      <button
        type="button"
        id={id}
        className={clsx('clickable', styles.geographyWrapper, className)}
        disabled={geographies.length === 0}
        onClick={open}
      >
        <span className={styles.iconTextWrapper}>
          <NetworkIcon />
          <span className="bodySBold">{label('Region')}</span>
        </span>
        <span className={styles.geoValueWrapper}>
          <span className={clsx('bodySBold', styles.geoValue)}>
            {geographies.find(({ code }) => code === currentGeoCode)?.name}
          </span>
          <EditIcon />
        </span>
      </button>
      {GeographyModal && (
        <GeographyModal
          isOpen={isOpen}
          geographies={geographies}
          selection={selection}
          onSelect={setSelection}
          onSubmit={submit}
          onDismiss={toggleOff}
          label={label}
        />
      )}
    </>
  )
}
