// The steps of `runState` with the requests that they lead to. Outside React, because a request needs the state that
// its own edit has just made.
import { humanizeCode, shortList } from '@/core/format'
import { getCompanyId } from '@/core/http/companyId'
import { errorMessage, isOutcomeUnknown } from '@/core/http/errorMessage'
import { toCents } from '@/core/money/cents'
import { tabMap } from '@/core/tabMap'
import type { Employee } from '@/manager/shared/employee'
import { finalizationsDuring } from '../audit/payrollAuditApi'
import {
  amountOf,
  isVacationInGross,
  mapFields,
  PAYROLL_ONE_OFF_FIELDS,
  type PayrollRecord,
  RECURRING_DEDUCTION_FIELDS,
} from '../common/payrollRecord'
import { findFinalizedPayroll } from '../finalize/finalizedPayroll'
import type { FinalizedPayrollRow } from '../ledger/finalizedPayrollRow'
import {
  automaticRequest,
  canRecalculateAutomatically,
  generateRequest,
  onDemandRequest,
  previewRequest,
} from './calculationRequests'
import { calculatePayroll, generatePayroll, readEmployeeRecord } from './payrollApi'
import { employeeDeductionDefaults, lacksCode, type PayrollChoice, runFieldsOf } from './payrollChoice'
import {
  asFinalized,
  chooseCode,
  choosePayFrequency,
  editFields,
  emptyRecord,
  openRun,
  type RunState,
  receiveCalculation,
  receivePreview,
  receiveProfile,
  resetPayrollRunFields,
  ticketOf,
  typedAmounts,
  typedFields,
} from './runState'
import { say } from './say'

const complain = (text: string) => say(text, 'error')
const isComplete = ({ employee, startDate, endDate }: PayrollChoice) => Boolean(employee && startDate && endDate)

/** Whose pay it is, and for which days: what was typed stays with these when the region or the pay frequency is corrected. */
const payKeyOf = ({ employee, startDate, endDate }: PayrollChoice) =>
  [getCompanyId(), employee?.id, startDate, endDate].join()

const finalizedRow = (choice: PayrollChoice): Promise<FinalizedPayrollRow> =>
  findFinalizedPayroll(runFieldsOf(choice)).then(
    (finalized) => finalized ?? {},
    () => ({}),
  )

/** All that was ever finalized for the period, the newest first, also what was deleted since. */
async function finalizationsOf({ employee, startDate, endDate }: PayrollChoice) {
  const run = { employee_id: employee?.id, start_date: startDate, end_date: endDate }
  const finalizations = await finalizationsDuring(run).catch(() => [])
  return finalizations.filter((row) => row.start_date === startDate && row.end_date === endDate)
}

const PROFILE_TERMS = ['rate', ...RECURRING_DEDUCTION_FIELDS] as const

/** What a deleted payroll took along, though it may only have been deleted to correct its hours. */
function extrasOf(deleted: FinalizedPayrollRow, usual: PayrollRecord): PayrollRecord {
  const { include_vacation_in_gross, vacation_pay, vacation_percent, gross_pay } = deleted
  // What a region gives for vacation is no decision.
  const percent = deleted.region === usual.region ? (['vacation_percent'] as const) : []
  const names = [...PAYROLL_ONE_OFF_FIELDS, ...PROFILE_TERMS, ...percent].filter(
    (name) => deleted[name] && toCents(deleted[name]) !== toCents(usual[name]),
  )
  // More than its percentage of everything can only have been entered, as for somebody who leaves.
  const isPayout = toCents(vacation_pay) > toCents((amountOf(gross_pay) * amountOf(vacation_percent)) / 100)
  return {
    ...mapFields(names, (name) => deleted[name]),
    ...(include_vacation_in_gross && !isVacationInGross(usual) && { include_vacation_in_gross }),
    ...(isPayout && { vacation_pay }),
  }
}

interface LeftBehind {
  typed: PayrollRecord
  /** How often the period had been finalized by then. */
  finalizations: number
}

/** What was typed into pay that was left before it was finalized, also by a button that leads to the hours. */
const leftBehind = tabMap<string, LeftBehind>('payroll-typed')

/** Of what was typed before the period was finalized once more, maybe by a colleague, what was finalized then. */
function typedSince({ typed, finalizations }: LeftBehind, all: readonly FinalizedPayrollRow[]): PayrollRecord {
  const [last] = all as readonly PayrollRecord[]
  if (!last || all.length <= finalizations) return typed
  return mapFields(Object.keys(typed) as (keyof PayrollRecord)[], (name) => last[name] ?? 0) as PayrollRecord
}

