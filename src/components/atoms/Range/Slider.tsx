import clsx from 'clsx'
import { type ComponentProps, Fragment } from 'react'
import { useSyncedState } from '@/components/hooks/useSyncedState'
import styles from './Slider.module.css'

export interface SliderProps
  extends Omit<ComponentProps<'input'>, 'type' | 'value' | 'onChange' | 'min' | 'max'> {
  /** The positions of one or two knobs. */
  knobs: number[]
  onMove: (knobs: number[]) => void
  min?: number
  max?: number
  customMinLabel?: string
  customMaxLabel?: string
  /** Shows the number above the knob while it is moved. */
  showLabel?: boolean
}

export const Slider = ({
  knobs: given,
  onMove,
  min,
  max,
  customMinLabel,
  customMaxLabel,
  showLabel = true,
  ...others
}: SliderProps) => {
  const [knobs, setKnobs] = useSyncedState(given)
  const [first, last] = [min ?? 0, max ?? 100]
  const getPlace = (value: number) => `${((value - first) / (last - first)) * 100}%`

  const move = (index: number, value: number) => {
    const moved = knobs.with(index, value)
    setKnobs(moved)
    onMove(moved)
  }

  return (
    <div className={styles.slider}>
      <div className={clsx(styles.track, knobs.length > 1 && styles.dual)}>
        <div className={styles.rail}>
          <div
            className={styles.selected}
            style={{
              insetInlineStart: knobs.length > 1 ? getPlace(Math.min(...knobs)) : undefined,
              insetInlineEnd: getPlace(first + last - Math.max(...knobs)),
            }}
          />
        </div>
        {knobs.map((value, index) => (
          <Fragment key={index}>
            <input
              type="range"
              min={first}
              max={last}
              value={value}
              onChange={event => move(index, event.target.valueAsNumber)}
              {...others}
            />
            {showLabel && (
              <div className={styles.rail} aria-hidden="true">
                <span className={styles.pin} style={{ insetInlineStart: getPlace(value) }}>
                  {value}
                </span>
              </div>
            )}
          </Fragment>
        ))}
      </div>
      <div className={clsx('bodySDefault', styles.ends)}>
        <span>{customMinLabel || min}</span>
        <span>{customMaxLabel || max}</span>
      </div>
    </div>
  )
}
