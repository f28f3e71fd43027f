export const decodeBase64 = (content: string) =>
  Uint8Array.from(atob(content), letter => letter.charCodeAt(0))
