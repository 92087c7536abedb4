// The records that are sent to be calculated, and how an answer is read.
import {
  amountOf,
  isFinalized,
  mapFields,
  PAYROLL_ONE_OFF_FIELDS,
  type PayrollRecord,
  RECURRING_DEDUCTION_FIELDS,
} from '../common/payrollRecord'
import { type PayrollChoice, runFieldsOf, usualInputs } from './payrollChoice'

const pick = (record: PayrollRecord, names: readonly (keyof PayrollRecord)[]) =>
  mapFields(names, (name) => record[name]) as PayrollRecord

/** A state in the United States, a province elsewhere. */
function placeIn({ region, state, province }: PayrollRecord): PayrollRecord {
  return region === 'us' ? { region, state } : { region, province }
}

export function generateRequest(choice: PayrollChoice): PayrollRecord {
  const run = runFieldsOf(choice)
  return { ...pick(run, ['recruiter_id', 'start_date', 'end_date', 'pay_frequency']), ...placeIn(run) }
}

/**
 * The generated record, with what the manager has already entered laid over it. Of a finalized period only what was typed
 * since takes the place of what was finalized. The hours are always the back end's.
 */
export function previewRequest(
  choice: PayrollChoice,
  working: PayrollRecord | null,
  generated: PayrollRecord,
  typed: readonly (keyof PayrollRecord)[] = [],
) {
  const fallbacks: PayrollRecord = usualInputs(choice)
  const inputs = mapFields(Object.keys(fallbacks) as (keyof PayrollRecord)[], (name) => {
    const [first, second] =
      isFinalized(generated) && !typed.includes(name) ? [generated, working] : [working, generated]
    return first?.[name] ?? second?.[name] ?? fallbacks[name]
  }) as PayrollRecord
  const id = generated.id ?? generated.payroll_id
  const name = generated.recruiter_name || generated.employee_name || generated.name || ''
  return {
    ...generated,
    ...inputs,
    ...(typed.includes('vacation_pay') && { vacation_pay: working?.vacation_pay }),
    ...runFieldsOf(choice),
    id,
    payroll_id: id,
    employee_name: name,
    name,
    hours_worked: generated.hours_worked ?? 0,
  } satisfies PayrollRecord
}

const ENTERED_AMOUNTS = [
  ...PAYROLL_ONE_OFF_FIELDS.filter((name) => name !== 'attendance_bonus' && name !== 'performance_bonus'),
  ...RECURRING_DEDUCTION_FIELDS,
  'rate',
  'vacation_percent',
] as const

/** What the manager can edit, less `vacation_pay`, which is a result as long as nobody types into it. */
export const ENTERED_FIELDS = [...ENTERED_AMOUNTS, 'include_vacation_in_gross'] as const

const EARLIER_RESULTS = [
  'vacation_pay',
  'retirement_employer',
  'rrsp',
  'rrsp_employer',
  'fica_amount',
  'medicare_amount',
] as const

const inputsOf = (record: PayrollRecord): PayrollRecord => ({
  ...pick(record, ['recruiter_id', 'start_date', 'end_date', 'month', 'pay_frequency', 'include_vacation_in_gross']),
  ...placeIn(record),
  ...mapFields(ENTERED_AMOUNTS, (name) => amountOf(record[name])),
})

export const automaticRequest = (record: PayrollRecord): PayrollRecord => ({
  ...inputsOf(record),
  ...mapFields([...EARLIER_RESULTS, 'hours_worked'], (name) => amountOf(record[name])),
})

export const onDemandRequest = (record: PayrollRecord): PayrollRecord => ({
  ...inputsOf(record),
  ...pick(record, [...EARLIER_RESULTS, 'retirement', 'fica', 'medicare']),
})

export const canRecalculateAutomatically = ({
  recruiter_id,
  rate,
  hours_worked,
  start_date,
  end_date,
}: PayrollRecord) => [recruiter_id, rate, hours_worked, start_date, end_date].every(Boolean)

const KINDS_OF_HOURS = [
  ['regular_hours', 'regularHours'],
  ['overtime_hours', 'overtimeHours'],
  ['holiday_hours', 'holidayHours'],
  ['parental_leave_hours', 'parentalLeaveHours'],
] as const

function hoursWorkedOf(sent: PayrollRecord, answer: PayrollRecord): number {
  const total = answer.hours_worked ?? answer.total_hours ?? answer.totalHours ?? sent.total_hours ?? sent.hours_worked
  const kinds = KINDS_OF_HOURS.map(([name, other]) => answer[name] ?? answer[other] ?? sent[name] ?? sent[other])
  return amountOf(total) || kinds.reduce<number>((sum, hours) => sum + amountOf(hours), 0)
}

/** The answer over the record. Its id stays, and the flags of an earlier calculation never do. */
export const mergeCalculatedPayroll = (record: PayrollRecord, answer: PayrollRecord): PayrollRecord => ({
  ...record,
  ...answer,
  id: record.id,
  payroll_id: record.payroll_id,
  hours_worked: hoursWorkedOf(record, answer),
  flags: answer.flags ?? {},
})
