/**
 * The texts of a sentence and the numbers of its blanks, up to the first blank that the user has
 * still to pass: what comes after it stays hidden.
 */
export const getShownPieces = (
  sentence: string,
  current: number,
  answers: Partial<Record<number, unknown>>,
) => {
  const pieces = sentence
    .split(/\{(\d)\}/)
    .map((piece, index) => (index % 2 ? Number(piece) : piece))
  const last = pieces.findIndex(
    piece => typeof piece === 'number' && current <= piece && !answers[piece + 1],
  )
  return last < 0 ? pieces : pieces.slice(0, last + 1)
}
