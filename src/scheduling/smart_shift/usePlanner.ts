/*
 * Runs the planner's operations against the server and keeps what they produce: the run under
 * review, its selection and the messages. Generating and opening both end in `review`, which
 * replaces suggestions and selection together; applying then sends the selection for that run.
 * Four operations go through `start`, which gives them a common busy flag and error text, while
 * deletion runs outside it and reports failure by throwing to its caller. Changes on the server
 * are followed by invalidated queries, so the lists elsewhere reload.
 */
import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { countOf } from '@/core/format'
import { errorMessage } from '@/core/http/errorMessage'
import { listIn } from '@/core/http/listIn'
import { useAction } from '@/core/http/useAction'
import { allTimeEntryQueries } from '@/time/shared/timeEntriesApi'
import { allShiftQueries } from '../shared/shiftsApi'
import type {
  ShiftSuggestion,
  SmartShiftRun,
  SmartShiftRunDetails,
  SuggestionWarning,
} from '../shared/smartShiftRecords'
import { sampleCoverage, seatEstimate } from './coverage'
import { applyNotices, generateNotices, managerBlockTexts } from './notices'
import { APPLY_OPTIONS, createDefaultRules, suggestRequest } from './plannerRequests'
import { isLongRange } from './planningRange'
import { allRunQueries, availabilityOnFileQuery, plannerApi } from './smartShiftQueries'
import type { PlannerInput } from './usePlannerInput'

export type Messages = Partial<Record<'error' | 'success' | 'info' | 'warning' | 'managerBlock', string>> & {
  /** The failure of which `error` tells. */
  cause?: unknown
}

/**
 * Run and suggestions sit in one state so that they change together and suggestions are never
 * applied under the id of another run.
 */
interface CurrentRun {
  run?: SmartShiftRun
  suggestions: ShiftSuggestion[]
}

const NO_RUN: CurrentRun = { suggestions: [] }

/**
 * The keys also define `Operation`, so a new operation cannot be started without a failure text.
 */
const FAILURE_TEXTS = {
  generate: 'Failed to generate smart shift suggestions.',
  apply: 'Failed to apply suggestions.',
  open: 'Failed to load run details.',
  seed: 'Failed to seed default availability.',
}

type Operation = keyof typeof FAILURE_TEXTS

