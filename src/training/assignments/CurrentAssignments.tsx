/*
 * Shows the current assignments page by page under three filters. The filters live in the shared
 * assignment state, from which the admin hook builds the list's request; this component only
 * writes them and draws whatever `admin.lists.assignments` then holds. A change to one filter
 * keeps the other two, and Reset blanks them and returns to the first page.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { type Option, optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { HelpLabel } from '@/core/ui/HelpLabel'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { PagedRecords } from '../admin/PagedRecords'
import type { TabProps } from '../admin/useTrainingAdmin'
import { DividedList } from '../content/DividedList'
import { PROGRESS_STATUS_LABELS, progressChip } from '../content/progress'
import { ALL_DEPARTMENTS } from './AssignmentForms'
import type { TrainingAssignment } from './assignment'
import { NO_ASSIGNMENT_FILTERS } from './useAssignmentState'

/**
 * The key '' stands for no filter: `listQuery` leaves empty values out of the request, so all
 * statuses come back.
 */
const STATUS_OPTIONS = optionsOf<string>({ '': 'All statuses', ...PROGRESS_STATUS_LABELS })
/**
 * The keys are the values sent as `source_type`; 'department' is also the one that a row compares
 * with.
 */
const SOURCE_OPTIONS = optionsOf<string>({ '': 'All sources', manual: 'Manual', department: 'Department' })

/**
 * The departments come from the tab, which gathers them from several answers, so the filter can
 * offer them before this list has loaded.
 */
export function CurrentAssignments({ admin, departments }: TabProps & { departments: Option<number>[] }) {
  const { filters, setFilters } = admin.assignmentState
  const list = admin.lists.assignments
  // Replaces the whole filter object, so the fields that were not changed have to be copied over
  // from the present one.
  const filter = (changes: Partial<typeof filters>) => setFilters({ ...filters, ...changes })

  function reset() {
    setFilters(NO_ASSIGNMENT_FILTERS)
    // Set outright, because with filters that are blank already Reset would otherwise have nothing
    // to change and a later page would stay open.
    list.paging.onPageChange(1)
  }

  return (
    <SectionCard
      title={
        <HelpLabel
          label="Current assignments"
          help="Top-level status stays simple: Not started, In progress, Completed."
        />
      }
    >
      <FilterBar>
        <SelectField<number | ''>
          label="Department"
          options={[ALL_DEPARTMENTS, ...departments]}
          value={filters.department_id}
          onChange={(department_id) => filter({ department_id })}
        />
        <SelectField
          label="Status"
          options={STATUS_OPTIONS}
          value={filters.status}
          onChange={(status) => filter({ status })}
        />
        <SelectField
          label="Source"
          options={SOURCE_OPTIONS}
          value={filters.source_type}
          onChange={(source_type) => filter({ source_type })}
        />
        <Button variant="outlined" onClick={reset}>
          Reset
        </Button>
      </FilterBar>
      <PagedRecords<'assignments'>
        list={list}
        what="assignments"
        emptyText="No assignments match the selected filters."
      >
        {(assignments) => (
          <DividedList label="Current assignments">
            {assignments.map((assignment) => (
              <AssignmentRow key={assignment.assignment_id} {...assignment} />
            ))}
          </DividedList>
        )}
      </PagedRecords>
    </SectionCard>
  )
}

/**
 * Gaps in a record are filled rather than hidden: no department reads 'Unassigned', no status
 * reads 'not_started', and a source other than 'department' counts as manual. A record with
 * neither set name nor department therefore shows just the dot and 'Unassigned' below the
 * employee's name.
 */
const AssignmentRow = ({ employee_name, training_set_name, department, source_type, status }: TrainingAssignment) => (
  <Row component="li">
    <Box sx={{ flex: '1 1 220px', minWidth: 0 }}>
      <Typography sx={{ fontWeight: 600 }}>{employee_name}</Typography>
      <Muted>{`${training_set_name ?? ''} · ${department || 'Unassigned'}`}</Muted>
    </Box>
    <StatusChip label={source_type === 'department' ? 'Department' : 'Manual'} />
    <StatusChip color={progressChip(status).color} label={status || 'not_started'} />
  </Row>
)
