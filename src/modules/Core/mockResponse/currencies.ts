/**
 * Builds the sample currencies that the sites carry; each gets an exchange rate of 1 and a
 * precision of 2.
 */
const create = (isoCode: string, currencySymbol: string, currencyName: string) => ({
  currencyName,
  currencySymbol,
  isoCode,
  exchangeRate: 1,
  precision: 2,
})

export const euro = create('EUR', '€', 'Euro')
export const pound = create('GBP', '£', 'Pound Sterling')
export const australianDollar = create('AUD', '$', 'Australian Dollar')
export const krona = create('SEK', 'kr', 'Swedish Krona')