export function createPayrollRun(firstChoice: PayrollChoice) {
  let state = { ...openRun(firstChoice), autoRecalc: true }
  const listeners = new Set<() => void>()
  let finalizations = 0

  function set(changes: Partial<typeof state>) {
    state = { ...state, ...changes }
    for (const listener of listeners) listener()
  }

  function openNext(next: RunState) {
    const typed = typedAmounts(state)
    const key = payKeyOf(state.choice)
    if (next !== state && Object.keys(typed).length) {
      const earlier = leftBehind.get(key)
      const kept = earlier?.finalizations === finalizations ? earlier.typed : {}
      leftBehind.set(key, { typed: { ...kept, ...typed }, finalizations })
    }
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

  /** For all else that leaves the totals behind: the switch, a template, a profile that comes late. */
  function autoRecalculatePayroll() {
    const { autoRecalc, record } = state
    if (autoRecalc && record && canRecalculateAutomatically(record)) void recalculate(automaticRequest(record))
  }

  async function loadPayrollPreview() {
    if (!isComplete(state.choice)) return complain('❌ Please select recruiter and date range.')
    if (lacksCode(state.choice)) return complain('❌ Please choose the province or state.')
    if (state.isPreviewing) return
    const { run } = state
    set({ isPreviewing: true })
    try {
      const employeeId = state.choice.employee?.id
      // Somebody who has moved since is corrected where they worked then, and at the pay frequency of then.
      const [finalized, profile] = await Promise.all([
        finalizedRow(state.choice),
        readEmployeeRecord(employeeId).catch(() => null),
      ])
      if (state.run !== run) return
      // A colleague may have corrected the wage while this page stood open.
      if (profile && employeeId) set(receiveProfile(state, { ...profile, id: employeeId }))
      const [generated, all] = await Promise.all([
        generatePayroll(generateRequest(asFinalized(state, finalized).choice)),
        finalizationsOf(state.choice),
      ])
      if (state.run !== run) return
      finalizations = all.length
      const { employee } = state.choice
      const ofProfile = { rate: amountOf(employee?.hourly_rate), ...employeeDeductionDefaults(employee) }
      const extras = extrasOf(all[0] ?? {}, { ...ofProfile, ...generated })
      const typedNow = typedAmounts(state)
      const left = leftBehind.get(payKeyOf(state.choice))
      const typedBefore: PayrollRecord = finalized.id ? {} : { ...extras, ...(left && typedSince(left, all)) }
      if (Object.keys(typedBefore).length) {
        const names = PROFILE_TERMS.filter((name) => name in extras)
        const profileSays = mapFields(names, (name) => ofProfile[name])
        const known = { ...state, record: state.record ?? generated, profileSays }
        set(editFields(known, { ...typedBefore, ...typedNow }))
      }
      const ticket = ticketOf(state)
      const { choice, record } = asFinalized(state, finalized)
      const request = previewRequest(choice, record, generated, typedFields(state))
      const answer = await calculatePayroll(request)
      if (state.run !== run) return
      const restored = (Object.keys(typedBefore) as (keyof PayrollRecord)[]).filter((name) => !(name in typedNow))
      set({ ...receivePreview(asFinalized(state, finalized), ticket, request, answer), restored })
      const kept = shortList(restored.map((name) => humanizeCode(name)))
      say(`✅ Payroll preview loaded${kept && `. As entered before: ${kept}`}`, 'success')
      if (state.revision !== ticket.revision) applyEdit(state)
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
    loadPayrollPreview,
    recalculatePayrollNow,
    choose: (changes: Partial<PayrollChoice>) => openNext(resetPayrollRunFields(state, changes)),
    choosePayFrequency(payFrequency: PayrollChoice['payFrequency']) {
      openNext(choosePayFrequency(state, payFrequency))
      recalculateEdited()
    },
    chooseCode: (code: string) => applyEdit(chooseCode(state, code)),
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
      const { revision } = state
      set(receiveProfile(state, profile))
      if (state.revision !== revision) autoRecalculatePayroll()
    },
    /** Writes down what the back end reported about a run, unless another has begun since. */
    noteOutcome(run: number, fields: PayrollRecord) {
      if (run === state.run && state.record) set({ record: { ...state.record, ...fields } })
    },
  }
}

export type PayrollRun = ReturnType<typeof createPayrollRun>
export type PayrollRunState = ReturnType<PayrollRun['getState']>
