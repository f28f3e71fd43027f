/** How the calls of the app write dates. */
export const dateForms = {
  /** Of a calendar: "2027-02-10". */
  day: /^\d{4}-\d\d-\d\d$/,
  /** A point in time, in UTC: "2027-02-10T11:00:00.000Z". */
  moment: /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}Z$/,
}
