/*
 * Takes over the scrolling of an element that the carousel renders, and draws the arrows for it.
 * The Embla hook gives a function that attaches it to the element and, once attached, the slider
 * itself; until then the arrows are disabled. Whether one can leaf back or on is read from Embla
 * after its events, so no copy of the position is kept here.
 */
import useEmblaCarousel from 'embla-carousel-react'
import { useCallback, useEffect, useSyncExternalStore } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ButtonSize } from '@/components/atoms/Button/ButtonSize'
import { ChevronLeftIcon } from '@/components/atoms/Icons/ChevronLeftIcon'
import { ChevronRightIcon } from '@/components/atoms/Icons/ChevronRightIcon'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import styles from './Slider.module.css'

interface SliderProps {
  /** Holds the element with the tiles. */
  viewport: HTMLElement
  perStep: number
  hasArrows: boolean
}

const arrow = {
  look: ButtonLook.SECONDARY,
  size: ButtonSize.SMALL,
  contentCenterAlign: true,
  inheritStyle: styles.arrow,
}

const Slider = ({ viewport, perStep, hasArrows, label }: SliderProps & LangProps) => {
  const [attach, slider] = useEmblaCarousel({
    align: 'start',
    slidesToScroll: perStep,
    duration: 20,
    breakpoints: { '(prefers-reduced-motion: reduce)': { duration: 0 } },
  })
  useEffect(() => {
    // The browser may have scrolled the tiles before this loaded. Embla moves them by a transform,
    // so what was scrolled would add to its shift.
    viewport.scrollLeft = 0
    attach(viewport)
  }, [attach, viewport])

  // Stays the same function as long as the slider does; with a new one in every render React would
  // subscribe anew each time.
  const subscribe = useCallback(
    (onChange: () => void) => {
      // A reInit, as after a change of size or options, can change what is in reach without a
      // select.
      slider?.on('select', onChange).on('reInit', onChange)
      return () => slider?.off('select', onChange).off('reInit', onChange)
    },
    [slider],
  )
  // The snapshot is a boolean, or undefined before there is a slider, so an event that does not
  // change it causes no new render.
  const canGoBack = useSyncExternalStore(subscribe, () => slider?.canScrollPrev())
  const canGoOn = useSyncExternalStore(subscribe, () => slider?.canScrollNext())

  return (
    <div className={styles.arrows}>
      {hasArrows && (
        <>
          <div className="PrevArrowButton">
            <Button
              {...arrow}
              affix={ChevronLeftIcon}
              aria-label={label('previous')}
              disabled={!canGoBack}
              onClick={() => slider?.scrollPrev()}
            />
          </div>
          <div className="NextArrowButton">
            <Button
              {...arrow}
              affix={ChevronRightIcon}
              aria-label={label('next')}
              disabled={!canGoOn}
              onClick={() => slider?.scrollNext()}
            />
          </div>
        </>
      )}
    </div>
  )
}

export default withModuleLang()(Slider)
