/*
 * Narrows down who may be suggested and shows how well those people are already scheduled. The
 * department filter, the shortcuts and the list of employees all write to one pool in the
 * planner's input, which hands back the resulting candidates, selection and health. Health is
 * undefined until it can be worked out, and what depends on it is then disabled or left out
 * instead of shown as zero. Failed reads of shifts and availability each get their own alert with
 * a retry.
 */
import Button from '@mui/material/Button'
import ListItemText from '@mui/material/ListItemText'
import MenuItem from '@mui/material/MenuItem'
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { DepartmentSelect } from '@/manager/shared/StaffFilter'
import { CountChips } from '../CountChips'
import type { PlannerProps } from '../usePlanner'
import type { PlannerInput } from '../usePlannerInput'

export function EmployeeSection({ input, planner }: PlannerProps) {
  // The pool holds the choices as made; the ids and health beside it are what the input derives
  // for display.
  const { pool, changePool, candidateIds, selectedIds, health } = input
  // Records just the wish to see the list. The list itself also needs health, so it can vanish and
  // come back without another click.
  const [showsUnscheduled, setShowsUnscheduled] = useState(false)
  // An empty choice means everybody, so a shortcut that finds nobody cannot be taken.
  const shortcuts: [string, number[] | undefined][] = [
    [pool.departmentId ? 'Select all in department' : 'Select all in list', candidateIds],
    ['Select non-managers only', input.nonManagerIds],
    ['Select unscheduled', health?.unscheduled],
    ['Select below target', health?.belowTarget],
  ]

  // The department hint appears when the page does show employees but none of them is in the
  // chosen department; an empty page gets no hint. Seeding is blocked during any planner action
  // but spins just for its own. The Selected chip leaves out chosen people who are not among the
  // current candidates.
  return (
    <Section
      title="Employees"
      description="Filter the department, refine the employee pool, and use quick selection tools before generating suggestions."
    >
      <AutoGrid min={280}>
        <DepartmentSelect
          label="Department filter"
          value={pool.departmentId}
          onChange={(departmentId) => changePool({ departmentId })}
          helperText={
            input.recruiters.length > 0 &&
            !input.departmentIds.length &&
            'None of the employees that the page’s own filters show is in this department.'
          }
        />
        <CandidateSelect input={input} />
      </AutoGrid>
      <Row>
        {shortcuts.map(([label, chosenIds]) => (
          <Button
            key={label}
            size="small"
            variant="outlined"
            disabled={!chosenIds?.length}
            onClick={() => changePool({ chosenIds })}
          >
            {label}
          </Button>
        ))}
        <Button size="small" onClick={() => changePool({ chosenIds: [] })}>
          Clear selection
        </Button>
        <Button
          size="small"
          disabled={planner.isBusy}
          loading={planner.running === 'seed'}
          onClick={planner.seedDefaultAvailability}
        >
          Seed default availability
        </Button>
      </Row>
      <CountChips
        counts={[
          ['Employees in dept', input.departmentIds.length],
          ['Smart Shift candidates', candidateIds.length, pool.includesManagers ? 'info' : 'primary'],
          ['Selected', selectedIds.filter((id) => candidateIds.includes(id)).length],
        ]}
      >
        {health && (
          <CountChips
            counts={[
              ['Has shifts in range', health.scheduled.length, 'success'],
              ['Fully scheduled', health.full.length, 'success'],
              ['Partial', health.partial.length, 'warning'],
              ['Below target this range', health.belowTarget.length, 'warning'],
              ['Unscheduled', health.unscheduled.length, 'warning'],
            ]}
          >
            <Button
              size="small"
              aria-expanded={showsUnscheduled}
              onClick={() => setShowsUnscheduled(!showsUnscheduled)}
            >
              {showsUnscheduled ? 'Hide unscheduled' : 'View unscheduled'}
            </Button>
          </CountChips>
        )}
      </CountChips>
      <FailureAlert of={input.shifts} fallback="Failed to fetch shifts." onRetry={input.shifts.refetch} />
      <FailureAlert
        of={input.onFile}
        fallback="Failed to load who has Smart Shift availability."
        onRetry={input.onFile.refetch}
      />
      {showsUnscheduled && health && <Unscheduled input={input} ids={health.unscheduled} />}
    </Section>
  )
}

