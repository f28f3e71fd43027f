/** Whoever has seen the introduction before sees it once more. */
export const whatsNewLastUpdate = Date.UTC(2022, 3, 20, 10)
