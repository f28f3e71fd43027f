/*
 * Renders a title whose look and meaning are chosen apart: size gives the typography class, tag
 * the HTML element. The const objects serve as enums, and the types of the same names are the
 * unions of their values.
 */
import clsx from 'clsx'
import type { ReactNode } from 'react'
import styles from './Title.module.css'

/** Each value is the typography class of the same name. */
export const TitleSize = {
  HEADLINEXXL: 'headlineXXL',
  HEADLINEXL: 'headlineXL',
  HEADLINEL: 'headlineL',
  HEADLINEM: 'headlineM',
  HEADLINES: 'headlineS',
  HEADLINEXS: 'headlineXS',
  SUBTITLEL: 'subtitleL',
  SUBTITLES: 'subtitleS',
  BODYMBOLD: 'bodyMBold',
  BODYSBOLD: 'bodySBold',
  BODYSDEFAULT: 'bodySDefault',
} as const
/**
 * Resolves to 'headlineXXL' | 'headlineXL' and so on, so a plain string with one of these values
 * is accepted too.
 */
export type TitleSize = (typeof TitleSize)[keyof typeof TitleSize]

export const TitleTag = {
  H1: 'h1',
  H2: 'h2',
  H3: 'h3',
  H4: 'h4',
  H5: 'h5',
  H6: 'h6',
  SPAN: 'span',
} as const
export type TitleTag = (typeof TitleTag)[keyof typeof TitleTag]

export interface TitleProps {
  /**
   * Left out, it is a span, which screen readers do not list as a heading.
   */
  tag?: TitleTag
  size?: TitleSize
  id?: string
  /** Stands at the far end of the title's row. */
  suffix?: ReactNode
  className?: string
  children?: ReactNode
}

export const Title = ({
  tag: Tag = TitleTag.SPAN,
  size = TitleSize.HEADLINEXS,
  id,
  suffix,
  className,
  children,
}: TitleProps) => (
  <Tag id={id} className={clsx('Title', styles.title, size, className)}>
    <span>{children}</span>
    {suffix && <span>{suffix}</span>}
  </Tag>
)
