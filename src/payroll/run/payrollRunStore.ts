// The steps of `runState` with the requests that they lead to. Outside React, because a request needs the state that
// its own edit has just made.
import type { QueryClient } from '@tanstack/react-query'
import { allAnalyticsQueries } from '@/analytics/shared/analyticsQuery'
import { addDays } from '@/core/dates/formatDate'
import { getCompanyId } from '@/core/http/companyId'
import { errorMessage, isOutcomeUnknown } from '@/core/http/errorMessage'
import { toCents } from '@/core/money/cents'
import { tabMap } from '@/core/tabMap'
import type { Employee } from '@/manager/shared/employee'
import { allTimeEntryQueries } from '@/time/shared/timeEntriesApi'
import { finalizationsDuring } from '../audit/payrollAuditApi'
import { amountOf, mapFields, type PayrollRecord, RECURRING_DEDUCTION_FIELDS } from '../common/payrollRecord'
import { say } from '../common/say'
import { finalizedPayrollQuery, payrollsBeforeQuery } from '../finalize/finalizedPayroll'
import type { FinalizedPayrollRow } from '../ledger/finalizedPayrollRow'
import { FIRST_DAY_OF_ALL, payslipsEndingIn } from '../ledger/ledgerApi'
import {
  automaticRequest,
  canRecalculateAutomatically,
  ENTERED_FIELDS,
  generateRequest,
  onDemandRequest,
  previewRequest,
} from './calculationRequests'
import { calculatePayroll, employeeRecordQuery, generatePayroll } from './payrollApi'
import { lacksCode, type PayrollBasis, type PayrollChoice, runFieldsOf } from './payrollChoice'
import {
  asFinalized,
  changeBasis,
  editFields,
  emptyRecord,
  fillIn,
  openRun,
  type RunState,
  receiveCalculation,
  receivePreview,
  receiveProfile,
  ticketOf,
  typedAmounts,
  typedFields,
} from './runState'

const complain = (text: string) => say(text, 'error')

const isComplete = (choice: PayrollChoice): choice is PayrollChoice & { employee: Employee } =>
  Boolean(choice.employee && choice.startDate && choice.endDate)

/**
 * Whose pay it is, and for which days: what was typed is offered again also when the region or the pay frequency is corrected,
 * until the pay is finalized once more.
 */
const payKeyOf = ({ employee, startDate, endDate }: PayrollChoice, lastFinalization: unknown) =>
  [getCompanyId(), employee?.id, startDate, endDate, lastFinalization].join()

/** The newest that was ever finalized for the period, also if it was deleted since. */
async function lastFinalizationOf({ employee, startDate, endDate }: PayrollChoice): Promise<FinalizedPayrollRow> {
  const run = { employee_id: employee?.id, start_date: startDate, end_date: endDate }
  const finalizations = await finalizationsDuring(run).catch(() => [])
  return finalizations.find((row) => row.start_date === startDate && row.end_date === endDate) ?? {}
}

/** Less than its percentage of the regular pay, or more than that of everything, can only have been entered. */
function isVacationEntered({ vacation_pay, vacation_percent, regular_pay, gross_pay }: FinalizedPayrollRow) {
  if (vacation_pay == null) return false
  const shareOf = (pay?: number | null) => toCents((amountOf(pay) * amountOf(vacation_percent)) / 100)
  // The back end may round to the cent beside.
  return toCents(vacation_pay) < shareOf(regular_pay) - 1 || toCents(vacation_pay) > shareOf(gross_pay) + 1
}

/**
 * What was decided in a payroll that was deleted, less the wage, which may have been why. A deduction that its record lacks was
 * waived.
 */
