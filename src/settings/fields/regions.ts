import { canadaProvinceCodes, usAddressCodes } from '@/manager/shared/regionCodes'

export const upperCase = (code: string | null | undefined) => (code ?? '').toUpperCase()

/** Québec has its own sales tax and payroll rules, so it stands in the place of a country. */
export const isCanada = (country: string | null | undefined) => /^(CA|QC$)/.test(upperCase(country))
export const isUnitedStates = (country: string | null | undefined) => upperCase(country).startsWith('US')

const outsideQuebec = canadaProvinceCodes.filter((code) => code !== 'QC')
const PROVINCES: Record<string, readonly string[]> = { CA: outsideQuebec, QC: ['QC'], US: usAddressCodes }

/** The provinces or states that the company profile offers for a country. */
export const profileProvinceCodes = (country: string | null | undefined) => PROVINCES[upperCase(country)] ?? []

/** The regions that a tax country offers; where there are none, any code may be typed. */
export const taxRegionChoices = (country: string) =>
  country === 'CA' ? [...outsideQuebec, 'QC'] : profileProvinceCodes(country)

/** What is left of a region when another country is chosen. */
export const keptRegion = (region: string | null | undefined, offered: readonly string[]) =>
  offered.find((code) => code === region) ?? ''

export const codeOptions = (codes: readonly string[]) => codes.map((value) => ({ value, label: value }))
