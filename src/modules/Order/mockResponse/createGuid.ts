/** The same for the same number: the back end knows many of its records by such texts. */
export const createGuid = (number: number) =>
  `5f0c2d1e-0000-4000-8000-${String(number).padStart(12, '0')}`
