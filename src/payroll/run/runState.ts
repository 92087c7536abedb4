// The working record as pure steps. A run is one employee, region, period and pay frequency: nothing that the back end
// said about one run may stand under another, and totals count only while they belong to the inputs on screen.
import { type Employee, employeeName } from '@/manager/shared/employee'
import { amountOf, isFinalized, mapFields, type PayFrequency, type PayrollRecord } from '../common/payrollRecord'
import type { FinalizedPayrollRow } from '../ledger/finalizedPayrollRow'
import { PAY_FREQUENCY_LABELS } from '../periods/payPeriods'
import { payrollRegionStates } from '../shared/payrollRegions'
import { ENTERED_FIELDS, mergeCalculatedPayroll } from './calculationRequests'
import { codeIn, type PayrollChoice, profileAmounts, runFieldsOf, usualInputs } from './payrollChoice'

type Field = keyof PayrollRecord

const AMOUNTS = new Set<Field>([...ENTERED_FIELDS, 'vacation_pay'])

/** Goes with a calculate request, and tells on its return what has happened since. */
export interface Ticket {
  run: number
  revision: number
}

export interface RunState {
  choice: PayrollChoice
  /** The pay frequency of the runs to come, since the choice may show the one under which a period was finalized. */
  usualFrequency: PayFrequency
  record: PayrollRecord | null
  /** Counts the runs. */
  run: number
  /** Counts the changes to this run's inputs. */
  revision: number
  /** The revision in which each field was last changed. */
  editedIn: Partial<Record<Field, number>>
  /** Those of them that the employee's profile has filled in. What was finalized holds against them. */
  filled: readonly Field[]
  /** Amounts whose text is no number. The record holds 0 for them, which is not what the manager meant. */
  mistyped: readonly Field[]
  /** What was typed into this pay earlier, or stood in it when it was deleted. */
  enteredBefore: PayrollRecord
  /** The id of the period's newest finalization at the time of the preview. */
  lastFinalization?: number | null
  /** The revision to which the totals belong; null before the run's preview. */
  calculatedIn: number | null
  isPreviewing: boolean
  /** The one recalculation whose answer is still wanted. */
  awaited: Ticket | null
  hasFailed: boolean
}

export const openRun = (choice: PayrollChoice, record: PayrollRecord | null = null, run = 0): RunState => ({
  choice,
  usualFrequency: choice.payFrequency,
  record,
  run,
  revision: 0,
  editedIn: {},
  filled: [],
  mistyped: [],
  enteredBefore: {},
  calculatedIn: null,
  isPreviewing: false,
  awaited: null,
  hasFailed: false,
})

export const ticketOf = ({ run, revision }: RunState): Ticket => ({ run, revision })

/** What was entered before any preview is meant for the period that is chosen next; what a preview held was its period's. */
const isPreviewed = ({ calculatedIn, isPreviewing }: RunState) => isPreviewing || calculatedIn !== null

function firstRecord(choice: PayrollChoice, state: RunState): PayrollRecord | null {
  const { choice: before, record } = state
  const { employee } = choice
  const isSameEmployee = employee?.id === before.employee?.id
  if (!employee || (isSameEmployee && !record)) return null
  const kept = isSameEmployee && !isPreviewed(state) ? record : null
  const keptNames: Field[] =
    choice.region === before.region ? ['rate', 'vacation_percent', 'include_vacation_in_gross'] : ['rate']
  return {
    ...runFieldsOf(choice),
    employee_name: employeeName(employee),
    name: employeeName(employee),
    ...usualInputs(choice),
    ...(kept && (mapFields(keptNames, (name) => kept[name]) as PayrollRecord)),
  }
}

const runKeyOf = ({ employee, region, startDate, endDate, payFrequency }: PayrollChoice) =>
  [employee?.id, region, startDate, endDate, payFrequency].join()

/** The choice for a next run: what a preview has put into it was its period's. */
function nextChoice(state: RunState): PayrollChoice {
  const { choice, usualFrequency } = state
  const ownCode = isPreviewed(state) && codeIn(choice.region, choice.employee)
  return { ...choice, code: ownCode || choice.code, payFrequency: usualFrequency }
}

/** Another employee, region, date or pay frequency starts a new run. */
export function resetPayrollRunFields(state: RunState, changes: Partial<PayrollChoice>): RunState {
  if (runKeyOf({ ...state.choice, ...changes }) === runKeyOf(state.choice)) return state
  const choice = { ...nextChoice(state), ...changes }
  return openRun(choice, firstRecord(choice, state), state.run + 1)
}

export const emptyRecord = (state: RunState) => openRun(nextChoice(state), null, state.run + 1)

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
    filled: state.filled.filter((name) => !names.includes(name)),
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

/** What the manager has typed into this run. */
export const typedFields = ({ editedIn, filled }: RunState) =>
  (Object.keys(editedIn) as Field[]).filter((name) => !filled.includes(name))

/** The amounts that the manager has typed into a previewed run, to be there again when it is. */
export function typedAmounts(state: RunState): PayrollRecord {
  const isKept = (name: Field) => AMOUNTS.has(name) && !state.mistyped.includes(name)
  const names = isPreviewed(state) ? typedFields(state).filter(isKept) : []
  return mapFields(names, (name) => state.record?.[name]) as PayrollRecord
}

/**
 * The employee's full record has arrived: its wage and its recurring deductions take the place of the list's, where nobody
 * has typed. A finalized period stays as it was finalized.
 */
export function receiveProfile(state: RunState, profile: Employee): RunState {
  const { choice, record } = state
  if (!choice.employee || choice.employee.id !== profile.id) return state
  const employee = { ...choice.employee, ...profile }
  const known = { ...state, choice: { ...choice, employee } }
  if (!record || isFinalized(record)) return known
  const typed = typedFields(state)
  const usual = { ...profileAmounts(profile), rate: amountOf(employee.hourly_rate) }
  const names = (Object.keys(usual) as (keyof typeof usual)[]).filter(
    (name) => !typed.includes(name) && record[name] !== usual[name],
  )
  if (!names.length) return known
  const edited = editFields(
    known,
    mapFields(names, (name) => usual[name]),
  )
  return { ...edited, filled: [...edited.filled, ...names] }
}

/** Another pay frequency is a new run, to which it belongs whatever the period was finalized under. */
export const choosePayFrequency = (state: RunState, payFrequency: PayFrequency) =>
  editFields(resetPayrollRunFields(state, { payFrequency }), { pay_frequency: payFrequency })

/** With the place and the pay frequency under which the period was finalized, unless the manager has chosen others. */
export function asFinalized(state: RunState, { province = '', pay_frequency = '' }: FinalizedPayrollRow): RunState {
  const { choice, editedIn } = state
  const isPlace = !('province' in editedIn) && payrollRegionStates[choice.region].includes(province)
  const isFrequency = !('pay_frequency' in editedIn) && Object.hasOwn(PAY_FREQUENCY_LABELS, pay_frequency)
  return {
    ...state,
    choice: {
      ...choice,
      ...(isPlace && { code: province }),
      ...(isFrequency && { payFrequency: pay_frequency as PayFrequency }),
    },
  }
}

function settle(state: RunState, ticket: Ticket, calculated: PayrollRecord): RunState {
  const edited = isFinalized(calculated) ? typedFields(state) : (Object.keys(state.editedIn) as Field[])
  const editedSince = edited.filter((name) => state.record && (state.editedIn[name] ?? 0) > ticket.revision)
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
