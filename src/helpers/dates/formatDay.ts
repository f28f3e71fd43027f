/** A day as the back end and the filters write it: "2023-02-10". */
export const formatDay = (date: Date) => {
  const [month, day] = [date.getMonth() + 1, date.getDate()].map(part => `${part}`.padStart(2, '0'))
  return `${date.getFullYear()}-${month}-${day}`
}
