/** Emojis that texts ask for by a placeholder. */
export const EMOJI_CODE_POINTS = {
  wave: 0x1f44b,
  confused: 0x1f615,
  party: 0x1f389,
  speech: 0x1f4ac,
} as const
