import type { IconNode } from 'lucide'
import { type ComponentType, createElement, type ReactNode, type SVGProps } from 'react'

export interface IconProps extends SVGProps<SVGSVGElement> {
  title?: string
  titleId?: string
}

export type IconComponent = ComponentType<IconProps>

interface Drawing {
  /** Width and height of the grid, and the size when nobody gives another. */
  box?: [width: number, height: number]
  /** No size of its own: the place where it stands gives it. */
  isSizeless?: boolean
  /** "current" is no paint: such a drawing shows only where a style rule paints it. */
  paint?: 'currentColor' | 'current' | '#283897' | '#2F3B8B'
  weight?: number
  /** Outlines from the icon library, and those drawn here. */
  shapes?: IconNode
  lines?: string
  solid?: string
  /** The small dot that makes the drawings one family. */
  dot?: [x: number, y: number]
}

const draw = ({ paint = 'currentColor', weight = 1.5, shapes, lines, solid, dot }: Drawing) => (
  <>
    {(shapes || lines) && (
      <g stroke={paint} strokeWidth={weight} strokeLinecap="round" strokeLinejoin="round">
        {shapes?.map(([tag, attributes], index) =>
          createElement(tag, { ...attributes, key: index }),
        )}
        {lines && <path d={lines} />}
      </g>
    )}
    {(solid || dot) && (
      <g className="filled" fill={paint} fillRule="evenodd" strokeWidth={0}>
        {solid && <path d={solid} />}
        {dot && <circle cx={dot[0]} cy={dot[1]} r={weight * 0.85} />}
      </g>
    )}
  </>
)

export const createIcon = (drawing: Drawing): IconComponent => {
  const [width, height] = drawing.box ?? [24, 24]
  const size = drawing.isSizeless ? {} : { width, height }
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
        {...size}
        {...props}
      >
        {title && <title id={titleId}>{title}</title>}
        {shapes}
      </svg>
    )
  }
}
