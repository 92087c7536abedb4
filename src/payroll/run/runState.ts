// The working record as pure steps. A run is one employee, region, period and pay frequency: nothing that the back end
// said about one run may stand under another, and totals count only while they belong to the inputs on screen.
import { type Employee, employeeName } from '@/manager/shared/employee'
import { amountOf, isFinalized, mapFields, type PayrollRecord } from '../common/payrollRecord'
import { ENTERED_FIELDS, mergeCalculatedPayroll } from './calculationRequests'
import {
  choiceOf,
  type PayrollBasis,
  type PayrollChoice,
  profileAmounts,
  runFieldsOf,
  usualInputs,
} from './payrollChoice'

type Field = keyof PayrollRecord

const AMOUNTS = new Set<Field>([...ENTERED_FIELDS, 'vacation_pay'])

/** Goes with a calculate request, and tells on its return what has happened since. */
export interface Ticket {
  run: number
  revision: number
}

export interface RunState {
  basis: PayrollBasis
  /** Always `choiceOf` the basis. */
  choice: PayrollChoice
  record: PayrollRecord | null
  /** Counts the runs. */
  run: number
  /** Counts the changes to this run's inputs. */
  revision: number
  /** The revision in which each field was last changed. */
  editedIn: Partial<Record<Field, number>>
  /** Those of them that the profile has filled in, or that were finalized since. What is finalized holds against them. */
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

export const openRun = (basis: PayrollBasis, record: PayrollRecord | null = null, run = 0): RunState => ({
  basis,
  choice: choiceOf(basis),
  record,
  run,
  revision: 0,
  editedIn: {},
  filled: [],
  mistyped: [],
  enteredBefore: {},
  lastFinalization: undefined,
  calculatedIn: null,
  isPreviewing: false,
  awaited: null,
  hasFailed: false,
})

export const ticketOf = ({ run, revision }: RunState): Ticket => ({ run, revision })

const isPreviewed = ({ calculatedIn, isPreviewing }: RunState) => isPreviewing || calculatedIn !== null

function firstRecord(choice: PayrollChoice, { choice: before, record }: RunState): PayrollRecord | null {
  const { employee } = choice
  if (!employee || (employee.id === before.employee?.id && !record)) return null
  const name = employeeName(employee)
  return { ...runFieldsOf(choice), employee_name: name, name, ...usualInputs(choice) }
}

const runKeyOf = ({ employee, region, startDate, endDate, payFrequency }: PayrollChoice) =>
  [employee?.id, region, startDate, endDate, payFrequency].join()

/** What each preview reads anew. */
const NOT_READ = { paid: undefined, paidBefore: undefined }

const payOf = ({ employee, startDate, endDate }: PayrollBasis) => [employee?.id, startDate, endDate].join()

/** Somebody has chosen otherwise, or the back end says otherwise: another employee, region, date or pay frequency is a new run. */
export function changeBasis(state: RunState, changes: Partial<PayrollBasis>): RunState {
  const { employee, picked } = state.basis
  const isOther = changes.employee !== undefined && changes.employee?.id !== employee?.id
  const isSamePay = payOf(state.basis) === payOf({ ...state.basis, ...changes })
  const basis = {
    ...state.basis,
    // A pay frequency that is chosen before anybody is meant for the days, a region for the exports.
    ...(isOther && { picked: employee ? {} : { payFrequency: picked.payFrequency } }),
    ...((isPreviewed(state) || picked.isForDays) && !isSamePay && { picked: {} }),
    ...changes,
  }
  const choice = choiceOf(basis)
  if (runKeyOf(choice) !== runKeyOf(state.choice)) {
    const next = { ...basis, ...NOT_READ }
    const opened = openRun(next, firstRecord(choiceOf(next), state), state.run + 1)
    // What is typed before any preview is meant for whatever is still to be chosen.
    const isKept = !isOther && (!isPreviewed(state) || (isSamePay && !changes.picked))
    return isKept ? editFields(opened, typedAmounts(state, choice.region)) : opened
  }
  const known = { ...state, basis, choice }
  if (choice.code === state.choice.code) return known
  const { province, state: usState } = runFieldsOf(choice)
  return editFields(known, { province, state: usState })
}

/** Still counts as previewed, so that what was chosen by hand ends with these days. */
export const emptyRecord = ({ basis, run, calculatedIn }: RunState): RunState => ({
  ...openRun({ ...basis, ...NOT_READ }, null, run + 1),
  calculatedIn,
})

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

/** What the manager has typed into this run. */
export const typedFields = ({ editedIn, filled }: RunState) =>
  (Object.keys(editedIn) as Field[]).filter((name) => !filled.includes(name))

/** The amounts that the manager has typed. Another region has vacation rules of its own. */
export function typedAmounts(state: RunState, region = state.choice.region): PayrollRecord {
  const ofRegion: Field[] = region === state.choice.region ? [] : ['vacation_percent', 'include_vacation_in_gross']
  const names = typedFields(state).filter(
    (name) => AMOUNTS.has(name) && ![...state.mistyped, ...ofRegion].includes(name),
  )
  return mapFields(names, (name) => state.record?.[name]) as PayrollRecord
}

/** Takes the place of what stands there, where nobody has typed. A finalized period stays as it was finalized. */
export function fillIn(state: RunState, usual: PayrollRecord): RunState {
  const { record } = state
  if (!record || isFinalized(record)) return state
  const typed = typedFields(state)
  const names = (Object.keys(usual) as Field[]).filter((name) => !typed.includes(name) && record[name] !== usual[name])
  if (!names.length) return state
  const edited = editFields(state, mapFields(names, (name) => usual[name]) as PayrollRecord)
  return { ...edited, filled: [...edited.filled, ...names] }
}

/** The employee's full record has arrived: its wage and its recurring deductions take the place of the list's. */
export function receiveProfile(state: RunState, profile: Employee): RunState {
  if (state.basis.employee?.id !== profile.id) return state
  const employee = { ...state.basis.employee, ...profile }
  return fillIn(changeBasis(state, { employee }), {
    ...profileAmounts(profile),
    rate: amountOf(employee.hourly_rate),
  })
}

/** With the place and the pay frequency under which the period was finalized, unless the manager has chosen others. */
export function asFinalized(state: RunState, read: Pick<PayrollBasis, 'paid' | 'paidBefore'>): RunState {
  const basis = { ...state.basis, ...read }
  return { ...state, basis, choice: choiceOf(basis) }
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
