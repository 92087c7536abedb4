// The working record as pure steps. A run is one employee, region, period and pay frequency: nothing that the back end
// said about one run may stand under another, and totals count only while they belong to the inputs on screen.
import { type Employee, employeeName } from '@/manager/shared/employee'
import { amountOf, mapFields, PAYROLL_ONE_OFF_FIELDS, type PayrollRecord } from '../common/payrollRecord'
import { mergeCalculatedPayroll } from './calculationRequests'
import { employeeDeductionDefaults, type PayrollChoice, runFieldsOf, vacationDefaultsOf } from './payrollChoice'

type Field = keyof PayrollRecord

/** Goes with a calculate request, and tells on its return what has happened since. */
export interface Ticket {
  run: number
  revision: number
}

export interface RunState {
  choice: PayrollChoice
  record: PayrollRecord | null
  /** Counts the runs. */
  run: number
  /** Counts the changes to this run's inputs. */
  revision: number
  /** The revision in which each field was last changed. */
  editedIn: Partial<Record<Field, number>>
  /** Amounts whose text is no number. The record holds 0 for them, which is not what the manager meant. */
  mistyped: readonly Field[]
  /** The revision to which the totals belong; null before the run's preview. */
  calculatedIn: number | null
  isPreviewing: boolean
  /** The one recalculation whose answer is still wanted. */
  awaited: Ticket | null
  hasFailed: boolean
}

export const openRun = (choice: PayrollChoice, record: PayrollRecord | null = null, run = 0): RunState => ({
  choice,
  record,
  run,
  revision: 0,
  editedIn: {},
  mistyped: [],
  calculatedIn: null,
  isPreviewing: false,
  awaited: null,
  hasFailed: false,
})

export const ticketOf = ({ run, revision }: RunState): Ticket => ({ run, revision })

function firstRecord(choice: PayrollChoice, { choice: before, record }: RunState): PayrollRecord | null {
  const { employee } = choice
  const isSameEmployee = employee?.id === before.employee?.id
  if (!employee || (isSameEmployee && !record)) return null
  const kept = isSameEmployee ? record : null
  const vacation =
    kept && choice.region === before.region
      ? { vacation_percent: kept.vacation_percent, include_vacation_in_gross: kept.include_vacation_in_gross }
      : vacationDefaultsOf(choice)
  return {
    ...runFieldsOf(choice),
    employee_name: employeeName(employee),
    name: employeeName(employee),
    rate: kept?.rate ?? amountOf(employee.hourly_rate),
    ...vacation,
    ...mapFields(PAYROLL_ONE_OFF_FIELDS, () => 0),
    ...employeeDeductionDefaults(employee),
  }
}

const runKeyOf = ({ employee, region, startDate, endDate, payFrequency }: PayrollChoice) =>
  [employee?.id, region, startDate, endDate, payFrequency].join()

/** Another employee, region, date or pay frequency starts a new run. */
export function resetPayrollRunFields(state: RunState, changes: Partial<PayrollChoice>): RunState {
  const choice = { ...state.choice, ...changes }
  if (runKeyOf(choice) === runKeyOf(state.choice)) return state
  return openRun(choice, firstRecord(choice, state), state.run + 1)
}

export const emptyRecord = ({ choice, run }: RunState) => openRun(choice, null, run + 1)

/** NaN stands for an amount that was mistyped. */
export function editFields(state: RunState, fields: PayrollRecord): RunState {
  const revision = state.revision + 1
  const names = Object.keys(fields) as Field[]
  const mistyped = names.filter((name) => Number.isNaN(fields[name]))
  return {
    ...state,
    revision,
    record: state.record && { ...state.record, ...fields, ...mapFields<string, number>(mistyped, () => 0) },
    editedIn: { ...state.editedIn, ...mapFields(names, () => revision) },
    mistyped: [...state.mistyped.filter((name) => !names.includes(name)), ...mistyped],
  }
}

/** The record as its fields show it: a mistyped amount is NaN again. */
export const asTyped = (record: PayrollRecord, { mistyped }: RunState): PayrollRecord => ({
  ...record,
  ...mapFields<string, number>(mistyped, () => Number.NaN),
})

/** Another province or state is an edit, not a new run. */
export function chooseCode(state: RunState, code: string): RunState {
  const choice = { ...state.choice, code }
  const { province, state: usState } = runFieldsOf(choice)
  return editFields({ ...state, choice }, { province, state: usState })
}

/** The employee's full record has arrived: its recurring deductions take the place of the list's, where nobody has typed. */
export function receiveProfile(state: RunState, profile: Employee): RunState {
  const { choice, record, editedIn } = state
  if (!choice.employee || choice.employee.id !== profile.id) return state
  const known = { ...state, choice: { ...choice, employee: { ...choice.employee, ...profile } } }
  const changes = Object.entries(employeeDeductionDefaults(profile)).filter(
    ([name, amount]) => record && !(name in editedIn) && record[name as Field] !== amount,
  )
  return changes.length ? editFields(known, Object.fromEntries(changes)) : known
}

function settle(state: RunState, ticket: Ticket, calculated: PayrollRecord): RunState {
  const editedSince = (Object.keys(state.editedIn) as Field[]).filter(
    (name) => state.record && (state.editedIn[name] ?? 0) > ticket.revision,
  )
  const typed = mapFields(editedSince, (name) => state.record?.[name]) as PayrollRecord
  const record = { ...calculated, ...typed, ...runFieldsOf(state.choice) }
  return { ...state, record, awaited: null, hasFailed: false }
}

export function receivePreview(state: RunState, ticket: Ticket, sent: PayrollRecord, answer: PayrollRecord): RunState {
  if (ticket.run !== state.run) return state
  const settled = settle(state, ticket, mergeCalculatedPayroll(sent, answer))
  return { ...settled, calculatedIn: ticket.revision, isPreviewing: false }
}

export function receiveCalculation(state: RunState, ticket: Ticket, answer: PayrollRecord): RunState {
  if (ticket !== state.awaited || !state.record) return state
  const settled = settle(state, ticket, mergeCalculatedPayroll(state.record, answer))
  return { ...settled, calculatedIn: state.calculatedIn === null ? null : ticket.revision }
}

export type TotalsState = 'current' | 'mistyped' | 'unpreviewed' | 'calculating' | 'failed' | 'owed'

/** Only `current` totals may be finalized. */
export function totalsStateOf(state: RunState): TotalsState {
  const { mistyped, isPreviewing, awaited, hasFailed, calculatedIn, revision } = state
  if (mistyped.length > 0) return 'mistyped'
  if (isPreviewing || awaited) return 'calculating'
  if (hasFailed) return 'failed'
  if (calculatedIn === null) return 'unpreviewed'
  return calculatedIn === revision ? 'current' : 'owed'
}
