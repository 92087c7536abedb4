/*
 * Lists the suggestions of a run in foldable groups, where the manager filters them and picks
 * which to apply. The filter hook supplies the view settings and the filtered list; this component
 * cuts that list to a limit, groups what is left and draws it. The selection itself belongs to the
 * planner, and every change to it, for one row or for all visible ones, goes through `select`.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import useEventCallback from '@mui/utils/useEventCallback'
import { useMemo, useState } from 'react'
import { countOf } from '@/core/format'
import { EmptyState } from '@/core/ui/EmptyState'
import { SearchSelect } from '@/core/ui/form/SearchSelect'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { ifAny, StatusChip } from '@/core/ui/StatusChip'
import type { ShiftSuggestion } from '../../shared/smartShiftRecords'
import { CountChips } from '../CountChips'
import type { PlannerProps } from '../usePlanner'
import { SuggestionRow } from './SuggestionRow'
import { groupSuggestions, hasSuggestionConflicts } from './suggestionGroups'
import type { SuggestionFilter } from './useSuggestionFilter'

const PAGE = 50
const GROUPINGS = optionsOf({ week: 'Week', day: 'Day', employee: 'Employee' })
/**
 * Typed as plain strings because the keys of the run's weeks are added to these options below.
 */
const FOCUSES = optionsOf<string>({ current: 'Current viewed week', all: 'All weeks' })

export function SuggestionReview({ input, planner, filter }: PlannerProps & { filter: SuggestionFilter }) {
  const { suggestions, selected, hidesManagers } = planner
  const { departmentIds, nameOf } = input
  const { view, changeView, weeks, week, isSelected, filtered, selectedCount } = filter
  const { grouping } = view
  // The limit is stored with the list it was raised for. A new run brings another array, so the
  // limit falls back to 50 in the same render, with no effect to reset it: after one "Load more"
  // it is 100, and 50 again for the next run.
  const [more, setMore] = useState({ of: suggestions, limit: PAGE })
  const limit = more.of === suggestions ? more.limit : PAGE

  const employees = useMemo(
    () => departmentIds.map((value) => ({ value, label: nameOf(value) })),
    [departmentIds, nameOf],
  )
  // Cut before grouping, so a group and its counts cover only the rows loaded so far, while the
  // chips at the top count the whole filtered list. "Select all visible" likewise takes just these
  // rows, including those in folded groups.
  const visible = filtered.slice(0, limit)
  // With nothing filtered, 0 / 0 is NaN, which becomes 0. For example, 7 selected of 30 give 23%.
  const share = Math.round((selectedCount / filtered.length) * 100) || 0
  // A run that is opened again need not touch the planning range's first week.
  const isInOtherWeeks = grouping === 'week' && week !== 'all' && weeks.some(({ value }) => value !== week)
  // Until the health figures are there this is 0, and the warning stays hidden.
  const unscheduled = input.health?.unscheduled.length ?? 0

  // Keeps one identity across renders yet reads the latest selection when called, so the rows get
  // a stable handler that does not work on an outdated set.
  const select = useEventCallback((some: ShiftSuggestion[], isOn: boolean) => {
    // Copied because the selection is state: changing the set in place would leave React without a
    // new value to notice. Ids outside `some` keep their state, so suggestions hidden by the
    // filter stay selected.
    const next = new Set(selected)
    // Adding an id twice or removing an absent one changes nothing, so mixed rows can be switched
    // together.
    for (const { suggestion_id } of some) next[isOn ? 'add' : 'delete'](suggestion_id)
    planner.setSelected(next)
  })

  // The selection is not part of a group's key, so ticking rows does not remount the groups or
  // fold them again. Raising the limit does change the key, and the groups return to having only
  // the first one open. The button for all weeks is offered only when a week focus may be what
  // hides the suggestions.
  return (
    <SectionCard title="Suggestions">
      {unscheduled > 0 && (
        <Alert severity="warning">
          Warning: {countOf(unscheduled, 'employee')} in this department have no shifts in this range.
        </Alert>
      )}
      <CountChips
        counts={[
          ['Suggestions', filtered.length],
          ['Selected', selectedCount, 'primary'],
          ['Warnings', filtered.filter(hasSuggestionConflicts).length, 'warning'],
        ]}
      >
        <StatusChip label={`Selected share: ${share}%`} />
      </CountChips>
      <FilterBar
        actions={
          <>
            <Button onClick={() => select(visible, true)}>Select all visible</Button>
            <Button onClick={() => select(visible, false)}>Clear visible</Button>
          </>
        }
      >
        <SelectField
          label="Group by"
          options={GROUPINGS}
          value={grouping}
          onChange={(next) => changeView({ grouping: next })}
        />
        {grouping === 'week' && (
          <SelectField
            label="Week focus"
            options={[...FOCUSES, ...weeks]}
            value={view.focus}
            onChange={(focus) => changeView({ focus })}
          />
        )}
        <SearchSelect
          label="Employee filter"
          placeholder="All employees"
          options={employees}
          value={view.employeeId}
          onChange={(employeeId) => changeView({ employeeId })}
        />
      </FilterBar>
      <Row>
        <SwitchField
          label="Show selected only"
          value={view.isSelectedOnly}
          onChange={(isSelectedOnly) => changeView({ isSelectedOnly })}
        />
        <SwitchField
          label="Warnings only"
          value={view.isWarningsOnly}
          onChange={(isWarningsOnly) => changeView({ isWarningsOnly })}
        />
        <SwitchField label="Hide manager suggestions" value={hidesManagers} onChange={planner.setHidesManagers} />
      </Row>
      {groupSuggestions(visible, grouping, nameOf).map(({ key, label, items }, index) => (
        <FoldedSection
          // Another view starts with only its first group open.
          key={[key, grouping, week, limit, suggestions.length].join()}
          defaultOpen={index === 0}
          title={
            <Row component="span">
              {label}
              <StatusChip label={countOf(items.length, 'suggestion')} />
              <StatusChip
                color={ifAny(items.filter(isSelected).length, 'primary')}
                label={`${items.filter(isSelected).length} selected`}
              />
            </Row>
          }
        >
          {items.map((one) => (
            <SuggestionRow
              key={one.suggestion_id}
              suggestion={one}
              name={nameOf(one.recruiter_id)}
              departments={input.departments}
              isSelected={isSelected(one)}
              onSelect={select}
            />
          ))}
        </FoldedSection>
      ))}
      {!filtered.length && (
        <EmptyState
          action={isInOtherWeeks && <Button onClick={() => changeView({ focus: 'all' })}>Show all weeks</Button>}
        >
          No suggestions for current filters.
        </EmptyState>
      )}
      {filtered.length > limit && (
        <Button
          variant="outlined"
          onClick={() => setMore({ of: suggestions, limit: limit + PAGE })}
          sx={{ alignSelf: 'center' }}
        >
          Load more ({filtered.length - limit} remaining)
        </Button>
      )}
    </SectionCard>
  )
}
