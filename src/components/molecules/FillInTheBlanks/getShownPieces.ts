/**
 * The texts of a sentence and the numbers of its blanks, up to the last blank that is filled or asked
 * for: languages put them in another order, and what comes after them stays hidden.
 */
export const getShownPieces = (
  sentence: string,
  current: number,
  answers: Partial<Record<number, unknown>>,
) => {
  const pieces = sentence
    .split(/\{(\d)\}/)
    .map((piece, index) => (index % 2 ? Number(piece) : piece))
  const isAsked = pieces.includes(current)
  const last = pieces.findLastIndex(
    piece => typeof piece === 'number' && (piece === current || answers[piece]),
  )
  return isAsked ? pieces.slice(0, last + 1) : pieces
}
