/** Gives the page the colours of the brand back. */
export const removeTheme = () => {
  const { style } = document.documentElement
  for (const name of [...style].filter(name => /^--(color|default)-/.test(name))) {
    style.removeProperty(name)
  }
}
