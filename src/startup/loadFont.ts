const address = 'https://fonts.googleapis.com/css2?family=Open+Sans:wght@400..700&display=swap'

/** Until the font is there, and without a network, the system's own one does. */
export const loadFont = () => {
  const link = document.createElement('link')
  link.rel = 'stylesheet'
  // Otherwise the service worker can't tell a good answer from a failure, and keeps neither.
  link.crossOrigin = 'anonymous'
  link.href = address
  document.head.append(link)
}