function decidedIn(deleted: FinalizedPayrollRow): PayrollRecord {
  const names = ENTERED_FIELDS.filter((name) => name !== 'rate' && deleted[name])
  const decided = mapFields(names, (name) => deleted[name]) as PayrollRecord
  const deductions = deleted.gross_pay && mapFields(RECURRING_DEDUCTION_FIELDS, (name) => amountOf(deleted[name]))
  return { ...deductions, ...decided, ...(isVacationEntered(deleted) && { vacation_pay: deleted.vacation_pay }) }
}

/**
 * How the employee's vacation pay was last reckoned there, also before months of absence. A payroll that paid some of it out once
 * does not say that the next one does.
 */
async function vacationTermsOf({ employee, region, startDate }: PayrollChoice, before: readonly FinalizedPayrollRow[]) {
  const ofRegion = (rows: typeof before) => rows.filter((row) => row.region === region)
  let payrolls = ofRegion(before)
  if (payrolls.every(isVacationEntered))
    payrolls = ofRegion(await payslipsEndingIn(FIRST_DAY_OF_ALL, addDays(startDate, -1), employee?.id))
  const { vacation_percent } = payrolls.findLast((row) => row.vacation_percent || !isVacationEntered(row)) ?? {}
  const { include_vacation_in_gross } = payrolls.findLast((row) => !isVacationEntered(row)) ?? {}
  return {
    ...(vacation_percent != null && { vacation_percent }),
    ...(include_vacation_in_gross != null && { include_vacation_in_gross }),
  }
}

/** What was typed into pay that was left before it was finalized, also by a button that leads to the hours. */
const leftBehind = tabMap<string, PayrollRecord>('payroll-typed')

