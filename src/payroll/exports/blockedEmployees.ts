// Why the export for a payroll provider was refused, and because of whom.
import { errorBody, errorMessage } from '@/core/http/errorMessage'

/**
 * Fields are optional because these objects come straight from the server's error body, where
 * nothing but the array around them is checked.
 */
export interface ProviderExportBlockedEmployee {
  employee_id?: number
  employee_name?: string | null
  employee_email?: string | null
  gross_pay?: number | null
  sum_earnings?: number | null
}

export type BlockingLists = Record<'missingIds' | 'grossMismatches', readonly ProviderExportBlockedEmployee[]>

/**
 * Turns a failed provider export into a message, and into a list of employees where the server
 * named them. Just the list concerned is returned, so the caller can merge it over the other one.
 */
export function readProviderRefusal(failure: unknown): { message: string; lists?: Partial<BlockingLists> } {
  const { error, employees } = errorBody(failure)
  // Without an array of employees this falls through to the general message at the end.
  if (error === 'missing_external_employee_id' && Array.isArray(employees))
    return { message: 'Provider export blocked: missing external employee IDs.', lists: { missingIds: employees } }
  if (error === 'gross_pay_mismatch_sum_of_earnings' && Array.isArray(employees))
    return {
      message: 'Provider export blocked: gross pay does not match earnings columns.',
      lists: { grossMismatches: employees },
    }
  if (error === 'no_provider_import_rows_after_filters')
    return { message: 'No provider import rows found (all employees had 0 gross pay or were not finalized).' }
  return { message: errorMessage(failure, 'Provider CSV export failed.') }
}

const MOST_LISTED = 10

/**
 * An empty name counts as missing too: employee 12 without one becomes "Employee #12".
 */
export const nameOfBlocked = ({ employee_name, employee_id }: ProviderExportBlockedEmployee) =>
  employee_name || `Employee #${employee_id}`

function lineOf(employee: ProviderExportBlockedEmployee) {
  // The defaults turn undefined into null, so one test covers both, and a gross pay of 0 is still
  // shown.
  const { employee_email, gross_pay = null, sum_earnings = null } = employee
  const parts = [
    nameOfBlocked(employee),
    employee_email && `(${employee_email})`,
    gross_pay !== null && sum_earnings !== null && `— gross ${gross_pay}, earnings sum ${sum_earnings}`,
  ]
  return parts.filter(Boolean).join(' ')
}

export function blockedLines(employees: readonly ProviderExportBlockedEmployee[]): string[] {
  // With 12 employees, ten lines and "…and 2 more"; with exactly 10, no extra line.
  const lines = employees.slice(0, MOST_LISTED).map(lineOf)
  return employees.length > MOST_LISTED ? [...lines, `…and ${employees.length - MOST_LISTED} more`] : lines
}
