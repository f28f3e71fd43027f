/*
 * Arranges the stepper, top content, one or two columns, a picture and the actions bar in the body
 * of a page. The props decide which parts are rendered and which classes they get, while the
 * stylesheet does the placing. The bar is built once and then put in exactly one of three places,
 * depending on the second column and the behaviour type.
 */
import clsx from 'clsx'
import type { ReactNode } from 'react'
import { BottomBar } from '@/components/organisms/ActionsBar/BottomBar'
import type { BottomBarConfig } from '@/components/organisms/ActionsBar/types'
import { TunnelStepper } from '@/components/organisms/Tunnel/TunnelStepper'
import styles from './Layout.module.css'
import { LayoutBehaviorType } from './LayoutBehaviorType'
import { MainWidth } from './MainWidth'

export interface LayoutProps {
  mainWidth?: MainWidth
  /** A picture beside the content; the behaviour decides whether phones show it too, above. */
  sideImage?: ReactNode
  /**
   * Without it the bar ends the last column, and the picture does not get the class for phones.
   */
  layoutBehaviorType?: LayoutBehaviorType
  /**
   * Any truthy value brings the header with it, even a component that renders nothing.
   */
  topContent?: ReactNode
  bottomBar?: BottomBarConfig
  secondColumn?: ReactNode
  /**
   * The steps come from the `Tunnel` around the page; outside of one the stepper gets an empty
   * list.
   */
  withStepper?: boolean
  children?: ReactNode
}

const {
  SuccessPage,
  DetailWithImagePage,
  CenteredPage,
  DoubleColumnCenteredBottomBarAndSideImageOnMobile,
} = LayoutBehaviorType

/** The body of a page: a centred column, with a second one or a picture beside it on wide screens. */
export const Layout = ({
  mainWidth = MainWidth.NARROW,
  sideImage,
  layoutBehaviorType: type,
  topContent,
  bottomBar,
  secondColumn,
  withStepper = false,
  children,
}: LayoutProps) => {
  // Both would claim the place beside the first column. An empty value such as `null` counts as
  // absent and does not throw.
  if (secondColumn && sideImage) {
    throw new Error('Combining two column layout with side image is forbidden')
  }
  // With this type the bar comes last of all, after the columns and the picture. With any other it
  // ends the second column if there is one, else the first. The conditions below exclude each
  // other, so the bar is never shown twice.
  const isBarBelowColumns = type === DoubleColumnCenteredBottomBarAndSideImageOnMobile
  const bar = bottomBar && <BottomBar bottomBar={bottomBar} />
  return (
    <div
      className={clsx(
        styles.layout,
        (secondColumn || sideImage) && styles.twoColumns,
        sideImage && styles.withImage,
        mainWidth === MainWidth.WIDE && styles.wide,
        type === SuccessPage && styles.success,
        type === CenteredPage && styles.centered,
      )}
    >
      {withStepper && (
        <div className={styles.stepper}>
          <TunnelStepper horizontalOnly />
        </div>
      )}
      {topContent && <header className={styles.top}>{topContent}</header>}
      <div className={styles.column}>
        <div className={styles.content}>{children}</div>
        {!secondColumn && !isBarBelowColumns && bar}
      </div>
      {secondColumn && (
        <div className={styles.column}>
          <div className={styles.content}>{secondColumn}</div>
          {!isBarBelowColumns && bar}
        </div>
      )}
      {sideImage && (
        <div
          className={clsx(
            styles.sideImage,
            (type === SuccessPage || type === DetailWithImagePage || isBarBelowColumns) &&
              styles.onPhones,
          )}
        >
          {sideImage}
        </div>
      )}
      {isBarBelowColumns && bar}
    </div>
  )
}
