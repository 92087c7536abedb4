/*
 * Shows the loaded shifts grouped by employee, with a search, a selection and paging above and
 * below the panels. Search text, page and ticks come from the list context, while the two delete
 * questions are state of this component. Ticks made in a panel or in the page checkbox meet in one
 * set, from which the bulk delete collects its shifts. A single delete starts in a row's menu and
 * leads to its own question, whatever is ticked. Editing is passed on to the caller.
 */
import Button from '@mui/material/Button'
import FormControlLabel from '@mui/material/FormControlLabel'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { isCompleteRange } from '@/core/dates/dateRange'
import { EmptyState } from '@/core/ui/EmptyState'
import { SearchField } from '@/core/ui/form/SearchField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Pager } from '@/core/ui/table/Pager'
import { DeleteShiftQuestion } from '../../common/DeleteShiftQuestion'
import type { DecoratedShift } from '../../common/decorateShift'
import { shiftOwnerName } from '../events/shiftEvent'
import type { EditorTarget } from '../useShiftEditor'
import type { ShiftSchedule } from '../useShiftSchedule'
import { DeleteShiftsQuestion } from './DeleteShiftsQuestion'
import { ShiftGroupPanel } from './ShiftGroupPanel'
import { useShiftList } from './ShiftListProvider'
import { ShiftsCheckbox } from './ShiftsCheckbox'
import { shiftIdsOf } from './shiftGroups'

interface Props {
  /**
   * Expected to be the schedule that the surrounding provider was given, since the ids ticked
   * there are looked up in its `shifts`.
   */
  schedule: ShiftSchedule
  /**
   * Goes down to the memoized panels: a new function at each render would make them all draw
   * again.
   */
  onEdit: (target: EditorTarget) => void
}

/**
 * The doubled `&&` raises the specificity above the table cells' own styles. Below 900px the rows
 * keep their usual height.
 */
const compactSx = { '@media (min-width: 900px)': { '&& td': { height: 36, py: 0 } } }

/** The range's shifts by employee, to search, edit and delete them. */
export function ShiftSummaryList({ schedule, onEdit }: Props) {
  // Throws when no ShiftListProvider stands above.
  const list = useShiftList()
  // `groups` holds just the page shown, but `selected` may hold shifts of other pages or ones that
  // the search hides. With 3 ticked on page one and 2 on page two, the bar says "5 selected" and
  // the delete question gets all 5.
  const { groups, selected, setSelected } = list
  // The status filter does not narrow `schedule.shifts`, so any choice but 'all' makes the
  // description say that every status is listed.
  const { range, status } = schedule.filters
  // As they were when the question was asked: what a colleague changes under it is refused.
  const [confirming, setConfirming] = useState<readonly DecoratedShift[]>()
  // Apart from `confirming`, so that deleting one row leaves the ticks of the others alone.
  const [deleting, setDeleting] = useState<DecoratedShift>()
  const clear = () => setSelected(new Set())

  return (
    <SectionCard
      title="Employee Shift Summary"
      description={
        isCompleteRange(range) && `${range.from} to ${range.to}${status === 'all' ? '' : ', shifts of every status'}`
      }
      actions={
        <>
          <SearchField
            placeholder="Search employee / date / status / note…"
            value={list.search}
            onChange={list.setSearch}
            sx={{ width: 'min(340px, 100vw - 64px)' }}
          />
          <SwitchField label="Compact" value={list.isCompact} onChange={list.setIsCompact} />
        </>
      }
    >
      <Row justify="between" sx={{ minHeight: 40 }}>
        <FormControlLabel
          label="Select all shifts on this page"
          control={<ShiftsCheckbox ids={shiftIdsOf(groups)} selected={selected} onChange={setSelected} />}
        />
        {selected.size > 0 && (
          <Row>
            <Typography role="status">{selected.size} selected</Typography>
            <Button
              variant="contained"
              color="error"
              onClick={() => setConfirming(schedule.shifts.filter(({ id }) => selected.has(id)))}
            >
              Delete Selected
            </Button>
            <Button onClick={clear}>Clear selection</Button>
          </Row>
        )}
      </Row>
      {schedule.isLoading && <LoadingRows label="Loading the summary" />}
      {schedule.hasShifts && groups.length === 0 && <EmptyState>No shifts match your filters.</EmptyState>}
      <Stack spacing={1} sx={list.isCompact ? compactSx : undefined}>
        {groups.map((group) => (
          <ShiftGroupPanel
            key={group.employeeId}
            group={group}
            selected={selected}
            onSelect={setSelected}
            onEdit={onEdit}
            onDelete={setDeleting}
          />
        ))}
      </Stack>
      {groups.length > 0 && <Pager {...list.paging} />}
      {confirming && (
        <DeleteShiftsQuestion
          shifts={confirming}
          team={schedule.team}
          onDeleted={clear}
          onClose={() => setConfirming(undefined)}
        />
      )}
      {deleting && (
        <DeleteShiftQuestion
          shift={deleting}
          name={shiftOwnerName(deleting, schedule.team)}
          successText="Shift deleted."
          failureText="Error deleting shift."
          onClose={() => setDeleting(undefined)}
        />
      )}
    </SectionCard>
  )
}
