/*
 * Edits the coverage rows and shows, for each, how far the current suggestions fill it. The rows
 * live in the planner's input; a card holds no copy but writes each change back to its position in
 * the list. Most fields are wired by two small helpers that pair a row's value with its setter.
 * The counts at the foot of a card join the row to the suggestions through the id under which the
 * row is sent.
 */
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { startTransition, useOptimistic } from 'react'
import { TimeField } from '@/core/dates/TimeField'
import { NumberField } from '@/core/ui/form/NumberField'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Section, SectionCard } from '@/core/ui/layout/SectionCard'
import { DepartmentSelect } from '@/manager/shared/StaffFilter'
import { WeekdaysField } from '../../shared/WeekdaysField'
import { CountChips } from '../CountChips'
import {
  type CoverageRowForm,
  coverageRowKey,
  sampleCoverage,
  seatsOf,
  smartShiftDefaultCoverageRow,
} from '../coverage'
import type { PlannerProps } from '../usePlanner'

const STRATEGIES = optionsOf({
  fixed_time: 'Fixed time',
  window: 'Window',
  manual: 'Manual',
  auto_stagger: 'Auto stagger',
})

interface Props extends PlannerProps {
  /**
   * Reveals the department and timezone fields. Hiding them again does not clear them, and
   * coverageRequest still sends what they hold.
   */
  isAdvanced: boolean
}

export function CoverageSection(props: Props) {
  const { rows, setRows, zone } = props.input
  return (
    <Section
      title="Coverage Rules"
      description="Keep the same coverage logic, but organize rows in a cleaner planning surface."
      actions={
        <>
          <Button size="small" onClick={() => setRows(sampleCoverage(zone))}>
            Load sample coverage
          </Button>
          <Button
            size="small"
            variant="outlined"
            onClick={() => setRows([...rows, smartShiftDefaultCoverageRow(zone)])}
          >
            Add coverage row
          </Button>
        </>
      }
    >
      {rows.map((row, index) => (
        <CoverageCard key={index} {...props} row={row} index={index} />
      ))}
    </Section>
  )
}

/** Shows a key at once; the planner with all its suggestions follows after the paint. */
function LabelField({ value, onChange }: { value: string; onChange: (label: string) => void }) {
  // Holds the typed text while the transition below is pending, then falls back to the value from
  // the row.
  const [shown, show] = useOptimistic(value)
  const type = (label: string) =>
    startTransition(() => {
      // Must run inside the transition, because React drops an optimistic value that is set
      // outside of one. The real change after it is rendered at low priority and can be
      // interrupted by the next key.
      show(label)
      onChange(label)
    })
  return (
    <TextField
      label="Coverage label"
      helperText="Internal name for this coverage row, such as Front Desk Day Shift."
      value={shown}
      onChange={({ target }) => type(target.value)}
    />
  )
}

/**
 * The position in the list is the row's identity here, since labels may be empty or repeated.
 */
function CoverageCard({ input, planner, isAdvanced, row, index }: Props & { row: CoverageRowForm; index: number }) {
  const { rows, setRows } = input
  // The label's last key may still be on its way.
  const change = (changes: Partial<CoverageRowForm>) =>
    setRows((current) => current.map((one, at) => (at === index ? { ...one, ...changes } : one)))
  // For the controls that hand over the bare value. The type parameter ties the value to its
  // field, so a headcount cannot be given a string.
  const field = <Name extends keyof CoverageRowForm>(name: Name) => ({
    value: row[name],
    onChange: (value: CoverageRowForm[Name]) => change({ [name]: value }),
  })
  // The same for the text inputs, which hand over an event. It accepts just the names whose values
  // are plain strings.
  const text = (name: 'coverage_id' | 'role_key' | 'start_time' | 'end_time' | 'timezone') => ({
    value: row[name],
    onChange: ({ target }: { target: { value: string } }) => change({ [name]: target.value }),
  })

  // Computed from the whole list, because the number of an unlabelled row depends on the sent rows
  // before it. Completing or removing an earlier row can therefore change this key.
  const key = coverageRowKey(row, rows)
  // Follows the range and the row as they are now, not as they were when the suggestions were
  // generated.
  const { days, seats } = seatsOf(row, input.range)
  // A row that is not sent has no key and counts 0. Matching goes by the current id, so
  // suggestions generated under an earlier label are not counted, and two rows with the same label
  // both count the same suggestions.
  const generated = key ? planner.suggestions.filter(({ coverage_id }) => coverage_id === key).length : 0

  // The chips wait for a run or suggestions, as before that each seat would be reported missing.
  // Of 10 seats with 7 generated, 3 are missing; a surplus shows 0 and not a negative number. The
  // last row cannot be removed, so the editor keeps a row to fill in.
  return (
    <SectionCard role="group" aria-label={`Coverage row ${index + 1}`}>
      <AutoGrid min={240} sx={{ alignItems: 'start' }}>
        <LabelField {...field('coverage_id')} />
        <TextField
          label="Role (optional)"
          helperText="Optional tag for matching staff role, like cashier or frontdesk."
          {...text('role_key')}
        />
        <WeekdaysField
          label="Days of week"
          helperText="Which weekdays this coverage row should repeat on inside the selected date range."
          {...field('days_of_week')}
        />
      </AutoGrid>
      <AutoGrid min={160} sx={{ alignItems: 'start' }}>
        <TimeField label="Start" {...text('start_time')} />
        <TimeField label="End" {...text('end_time')} />
        <NumberField
          label="Headcount"
          helperText="How many employees are needed for this shift window."
          {...field('headcount')}
        />
        <SelectField label="Break strategy" options={STRATEGIES} {...field('break_strategy')} />
        <NumberField label="Break min" {...field('break_minutes')} />
        <SwitchField checkbox label="Paid break" {...field('break_paid')} />
      </AutoGrid>
      {isAdvanced && (
        <AutoGrid>
          <DepartmentSelect
            label="Target department"
            emptyLabel="Any department"
            value={row.location_id || null}
            onChange={(id) => change({ location_id: id ?? '' })}
          />
          <TextField label="Coverage timezone" placeholder={input.zone} {...text('timezone')} />
        </AutoGrid>
      )}
      <Row>
        {(planner.run || planner.suggestions.length > 0) && (
          <CountChips
            counts={[
              ['Matching days', days],
              ['Requested seats', seats],
              ['Generated', generated, 'success'],
              ['Missing seats', Math.max(0, seats - generated), 'warning'],
            ]}
          />
        )}
        <Button
          size="small"
          color="error"
          disabled={rows.length === 1}
          onClick={() => setRows(rows.toSpliced(index, 1))}
          sx={{ marginInlineStart: 'auto' }}
        >
          Remove
        </Button>
      </Row>
    </SectionCard>
  )
}
