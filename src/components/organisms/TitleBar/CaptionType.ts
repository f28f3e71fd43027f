/**
 * The kinds of caption, as constants and as a type of their values.
 */
export const CaptionType = { DISPLAY_CURRENT_SITE: 'level1', DISPLAY_PAGE_TITLE: 'level2' } as const
export type CaptionType = (typeof CaptionType)[keyof typeof CaptionType]
