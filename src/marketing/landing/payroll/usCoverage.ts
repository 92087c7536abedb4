/*
 * Turns the set of states without a wage income tax into text for the U.S. page, keeping the set's
 * own order.
 */
import { noIncomeTaxStates } from '@/payroll/shared/payrollRegions'

export const finalizeStates = [...noIncomeTaxStates].join(', ')

export const usCoverageNotice =
  `* U.S. payroll can be finalized in ${finalizeStates}; other states run in raw preview only.\n` +
  '* Local and city taxes, WA PFML and WA Cares are handled outside Korvanta.'
