/*
 * Keeps suggestion runs and turns chosen suggestions into shifts. The suggest route stores its
 * result as a preview; apply later finds that run, tests each chosen suggestion against current
 * leave and shifts, adds those that pass and writes the outcome back. Callers name a run by its
 * run_id, but the store changes and removes it by its own id, so findRun stands between the two.
 */
import { randomUUID } from 'node:crypto'
import type { SmartShiftApplyResult, SmartShiftSuggestRequest } from '@/scheduling/shared/smartShiftRecords'
import { addShift } from '../../business/schedule'
import type { StaffRequest, StaffRoutes } from '../../business/staffRoutes'
import type { Backend } from '../../core/backend'
import { mentions } from '../../core/lists'
import { refuse } from '../../core/session'
import { breakOf, onClockOf, overlapping, recordChange, spanOf } from '../shiftPlanning'
import { availabilityIn, isBlocking } from './availability'
import type { StoredRun } from './data'
import { plannedBreak } from './plannedBreak'
import { suggest } from './suggest'

/**
 * Takes out the store's own fields and the suggestions, which the routes return beside the run
 * where they are wanted.
 */
const runView = ({ id, company_id, suggestions, ...run }: StoredRun) => run

const findRun = ({ rows }: Pick<StaffRequest, 'rows'>, runId: unknown) =>
  rows('smart_shift_runs', ({ run_id }) => run_id === runId)[0] ?? refuse(404, 'There is no such run.')

interface ApplyBody {
  run_id: string
  selected_suggestion_ids: string[]
}

/** Checks every suggestion again: shifts and leave may have changed since it was made. */
function apply(backend: Backend, request: StaffRequest<ApplyBody>): SmartShiftApplyResult {
  const run = findRun(request, request.body.run_id)
  const availabilityOf = availabilityIn(request)
  const result: Required<Omit<SmartShiftApplyResult, 'run'>> = { applied: [], failed: [] }

  // Maps over all suggestions, not just the chosen ones, because the result replaces the run's
  // whole list.
  const suggestions = run.suggestions.map((suggestion) => {
    // Without a selection nothing is chosen, and each suggestion stays as it was.
    if (!request.body.selected_suggestion_ids?.includes(suggestion.suggestion_id)) return suggestion
    const { recruiter_id, date, start_time, end_time, timezone, break_policy } = suggestion
    const member = request.find('staff', recruiter_id)
    const span = onClockOf(member, spanOf(date, start_time, end_time, timezone))
    const conflicts = availabilityOf(member).leaveConflicts(span)
    // Blocking leave is reported first. The overlap is looked up for each suggestion in turn,
    // after the shifts of earlier ones were added, and gives false when the time is free.
    const failure = isBlocking(conflicts)
      ? { error_code: 'leave_conflict', leave_conflicts: conflicts }
      : overlapping(request, recruiter_id, span).length > 0 && {
          error_code: 'overlap',
          message: 'The employee already has a shift at that time.',
        }
    if (failure) {
      result.failed.push({ ...failure, recruiter_id, date })
      // Applying the same suggestion twice meets the shift it created. The second attempt is
      // reported as failed, but the suggestion keeps its applied status.
      return suggestion.status === 'applied' ? suggestion : { ...suggestion, status: 'failed' }
    }
    // The break is computed only now, from the span that is really planned.
    const planned = { ...span, recruiter_id, ...breakOf(request, span, plannedBreak(span, break_policy)) }
    recordChange(request, addShift(backend, { company_id: run.company_id, ...planned }), 'Created')
    // Conflicts that reach this point only warn, so they travel with the success.
    result.applied.push({ leave_warnings: conflicts })
    return { ...suggestion, status: 'applied' }
  })

  // One applied suggestion is enough, also from an earlier call: one out of three still makes the
  // run applied.
  const status = suggestions.some((one) => one.status === 'applied') ? 'applied' : 'failed'
  const counts = { applied_count: result.applied.length, failed_count: result.failed.length }
  return { ...result, run: runView(request.change('smart_shift_runs', run.id, { suggestions, status, ...counts })) }
}

export function runRoutes(manager: StaffRoutes, backend: Backend) {
  manager.post<SmartShiftSuggestRequest>('/api/smart-shifts/suggest', (request) => {
    const { range, coverage, filters, options } = request.body
    // All four parts are read by suggest without further checks, so an incomplete request stops
    // here.
    if (!range || !coverage || !filters || !options) return refuse(400, 'The request is incomplete.')
    const { suggestions, warnings } = suggest(request, { range, coverage, filters, options })
    // A run is stored even when it has no suggestions, and no shift is created yet.
    const run = request.add('smart_shift_runs', {
      run_id: randomUUID(),
      status: 'preview',
      range_start_date: range.start_date,
      range_end_date: range.end_date,
      timezone: range.timezone,
      suggested_count: suggestions.length,
      applied_count: 0,
      failed_count: 0,
      suggestions,
    })
    return { run: runView(run), suggestions, warnings }
  })
  manager.post<ApplyBody>('/api/smart-shifts/apply', (request) => apply(backend, request))

  // Query values are text, hence the defaults in quotes and the conversion to numbers below.
  manager.get('/api/smart-shifts/runs', ({ rows, query: { status, q, limit = '20', offset = '0' } }) => {
    const runs = rows(
      'smart_shift_runs',
      (run) => (!status || run.status === status) && mentions(q, run.run_id, run.status, run.timezone),
    ).reverse()
    // An offset of 20 with a limit of 20 gives the 21st to 40th match. The total counts the
    // matches before paging.
    return {
      items: runs.slice(Number(offset), Number(offset) + Number(limit)).map(runView),
      paging: { total: runs.length },
    }
  })
  manager.get('/api/smart-shifts/runs/:id', (request) => {
    const run = findRun(request, request.params.id)
    return { run: runView(run), suggestions: run.suggestions }
  })
  // The void keeps the result of the removal out of the answer.
  manager.delete(
    '/api/smart-shifts/runs/:id',
    (request) => void request.remove('smart_shift_runs', findRun(request, request.params.id).id),
  )
}
