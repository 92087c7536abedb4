/*
 * Lays out the controls that narrow the schedule, plus the choice of a shift template. The filter
 * controls pass only their own part to changeFilters, and the schedule owns the result; the
 * template is no filter and goes to the parent through onTemplate. On narrow screens the same
 * fields sit in a folded section.
 */
import { MonthField } from '@/core/dates/MonthField'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import type { Load } from '@/core/ui/Loaded'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { DepartmentSelect } from '@/manager/shared/StaffFilter'
import type { TemplateListEntry } from '../shared/shiftTemplate'
import { monthChange, statusFilterLabels } from './shiftFilters'
import { TeamSelect } from './TeamSelect'
import type { ShiftSchedule } from './useShiftSchedule'

interface Props {
  schedule: ShiftSchedule
  templates: Load<TemplateListEntry[]>
  /**
   * Null means that no template is chosen; the select shows it as "None".
   */
  templateId: number | null
  onTemplate: (id: number | null) => void
}

export function ScheduleFilters({ schedule, templates, templateId, onTemplate }: Props) {
  // The fields keep no copy of the filters, so a change made elsewhere, such as in the insights,
  // shows here at once.
  const { filters, changeFilters } = schedule
  const isNarrow = useIsNarrow('md')
  // Only the insights offer "Cancelled"; once chosen there, it has to be seen here too.
  const statuses = optionsOf(statusFilterLabels).filter(
    ({ value }) => value !== 'cancelled' || value === filters.status,
  )
  // The empty string stands for "no template" inside the select and is turned back into null on
  // change: 12 stays 12, '' becomes null. While the templates load, this entry reads "Loading…"
  // and is disabled; after a failed load it is the only option.
  const templateOptions = [
    { value: '' as const, label: templates.isLoading ? 'Loading…' : 'None', disabled: templates.isLoading },
    ...(templates.data ?? []).map(({ id, label }) => ({ value: id, label })),
  ]

  const fields = (
    <FilterBar>
      <DepartmentSelect
        emptyLabel="All"
        failureText="Failed to fetch departments."
        value={filters.departmentId}
        onChange={(departmentId) => changeFilters({ departmentId })}
      />
      <TeamSelect label="Select Employees" schedule={schedule} />
      <SelectField<string>
        label="Status Filter"
        options={statuses}
        value={filters.status}
        onChange={(status) => changeFilters({ status })}
      />
      <MonthField
        value={filters.month}
        onChange={({ target }) => changeFilters(monthChange(target.value))}
        sx={{ minWidth: 180 }}
      />
      <SelectField<number | ''>
        label="Shift Template"
        options={templateOptions}
        value={templateId ?? ''}
        onChange={(id) => onTemplate(id || null)}
      />
      <SwitchField
        checkbox
        label="Show archived employees"
        value={filters.showArchived}
        onChange={(showArchived) => changeFilters({ showArchived })}
      />
    </FilterBar>
  )
  // One set of fields serves both layouts; only the wrapper differs.
  return isNarrow ? (
    <FoldedSection title="Filters & templates">{fields}</FoldedSection>
  ) : (
    <SectionCard>{fields}</SectionCard>
  )
}
