interface Pin {
  /** Names of style variables. */
  body: string
  line: string
  pointerRadius?: number
  /** Elements of SVG, on a square of 48 by 48. */
  drawing: string
}

/** A marker's image, in the colours that the theme has at this moment. */
export const createPin = ({ body, line, pointerRadius = 0, drawing }: Pin) => {
  const style = getComputedStyle(document.documentElement)
  const [fill, stroke] = [body, line].map(name => style.getPropertyValue(name).trim())
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="48" height="54" viewBox="0 0 48 54" fill="none">
    <g fill="${fill}">
      <rect width="48" height="48" rx="8"/>
      <rect x="18" y="47.6567" width="8" height="8" rx="${pointerRadius}" transform="rotate(-45 18 47.6567)"/>
    </g>
    <g stroke="${stroke}" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round">${drawing}</g>
  </svg>`
  return `data:image/svg+xml;charset=UTF-8;base64,${btoa(svg)}`
}
