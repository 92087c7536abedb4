// Amounts that the browser keeps for one employee and month until the manager signs out, to enter them again.
import { getCompanyId } from '@/core/http/companyId'
import { isRecord } from '@/core/isRecord'
import { PAYROLL_TEMPLATES } from '@/core/session/storedSession'
import { localStore } from '@/core/storage'
import { amountOf, isVacationInGross, mapFields, type PayrollRecord } from '../common/payrollRecord'
import { ENTERED_FIELDS } from '../run/calculationRequests'
import { profileAmounts } from '../run/payrollChoice'

const keyOf = ({ recruiter_id, month }: PayrollRecord) =>
  `${PAYROLL_TEMPLATES}${getCompanyId()}-${recruiter_id}-${month}`

/** Wage and recurring deductions are the profile's, which may have changed since. */
const TEMPLATE_FIELDS = ENTERED_FIELDS.filter((name) => !(name in profileAmounts(null)))

/** False when the browser would not store it. */
export const saveTemplate = (record: PayrollRecord) =>
  localStore.set(keyOf(record), JSON.stringify(record, TEMPLATE_FIELDS))

function readTemplate(record: PayrollRecord): PayrollRecord | null {
  try {
    const stored: unknown = JSON.parse(localStore.get(keyOf(record)) ?? '')
    return isRecord(stored) ? stored : null
  } catch {
    return null
  }
}

/** Only what the manager had entered: the period, the hours and the results were another run's. */
export function loadTemplate(record: PayrollRecord): PayrollRecord | null {
  const template = readTemplate(record)
  if (!template) return null
  return mapFields(
    TEMPLATE_FIELDS.filter((name) => name in template),
    (name) => (name === 'include_vacation_in_gross' ? isVacationInGross(template) : amountOf(template[name])),
  ) as PayrollRecord
}
