// The codes of Canada's provinces and of the United States, for addresses and payroll.

export const canadaProvinceCodes: readonly string[] = 'AB BC MB NB NL NS NT NU ON PE QC SK YT'.split(' ')

/** The 50 states, alphabetical by name: no District of Columbia and no territories. */
export const usStateCodes: readonly string[] = [
  'AL AK AZ AR CA CO CT DE FL GA HI ID IL IN IA KS KY LA ME MD MA MI MN MS MO',
  'MT NE NV NH NJ NM NY NC ND OH OK OR PA RI SC SD TN TX UT VT VA WA WV WI WY',
].flatMap((codes) => codes.split(' '))

/** An address may also lie in the District of Columbia. */
export const usAddressCodes: readonly string[] = usStateCodes.flatMap((code) => (code === 'DE' ? [code, 'DC'] : code))

/** The provinces or states that an employee's address offers for its country. */
export function addressRegionCodes(country?: string | null): readonly string[] {
  if (country === 'Canada') return canadaProvinceCodes
  return country === 'USA' ? usAddressCodes : []
}
