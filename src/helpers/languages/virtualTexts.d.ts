declare module 'virtual:texts' {
  type Load = () => Promise<{ default: import('./fillTexts').Texts }>
  const loaders: { 'en-US': Load; [languageCode: string]: Load }
  export default loaders
}