/**
 * Value of the menu entry that stands for the whole list. It shares the menu with employee ids, so
 * no employee may have the id 0.
 */
const ALL = 0

/**
 * A multiple choice over the candidates whose entries exist only while the menu is open, so its
 * closed text has to be built here.
 */
function CandidateSelect({ input }: { input: PlannerInput }) {
  const { candidateIds, selectedIds, nameOf } = input
  const [isOpen, setIsOpen] = useState(false)
  // A set, because each candidate is looked up in it on every render.
  const selected = new Set(selectedIds)
  // The length check is needed because every() is true for an empty list, which would tick the
  // entry for all when there is nobody.
  const isAll = candidateIds.length > 0 && candidateIds.every((id) => selected.has(id))
  // With 5 people selected this gives three names and '...'; with 3 it gives the names alone.
  const firstNames = [...selectedIds.slice(0, 3).map((id) => nameOf(id)), ...(selectedIds.length > 3 ? ['...'] : [])]
  const summary = isAll
    ? `All visible employees (${candidateIds.length})`
    : `${selectedIds.length} selected: ${firstNames.join(', ')}`
  // Called just when the availability data is there, since without it nobody could be told to have
  // none.
  const captionOf = (id: number) =>
    input.hasAvailability(id) ? 'Smart Shift availability on file' : 'No Smart Shift availability yet'
  // Purely a picture of the state. Being inert, it lets the click fall through to the menu entry,
  // which does the selecting, and readOnly tells React that no change handler is intended.
  const tick = (isOn: boolean) => (
    <input type="checkbox" checked={isOn} readOnly inert style={{ marginInlineEnd: 12 }} />
  )

  return (
    <TextField
      select
      label="Employees"
      value={selectedIds}
      onChange={({ target }) => {
        // The field types its value as a string, but a multiple select hands over an array of the
        // entries' values.
        const picked = target.value as unknown as number[]
        // The entry for all is never part of the stored value, so picking it always selects every
        // candidate, even when all are selected already. It does not work as a toggle.
        input.changePool({ chosenIds: picked.includes(ALL) ? candidateIds : picked })
      }}
      helperText={`Visible employees: ${candidateIds.length}. Selected for this run: ${selectedIds.length}.`}
      slotProps={{
        select: {
          multiple: true,
          // The default text is taken from the mounted entries, and these are missing while the
          // menu is closed.
          renderValue: () => summary,
          onOpen: () => setIsOpen(true),
          // Unmounts the entries again; without this they would stay and be redrawn after the
          // first opening.
          onClose: () => setIsOpen(false),
        },
      }}
    >
      <MenuItem value={ALL}>{tick(isAll)}All employees in current view</MenuItem>
      {/* Hundreds of entries would slow every keystroke in the panel. */}
      {isOpen &&
        candidateIds.map((id) => (
          <MenuItem key={id} value={id} dense>
            {tick(selected.has(id))}
            <ListItemText primary={nameOf(id)} secondary={input.onFile.data && captionOf(id)} />
          </MenuItem>
        ))}
    </TextField>
  )
}

const AvailabilityChip = ({ isOnFile }: { isOnFile: boolean }) =>
  isOnFile ? (
    <StatusChip color="success" label="Availability exists" />
  ) : (
    <StatusChip color="warning" label="No availability submitted" />
  )

/**
 * Lists the people without a shift in the range, and whether each could be planned from
 * availability on file.
 */
function Unscheduled({ input, ids }: { input: PlannerInput; ids: number[] }) {
  // Comes first, so that the names do not appear before their chips while the read is still
  // running.
  if (input.onFile.isLoading) return <Muted>Loading availability status...</Muted>
  if (!ids.length) return <Muted>All filtered employees have at least one shift in this range.</Muted>
  // After a failed read there is no data, and the names are listed without a chip. Otherwise each
  // person would be marked as having no availability.
  return (
    <AutoGrid min={300} keepEmpty sx={{ rowGap: 1, columnGap: 4, typography: 'body2' }}>
      {ids.map((id) => (
        <Row key={id} justify="between">
          {input.nameOf(id)}
          {input.onFile.data && <AvailabilityChip isOnFile={input.hasAvailability(id)} />}
        </Row>
      ))}
    </AutoGrid>
  )
}
