/**
 * Compares exactly: "get" in lower case counts as a write.
 */
export const isRead = (method: string) => ['GET', 'HEAD', 'OPTIONS'].includes(method)
