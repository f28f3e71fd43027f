/** An image of the back end, for the `src` of an element. */
export const toDataUri = ({ mimeType, content }: { mimeType: string; content: string }) =>
  `data:${mimeType};base64, ${content}`
