import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { listIn } from '@/core/http/asList'
import { errorMessage, errorStatus, UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { allTimeEntryQueries } from '@/time/shared/timeEntriesApi'
import { allShiftQueries } from '../shared/shiftsApi'
import type {
  ShiftSuggestion,
  SmartShiftRun,
  SmartShiftRunDetails,
  SmartShiftSuggestRequest,
  SuggestionWarning,
} from '../shared/smartShiftRecords'
import { coverageRequest, sampleCoverage, seatEstimate, WORKWEEK } from './coverage'
import { applyNotices, generateNotices, managerBlockTexts } from './notices'
import { isLongRange, LONGEST_RANGE_DAYS, planningDayCount } from './planningRange'
import { allRunQueries, availabilityOnFileQuery, plannerApi } from './smartShiftQueries'
import type { PlannerInput } from './usePlannerInput'

export type Messages = Partial<Record<'error' | 'success' | 'warning' | 'managerBlock', string>>

interface CurrentRun {
  run?: SmartShiftRun
  suggestions: ShiftSuggestion[]
}

const NO_RUN: CurrentRun = { suggestions: [] }

const FILTERS = {
  respect_leaves: true,
  respect_existing_shifts: true,
  respect_break_policy: true,
  allow_overtime: false,
  max_weekly_hours_default: 40,
  min_rest_hours_default: 11,
}
const APPLY_OPTIONS = {
  dry_run: false,
  on_conflict: 'skip',
  enforce_overlap_checks: true,
  enforce_leave_conflicts: true,
}

function suggestRequest(
  { range, rows, zone }: PlannerInput,
  include_recruiter_ids: number[],
): SmartShiftSuggestRequest {
  const days = planningDayCount(range)
  const coverage = coverageRequest(rows, zone)
  if (days === null) throw new UserError('Choose a valid planning range.')
  if (days > LONGEST_RANGE_DAYS) throw new UserError('Planning range cannot exceed 366 days.')
  if (!coverage.length || rows.some(({ break_minutes }) => Number.isNaN(break_minutes)))
    throw new UserError('Add at least one valid coverage row.')
  if (!include_recruiter_ids.length) throw new UserError('No eligible employees in current filter.')
  return {
    range,
    coverage,
    filters: { include_recruiter_ids, ...FILTERS },
    options: { mode: 'preview', max_suggestions: 500 },
  }
}

/** One request at a time; a rule that is there already is skipped. */
async function createDefaultRules(employeeIds: number[], timezone: string) {
  const { days_of_week, ...times } = WORKWEEK
  const count = { created: 0, skipped: 0 }
  for (const recruiter_id of employeeIds)
    for (const day_of_week of days_of_week)
      try {
        await plannerApi.createRule({
          recruiter_id,
          day_of_week,
          ...times,
          timezone,
          location_id: null,
          status: 'active',
        })
        count.created++
      } catch (failure) {
        if (errorStatus(failure) !== 409 && errorMessage(failure, '', ['error']) !== 'duplicate_rule') throw failure
        count.skipped++
      }
  return count
}

/** The planner's current run, and the operations that share its messages. One of them runs at a time. */
export function usePlanner(input: PlannerInput) {
  const queryClient = useQueryClient()
  const [messages, setMessages] = useState<Messages>({})
  const [current, setCurrent] = useState(NO_RUN)
  const [selected, setSelected] = useState<ReadonlySet<string>>(new Set())
  const [activeRun, setActiveRun] = useState<SmartShiftRun>()
  const [hidesManagers, setHidesManagers] = useState(false)
  /** Counts the changes after which the run list starts at its first page. */
  const [runsVersion, setRunsVersion] = useState(0)
  const say = (news: Messages) => setMessages((held) => ({ ...held, ...news }))

  const operation = useAction({
    mutationFn: ({ work }: { work: () => Promise<void>; failureText: string }) => work(),
    onMutate: () => say({ error: '', success: '' }),
    onError: (failure, { failureText }) => say({ error: errorMessage(failure, failureText, ['error']) }),
  })
  const start = (failureText: string, work: () => Promise<void>) => void operation.run({ failureText, work })

  function reloadRuns() {
    setRunsVersion((version) => version + 1)
    void queryClient.invalidateQueries(allRunQueries)
  }

  function review(details: SmartShiftRunDetails | null) {
    const suggestions = listIn<ShiftSuggestion>(details?.suggestions)
    const usable = suggestions.filter(({ status }) => status?.toLowerCase() !== 'failed')
    setCurrent({ run: details?.run, suggestions })
    setSelected(new Set(usable.map(({ suggestion_id }) => suggestion_id)))
    return suggestions
  }

  const generate = (employeeIds = input.includeList(input.selectedIds)) =>
    start('Failed to generate smart shift suggestions.', async () => {
      setMessages({})
      const { data } = await plannerApi.suggest(suggestRequest(input, employeeIds))
      const suggestions = review(data)
      const included = input.includeList(input.selectedIds)
      const onFile = included.filter(input.hasAvailability).length
      const generated = {
        suggestions,
        warnings: listIn<SuggestionWarning>(data?.warnings),
        isLong: isLongRange(input.range),
        estimate: seatEstimate(input.rows, input.range),
        asked: employeeIds.length,
        onFile,
        notOnFile: included.length - onFile,
      }
      say({
        success: `Generated ${suggestions.length} suggestions.`,
        warning: generateNotices(generated, input.nameOf),
      })
      reloadRuns()
    })

  function regenerateWithoutManagers() {
    input.changePool({ includesManagers: false, chosenIds: input.nonManagerIds })
    setHidesManagers(true)
    generate(input.includeList(input.nonManagerIds))
  }

  function applySelectedSuggestions() {
    const run_id = current.run?.run_id
    if (!run_id) return say({ error: 'Generate suggestions first.' })
    const chosen = current.suggestions.filter(({ suggestion_id }) => selected.has(suggestion_id))
    const owners = [...new Set(chosen.map(({ recruiter_id }) => Number(recruiter_id)))]
    if (!owners.length) return say({ error: 'Select at least one suggestion.' })
    if (!input.pool.includesManagers && owners.every(input.isManager))
      return say(managerBlockTexts(owners.map((id) => input.nameOf(id))))

    start('Failed to apply suggestions.', async () => {
      const request = { run_id, selected_suggestion_ids: [...selected], apply_options: APPLY_OPTIONS }
      // Without an answer the shifts may be there all the same.
      const { data } = await plannerApi.apply(request).finally(() => {
        for (const queries of [allShiftQueries, allTimeEntryQueries]) void queryClient.invalidateQueries(queries)
        reloadRuns()
      })
      const warning = applyNotices(data)
      say({
        success: `Applied ${data.run?.applied_count ?? 0} shift(s), failed ${data.run?.failed_count ?? 0}.`,
        ...(warning && { warning }),
      })
      await plannerApi.getRun(run_id).then(
        (details) => setActiveRun(details.data?.run),
        () => say({ error: 'Failed to load run details.' }),
      )
    })
  }

  const openRun = (runId: string) =>
    start('Failed to load run details.', async () => {
      const { data } = await plannerApi.getRun(runId)
      setActiveRun(data?.run)
      review(data)
    })

  async function deleteRuns(runIds: string[]) {
    const outcomes = await Promise.allSettled(runIds.map((id) => plannerApi.deleteRun(id)))
    const isGone = (run?: SmartShiftRun) => run && outcomes[runIds.indexOf(run.run_id)]?.status === 'fulfilled'
    if (isGone(activeRun)) setActiveRun(undefined)
    if (isGone(current.run)) review(null)
    void queryClient.invalidateQueries(allRunQueries)
    const failed = outcomes.find((outcome) => outcome.status === 'rejected')
    if (failed) throw failed.reason
  }

  function seedDefaultAvailability() {
    input.setRows(sampleCoverage(input.zone))
    if (!input.selectedIds.length) return say({ error: 'Select at least one employee first.' })
    start('Failed to seed default availability.', async () => {
      const { created, skipped } = await createDefaultRules(input.selectedIds, input.zone).finally(() =>
        queryClient.invalidateQueries(availabilityOnFileQuery),
      )
      say({ success: `Default availability seeded. Created ${created} rules, skipped ${skipped} duplicates.` })
    })
  }

  return {
    ...current,
    messages,
    say,
    isBusy: operation.isPending,
    selected,
    setSelected,
    activeRun,
    hidesManagers,
    setHidesManagers,
    runsVersion,
    generate,
    regenerateWithoutManagers,
    applySelectedSuggestions,
    openRun,
    deleteRuns,
    seedDefaultAvailability,
  }
}

export type Planner = ReturnType<typeof usePlanner>

export interface PlannerProps {
  input: PlannerInput
  planner: Planner
}
