// The payroll regions with their provinces and states, and each region's vacation pay defaults.
import { canadaProvinceCodes, usStateCodes } from '@/manager/shared/regionCodes'

export const payrollRegionOptions = [
  { value: 'ca', label: 'Canada (ex-QC)' },
  { value: 'qc', label: 'Québec' },
  { value: 'us', label: 'United States' },
  { value: 'other', label: 'Other' },
] as const

export type PayrollRegion = (typeof payrollRegionOptions)[number]['value']

export const payrollRegionStates: Record<PayrollRegion, readonly string[]> = {
  ca: canadaProvinceCodes.filter((code) => code !== 'QC'),
  qc: ['QC'],
  us: usStateCodes,
  other: [],
}

/** The states without an income tax on wages: the only US states in which a payroll may be finalized. */
export const noIncomeTaxStates: ReadonlySet<string> = new Set(['AK', 'FL', 'NV', 'SD', 'TX', 'WA', 'WY', 'TN', 'NH'])

/** Payroll of any other state can only be previewed. */
export const isPreviewOnly = (region: string, state: string) =>
  region === 'us' && state !== '' && !noIncomeTaxStates.has(state.toUpperCase())

export function defaultVacationPercent(region?: string | null, province: string | null = ''): number {
  if (region === 'qc' || (region === 'ca' && province === 'QC')) return 6
  return region === 'ca' ? 4 : 0
}

export const vacationInGrossByDefault = (region?: string | null) => region === 'us'
