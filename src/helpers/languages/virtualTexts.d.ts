/**
 * Types the virtual module that holds two loaders of texts per language.
 */
declare module 'virtual:texts' {
  type Load = () => Promise<{ default: import('./fillTexts').Texts }>
  type Language = { first: Load; others: Load }
  const loaders: { 'en-US': Language; [languageCode: string]: Language }
  export default loaders
}
