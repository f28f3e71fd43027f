/** What is chosen of a dish, as people read it: the text that tells lines apart has no blank between groups. */
export const writeModifiers = (displayText = '') =>
  displayText.replace(/;$/, '').replaceAll(/;(?=\S)/g, '; ')
