import type { IconNode } from 'lucide'
import { type ComponentType, createElement, type ReactNode, type SVGProps } from 'react'

interface IconProps extends SVGProps<SVGSVGElement> {
  title?: string
  titleId?: string
}

export type IconComponent = ComponentType<IconProps>

/** Shapes of the icon library, or a path of our own. */
type Shapes = IconNode | string

interface Drawing {
  /** Width and height of the grid, and the size when nobody gives another. */
  box?: [width: number, height: number]
  /** No size of its own: the place where it stands gives it. */
  isSizeless?: boolean
  /** Points along the line of text: mirrored where that runs from right to left. */
  isDirectional?: boolean
  /** "current" is no paint: such a drawing shows only where a style rule paints it. */
  paint?: 'currentColor' | 'current' | '#283897' | '#2F3B8B'
  weight?: number
  lines?: Shapes
  solid?: Shapes
  /** The small dots that make the drawings one family. */
  dots?: [x: number, y: number, radius?: number][]
}

const toElements = (shapes: Shapes) =>
  typeof shapes === 'string' ? (
    <path d={shapes} />
  ) : (
    shapes.map(([tag, attributes], index) => createElement(tag, { ...attributes, key: index }))
  )

const draw = ({
  isDirectional,
  paint = 'currentColor',
  weight = 1.5,
  lines,
  solid,
  dots,
}: Drawing) => (
  <g className={isDirectional ? 'directional' : undefined}>
    {lines && (
      <g stroke={paint} strokeWidth={weight} strokeLinecap="round" strokeLinejoin="round">
        {toElements(lines)}
      </g>
    )}
    {(solid || dots) && (
      <g className="filled" fill={paint} strokeWidth={0}>
        {solid && toElements(solid)}
        {dots?.map(([cx, cy, radius = weight * 0.85]) => (
          <circle key={`${cx} ${cy}`} cx={cx} cy={cy} r={radius} />
        ))}
      </g>
    )}
  </g>
)

export const createIcon = (drawing: Drawing): IconComponent => {
  const [width, height] = drawing.box ?? [24, 24]
  // It grows with the letters beside it.
  const size = drawing.isSizeless ? {} : { width: `${width / 16}rem`, height: `${height / 16}rem` }
  // Shared by all that show the icon: a long list holds the drawing once.
  let shapes: ReactNode

  return ({ title, titleId, ...props }) => {
    shapes ??= draw(drawing)
    return (
      // biome-ignore lint/a11y/noSvgWithoutTitle: many icons stand beside a text that says it all.
      <svg
        xmlns="http://www.w3.org/2000/svg"
        viewBox={`0 0 ${width} ${height}`}
        fill="none"
        aria-labelledby={titleId}
        aria-hidden={title || props['aria-label'] ? undefined : true}
        {...size}
        {...props}
      >
        {title && <title id={titleId}>{title}</title>}
        {shapes}
      </svg>
    )
  }
}
