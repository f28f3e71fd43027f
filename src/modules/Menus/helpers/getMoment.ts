/** The meal that a part of the day is for, in lower case: the back end writes it in any. */
export const getMoment = ({ name }: { name: string }) => name.toLowerCase()
