/*
 * Holds the review's filter settings and derives from them the visible suggestions, the week
 * choices and the selection counts. The settings are local state, while suggestions, selection and
 * the manager switch come from the planner, so the lists are derived again on each render and
 * cannot fall behind it. Nothing here writes to the selection.
 */
import { useMemo, useState } from 'react'
import type { ShiftSuggestion } from '../../shared/smartShiftRecords'
import { suggestionWeekKey, suggestionWeekLabel, UNKNOWN_WEEK } from '../planningRange'
import type { PlannerProps } from '../usePlanner'
import { type Grouping, hasSuggestionConflicts } from './suggestionGroups'

const firstView = {
  grouping: 'week' as Grouping,
  /** "current", "all" or a week's key. */
  focus: 'current',
  employeeId: null as number | null,
  isSelectedOnly: false,
  isWarningsOnly: false,
}

/** Which suggestions the review lists. What it hides stays selected, so the button that applies them counts it too. */
export function useSuggestionFilter({ input, planner }: PlannerProps) {
  const { suggestions, selected, hidesManagers } = planner
  const [view, setView] = useState(firstView)
  const { grouping, focus, employeeId, isSelectedOnly, isWarningsOnly } = view

  // Keyed by date, so suggestions on the same day share one entry and the filter below looks weeks
  // up without working them out again.
  const weekOf = useMemo(() => new Map(suggestions.map(({ date }) => [date, suggestionWeekKey(date)])), [suggestions])
  const weeks = [...new Set(weekOf.values())].sort().map((value) => ({ value, label: suggestionWeekLabel(value) }))
  // "current" follows the start of the planning range, not today. If that date gives no known
  // week, the filter falls back to all weeks.
  const week = focus === 'current' ? suggestionWeekKey(input.range.start_date).replace(UNKNOWN_WEEK, 'all') : focus

  const isSelected = ({ suggestion_id }: ShiftSuggestion) => selected.has(suggestion_id)
  // Each condition is passed when its filter is off. The week counts only while grouping by week,
  // so switching to day or employee shows suggestions from every week.
  const filtered = suggestions.filter(
    (one) =>
      (!isSelectedOnly || isSelected(one)) &&
      (!isWarningsOnly || hasSuggestionConflicts(one)) &&
      (!employeeId || Number(one.recruiter_id) === employeeId) &&
      !(hidesManagers && input.isManager(one.recruiter_id)) &&
      (grouping !== 'week' || week === 'all' || weekOf.get(one.date) === week),
  )
  // Counts selected rows that are visible. With 8 selected and 5 of them listed, `hiddenCount`
  // below is 3.
  const selectedCount = filtered.filter(isSelected).length
  return {
    view,
    // Merges into the view of this render, so settings that change together belong in one call.
    changeView: (fields: Partial<typeof firstView>) => setView({ ...view, ...fields }),
    weeks,
    week,
    isSelected,
    filtered,
    selectedCount,
    hiddenCount: selected.size - selectedCount,
  }
}

export type SuggestionFilter = ReturnType<typeof useSuggestionFilter>