/** The planner's current run, and the operations that share its messages. One of them runs at a time. */
export function useSmartShiftPlanner(input: PlannerInput) {
  const queryClient = useQueryClient()
  const [messages, setMessages] = useState<Messages>({})
  // The run being reviewed and applied. `activeRun` is separate: it holds details read back from
  // the server after opening or applying, and generating leaves it alone.
  const [current, setCurrent] = useState(NO_RUN)
  const [selected, setSelected] = useState<ReadonlySet<string>>(new Set())
  const [activeRun, setActiveRun] = useState<SmartShiftRun>()
  const [hidesManagers, setHidesManagers] = useState(false)
  /** Counts the changes after which the run list starts at its first page. */
  const [runsVersion, setRunsVersion] = useState(0)
  // Merges, so kinds of message that are not named stay on screen. The cause is dropped unless the
  // news brings its own, because it belongs to one particular error.
  const say = (news: Messages) => setMessages((held) => ({ ...held, cause: undefined, ...news }))

  const operation = useAction({
    mutationFn: ({ work }: { id: Operation; work: () => Promise<void> }) => work(),
    // Warnings and manager blocks are kept at this point: they explain the suggestions on screen,
    // which a failed operation may leave in place.
    onMutate: () => say({ error: '', success: '', info: '' }),
    onError: (cause, { id }) => say({ error: errorMessage(cause, FAILURE_TEXTS[id]), cause }),
  })
  const start = (id: Operation, work: () => Promise<void>) => void operation.run({ id, work })

  // For changes that add or alter runs: the new version sends the history to its first page, and
  // the invalidation fetches it again. Deletion uses just the second part, so the page is kept.
  function reloadRuns() {
    setRunsVersion((version) => version + 1)
    void queryClient.invalidateQueries(allRunQueries)
  }

  // Makes a run the current one and selects its suggestions, leaving out those marked as failed; a
  // suggestion without a status is selected. Null empties both. The list is returned because the
  // new state cannot be read before the next render.
  function review(details: SmartShiftRunDetails | null) {
    const suggestions = listIn<ShiftSuggestion>(details?.suggestions)
    const usable = suggestions.filter(({ status }) => status?.toLowerCase() !== 'failed')
    setCurrent({ run: details?.run, suggestions })
    setSelected(new Set(usable.map(({ suggestion_id }) => suggestion_id)))
    return suggestions
  }

  // By default plans the selected employees who pass the availability filter. A caller that has
  // just changed the pool must pass the list itself.
  const generate = (employeeIds = input.includeList(input.selectedIds)) =>
    start('generate', async () => {
      setMessages({})
      const { data } = await plannerApi.suggest(suggestRequest(input, employeeIds))
      const suggestions = review(data)
      const included = input.includeList(input.selectedIds)
      const onFile = included.filter(input.hasAvailability).length
      // The figures from which the notices explain the result. If 3 of 5 included employees have
      // availability on file, `notOnFile` is 2.
      const generated = {
        suggestions,
        warnings: listIn<SuggestionWarning>(data?.warnings),
        isLong: isLongRange(input.range),
        estimate: seatEstimate(input.rows, input.range),
        asked: employeeIds.length,
        onFile,
        notOnFile: included.length - onFile,
      }
      const outcome = `Generated ${suggestions.length} suggestions.`
      const notices = generateNotices(generated, input.nameOf)
      // With suggestions, the notices become a separate warning beside the success. With none,
      // they are the explanation and join the same line.
      say(suggestions.length ? { success: outcome, warning: notices } : { info: `${outcome} ${notices}` })
      reloadRuns()
    })

  function regenerateWithoutManagers() {
    input.changePool({ includesManagers: false, chosenIds: input.nonManagerIds })
    setHidesManagers(true)
    // The ids are passed directly because the change to the pool reaches `input` at the next
    // render, and the default list would still hold the managers.
    generate(input.includeList(input.nonManagerIds))
  }

  // Checks what can be checked without the server, then applies the selection and reads the run
  // back.
  function applySelectedSuggestions() {
    const run_id = current.run?.run_id
    if (!run_id) return say({ error: 'Generate suggestions first.' })
    const chosen = current.suggestions.filter(({ suggestion_id }) => selected.has(suggestion_id))
    const owners = [...new Set(chosen.map(({ recruiter_id }) => Number(recruiter_id)))]
    // Must come before the manager check, because `every` is true for an empty list and would
    // report a manager block with no names.
    if (!owners.length) return say({ error: 'Select at least one suggestion.' })
    // Stops only if all owners are managers while the pool leaves managers out. A mixed selection
    // goes through to the server.
    if (!input.pool.includesManagers && owners.every(input.isManager))
      return say(managerBlockTexts(owners.map((id) => input.nameOf(id))))

    start('apply', async () => {
      const request = { run_id, selected_suggestion_ids: [...selected], apply_options: APPLY_OPTIONS }
      // Reloads shifts, time entries and runs after a failure too, since an error does not prove
      // that the server changed nothing.
      const { data } = await plannerApi.apply(request).finally(() => {
        for (const queries of [allShiftQueries, allTimeEntryQueries]) void queryClient.invalidateQueries(queries)
        reloadRuns()
      })
      const warning = applyNotices(data, input.nameOf)
      const applied = data.run?.applied_count ?? 0
      // Once something was applied, the selection is emptied so that a second click does not send
      // the same ids. If nothing was, it stays for another try.
      if (applied) setSelected(new Set())
      // Two applied and one failed counts as a success, none applied as an error. An empty warning
      // is left out, so it does not wipe the one already shown.
      say({
        [applied ? 'success' : 'error']: `Applied ${applied} shift(s), failed ${data.run?.failed_count ?? 0}.`,
        ...(warning && { warning }),
      })
      // Has its own rejection handler: if the details cannot be read back, the shifts are applied
      // all the same, and the failure text for applying would be untrue.
      await plannerApi.getRun(run_id).then(
        (details) => setActiveRun(details.data?.run),
        () => say({ error: FAILURE_TEXTS.open }),
      )
    })
  }

  // The opened run also becomes the current one, so a later apply refers to it. The old warnings
  // are cleared after loading has succeeded; until then they still match the suggestions shown.
  const openRun = (runId: string) =>
    start('open', async () => {
      const { data } = await plannerApi.getRun(runId)
      setActiveRun(data?.run)
      review(data)
      // They explained another run.
      say({ warning: '', managerBlock: '' })
    })

  async function deleteRuns(runIds: string[]) {
    // Every deletion is tried even if an earlier one fails. The outcomes keep the order of
    // `runIds`, which lets `isGone` find a run's outcome by its position; a run that was not asked
    // for has none and stays.
    const outcomes = await Promise.allSettled(runIds.map((id) => plannerApi.deleteRun(id)))
    const isGone = (run?: SmartShiftRun) => run && outcomes[runIds.indexOf(run.run_id)]?.status === 'fulfilled'
    if (isGone(activeRun)) setActiveRun(undefined)
    if (isGone(current.run)) review(null)
    void queryClient.invalidateQueries(allRunQueries)
    const failed = outcomes.find((outcome) => outcome.status === 'rejected')
    // Thrown last, after the deleted runs have been cleared and the list marked for reloading, so
    // the caller sees a failure while the state matches what was deleted.
    if (failed) throw failed.reason
  }

  // Gives default rules to selected employees who have nothing on file, and sets the coverage rows
  // to the sample for the planner's zone.
  function seedDefaultAvailability() {
    input.setRows(sampleCoverage(input.zone))
    if (!input.selectedIds.length) return say({ error: 'Select at least one employee first.' })
    start('seed', async () => {
      // Asks the query client instead of relying on `input`, whose copy may not have loaded yet
      // and would make everybody look as if they had nothing on file.
      const onFile = await queryClient.fetchQuery(availabilityOnFileQuery)
      const without = input.selectedIds.filter((id) => !onFile.has(id))
      const kept = input.selectedIds.length - without.length
      // The cleanup returns its promise, so the message waits until the refetch has settled. It
      // runs after a failure too, when part of the rules may exist.
      const { created, skipped } = await createDefaultRules(without, input.recruiters).finally(() =>
        queryClient.invalidateQueries(availabilityOnFileQuery),
      )
      const seeded = `Default availability seeded. Created ${created} rules, skipped ${skipped} duplicates.`
      // With 5 selected and 2 on file, 3 employees are passed on for rules and the message adds
      // that 2 kept theirs.
      const outcome = kept ? `${seeded} ${countOf(kept, 'employee')} with availability on file kept theirs.` : seeded
      say({ [created ? 'success' : 'info']: outcome })
    })
  }

  return {
    ...current,
    messages,
    say,
    isBusy: operation.isPending,
    running: operation.isPending ? operation.variables.id : undefined,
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

export type Planner = ReturnType<typeof useSmartShiftPlanner>

/**
 * What the planner's components and hooks receive: the request and the operations on it, kept as
 * two objects.
 */
export interface PlannerProps {
  input: PlannerInput
  planner: Planner
}
