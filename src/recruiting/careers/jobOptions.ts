/**
 * Supplies the fixed choices of the careers filters: places, job categories, employment types and
 * work arrangements. Places are written as compact tables from code to name and turned into option
 * lists once, when the module loads. The region list depends on the country, so callers ask for it
 * by country code. Labels are for display, while codes and values are what the filters hold.
 */
export interface PlaceOption {
  code: string
  label: string
}

/**
 * The value is what the filters hold and the address carries, so changing one breaks links that
 * visitors have saved; a label may change freely.
 */
export interface JobOption {
  value: string
  label: string
}

/**
 * The options keep the order in which the table is written, since keys made of letters keep their
 * order of insertion.
 */
const places = (labels: Record<string, string>): PlaceOption[] =>
  Object.entries(labels).map(([code, label]) => ({ code, label }))

/**
 * The order here is the order of the options; it is not alphabetical.
 */
export const countryOptions = places({
  CA: 'Canada',
  US: 'United States',
  GB: 'United Kingdom',
  DE: 'Germany',
  FR: 'France',
  IN: 'India',
  AU: 'Australia',
  AE: 'United Arab Emirates',
  SA: 'Saudi Arabia',
  EG: 'Egypt',
})

/**
 * Codes are unique only within one table.
 */
const canadaProvinceOptions = places({
  AB: 'Alberta',
  BC: 'British Columbia',
  MB: 'Manitoba',
  NB: 'New Brunswick',
  NL: 'Newfoundland and Labrador',
  NS: 'Nova Scotia',
  NT: 'Northwest Territories',
  NU: 'Nunavut',
  ON: 'Ontario',
  PE: 'Prince Edward Island',
  QC: 'Quebec',
  SK: 'Saskatchewan',
  YT: 'Yukon',
})

/**
 * Some codes also stand for countries: `CA` is California here and Canada among the countries,
 * `DE` is Delaware here and Germany there. Look a code up only in the list it belongs to.
 */
const usStateOptions = places({
  AL: 'Alabama',
  AK: 'Alaska',
  AZ: 'Arizona',
  AR: 'Arkansas',
  CA: 'California',
  CO: 'Colorado',
  CT: 'Connecticut',
  DE: 'Delaware',
  DC: 'District of Columbia',
  FL: 'Florida',
  GA: 'Georgia',
  HI: 'Hawaii',
  ID: 'Idaho',
  IL: 'Illinois',
  IN: 'Indiana',
  IA: 'Iowa',
  KS: 'Kansas',
  KY: 'Kentucky',
  LA: 'Louisiana',
  ME: 'Maine',
  MD: 'Maryland',
  MA: 'Massachusetts',
  MI: 'Michigan',
  MN: 'Minnesota',
  MS: 'Mississippi',
  MO: 'Missouri',
  MT: 'Montana',
  NE: 'Nebraska',
  NV: 'Nevada',
  NH: 'New Hampshire',
  NJ: 'New Jersey',
  NM: 'New Mexico',
  NY: 'New York',
  NC: 'North Carolina',
  ND: 'North Dakota',
  OH: 'Ohio',
  OK: 'Oklahoma',
  OR: 'Oregon',
  PA: 'Pennsylvania',
  RI: 'Rhode Island',
  SC: 'South Carolina',
  SD: 'South Dakota',
  TN: 'Tennessee',
  TX: 'Texas',
  UT: 'Utah',
  VT: 'Vermont',
  VA: 'Virginia',
  WA: 'Washington',
  WV: 'West Virginia',
  WI: 'Wisconsin',
  WY: 'Wyoming',
})

/** Only Canada and the United States have a list of regions. */
export function regionOptionsOf(country: string): PlaceOption[] {
  // A country without a list, or no country at all, gives an empty list, and `placeLabel` then
  // shows a region under its bare code.
  if (country === 'CA') return canadaProvinceOptions
  return country === 'US' ? usStateOptions : []
}

/**
 * Every country but the United States gets the Canadian wording, including those for which
 * `regionOptionsOf` has no list.
 */
export const regionFieldLabel = (country: string) => (country === 'US' ? 'State' : 'Province/Territory')

/** A place's name; its code when the list does not know it. */
export const placeLabel = (options: PlaceOption[], code: string) =>
  options.find((option) => option.code === code)?.label ?? code

/** Each is value and label at once. */
export const jobCategories = [
  'Administration',
  'Customer Support',
  'Design',
  'Engineering',
  'Finance',
  'Healthcare',
  'Human Resources',
  'Legal',
  'Marketing',
  'Operations',
  'Product',
  'Sales',
  'Skilled Trades',
  'Supply Chain',
  'Other',
]

/**
 * The order counts beyond the menu: `chosenOptions` shows the chosen values in it, whatever their
 * order in the address.
 */
export const employmentTypeOptions: JobOption[] = [
  { value: 'full_time', label: 'Full-time' },
  { value: 'part_time', label: 'Part-time' },
  { value: 'contract', label: 'Contract' },
  { value: 'temporary', label: 'Temporary' },
  { value: 'internship', label: 'Internship' },
  { value: 'seasonal', label: 'Seasonal' },
  { value: 'on_call', label: 'On-call' },
  { value: 'direct_hire', label: 'Direct hire' },
]

/**
 * A value missing here still works as a filter, but its chip shows the bare value after the known
 * ones.
 */
export const workArrangementOptions: JobOption[] = [
  { value: 'onsite', label: 'On-site' },
  { value: 'hybrid', label: 'Hybrid' },
  { value: 'remote', label: 'Remote' },
]
