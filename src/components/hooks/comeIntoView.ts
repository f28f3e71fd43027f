/** A `ref` for what answers a press: nobody has to look for it above or below. */
export const comeIntoView = (element: HTMLElement | null) =>
  element?.scrollIntoView({ block: 'center' })
