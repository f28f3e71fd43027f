/** For pages to which no module hands any. */
export const noFacilities = { data: [], hasFailed: false, onRetry: () => {} }
