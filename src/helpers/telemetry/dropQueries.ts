const queries = /(\/[^\s?#"']*)[?#][^\s"')]*/g

/** Cuts the query off every address in a report: it can name users and carry keys. */
export const dropQueries = (report: object) => {
  for (const [name, value] of Object.entries(report)) {
    if (typeof value === 'string') Object.assign(report, { [name]: value.replace(queries, '$1') })
    else if (value instanceof Object) dropQueries(value)
  }
}