export function createPayrollRun(first: PayrollBasis, client: QueryClient) {
  let state = { ...openRun(first), autoRecalc: true }
  const listeners = new Set<() => void>()

  function set(changes: Partial<typeof state>) {
    state = { ...state, ...changes }
    for (const listener of listeners) listener()
  }

  function keepTyped() {
    const typed = typedAmounts(state)
    const key = payKeyOf(state.choice, state.lastFinalization)
    if (Object.keys(typed).length) leftBehind.set(key, { ...leftBehind.get(key), ...typed })
  }

  function openNext(next: RunState) {
    if (next.run !== state.run) keepTyped()
    set(next)
  }

  async function recalculate(request: PayrollRecord, onFailure?: (error: unknown) => void) {
    const ticket = ticketOf(state)
    set({ awaited: ticket })
    try {
      const answer = await calculatePayroll(request)
      set(receiveCalculation(state, ticket, answer))
    } catch (error) {
      if (state.awaited !== ticket) return
      set({ awaited: null, hasFailed: true })
      onFailure?.(error)
    }
  }

  function recalculateEdited() {
    if (state.autoRecalc && state.record) void recalculate(state.record)
  }

  /** For what the manager has just changed in one field. */
  function applyEdit(edited: RunState) {
    set(edited)
    recalculateEdited()
  }

  function choose(changes: Partial<PayrollBasis>) {
    const { run, revision } = state
    openNext(changeBasis(state, changes))
    if (state.run === run && state.revision > revision) recalculateEdited()
  }

  /** For all else that leaves the totals behind: the switch, a template, a profile that comes late. */
  function autoRecalculatePayroll() {
    const { autoRecalc, record } = state
    if (autoRecalc && record && canRecalculateAutomatically(record)) void recalculate(automaticRequest(record))
  }

  /** Fails for a run that has been left, since nothing may follow on its answers. */
  async function ofRun<Answer>(run: number, request: Promise<Answer>) {
    const answer = await request
    if (state.run !== run) throw new Error('Another run has begun.')
    return answer
  }

  async function loadPayrollPreview() {
    const { run, choice: chosen, basis } = state
    if (!isComplete(chosen)) return complain('❌ Please select recruiter and date range.')
    if (lacksCode(chosen)) return complain('❌ Please choose the province or state.')
    set({ isPreviewing: true })
    try {
      // Somebody who has moved since is corrected where they worked then, and at the pay frequency of then.
      const fields = runFieldsOf(chosen)
      const pickedRegion = basis.picked.region ? chosen.region : undefined
      const reading = [
        client.fetchQuery(finalizedPayrollQuery({ ...fields, region: pickedRegion })).catch(() => null),
        lastFinalizationOf(chosen),
        client.fetchQuery(employeeRecordQuery(chosen.employee.id)).catch(() => null),
        client.fetchQuery(payrollsBeforeQuery(fields)),
      ] as const
      const [finalized, last, profile, before] = await ofRun(run, Promise.all(reading))
      set(asFinalized(state, { paid: finalized, paidBefore: before.at(-1) }))
      // A colleague may have corrected the wage or the province while this page stood open.
      if (profile) openNext(receiveProfile(state, profile))
      if (state.run !== run) return loadPayrollPreview()
      const vacationTerms = finalized ? {} : await ofRun(run, vacationTermsOf(state.choice, before))
      set(fillIn(state, vacationTerms))
      const generated = await ofRun(run, generatePayroll(generateRequest(state.choice)))
      const ticket = ticketOf(state)
      const { choice, record } = state
      // After a look at the history there is no record to hold them.
      const request = previewRequest(choice, record ?? vacationTerms, generated, typedFields(state))
      const answer = await ofRun(run, calculatePayroll(request))
      set({
        ...receivePreview(state, ticket, request, answer),
        lastFinalization: last.id,
        enteredBefore: { ...(!finalized && decidedIn(last)), ...leftBehind.get(payKeyOf(choice, last.id)) },
      })
      // Hours may have been approved, or sent back, since.
      for (const queries of [allTimeEntryQueries, allAnalyticsQueries]) void client.invalidateQueries(queries)
      say('✅ Payroll preview loaded', 'success')
      if (state.revision !== ticket.revision) recalculateEdited()
    } catch {
      if (state.run !== run) return
      set({ isPreviewing: false })
      complain('❌ Failed to load preview')
    }
  }

  function recalculatePayrollNow() {
    if (!state.record || !isComplete(state.choice)) return complain('❌ Missing recruiter, month, start or end date.')
    void recalculate(onDemandRequest(state.record), (error) =>
      complain(
        `❌ Preview failed: ${isOutcomeUnknown(error) ? 'No answer came.' : errorMessage(error, 'Request failed.')}`,
      ),
    )
  }

  return {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    keepTyped,
    loadPayrollPreview,
    recalculatePayrollNow,
    choose,
    pick: (terms: PayrollBasis['picked']) => choose({ picked: { ...state.basis.picked, ...terms, isForDays: false } }),
    recalcOnFieldChange: (name: keyof PayrollRecord, value: number | boolean) =>
      applyEdit(editFields(state, { [name]: value })),
    empty: () => openNext(emptyRecord(state)),
    setAutoRecalc(autoRecalc: boolean) {
      set({ autoRecalc })
      autoRecalculatePayroll()
    },
    applyTemplate(fields: PayrollRecord) {
      set(editFields(state, fields))
      autoRecalculatePayroll()
    },
    applyProfile(profile: Employee) {
      // A preview on its way takes it over itself, and would be given up for another region.
      if (state.isPreviewing) return
      const { revision } = state
      openNext(receiveProfile(state, profile))
      if (state.revision !== revision) autoRecalculatePayroll()
    },
    /** What was typed into it has been finalized, and gives way to whoever corrects it later. */
    noteFinalized(record: PayrollRecord) {
      if (record === state.record) set({ filled: Object.keys(state.editedIn) as (keyof PayrollRecord)[] })
    },
    /** Writes down what the back end reported about a run, unless another has begun since. */
    noteOutcome(run: number, fields: PayrollRecord) {
      if (run === state.run && state.record) set({ record: { ...state.record, ...fields } })
    },
  }
}

export type PayrollRun = ReturnType<typeof createPayrollRun>
export type PayrollRunState = ReturnType<PayrollRun['getState']>
