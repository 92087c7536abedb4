/*
 * Sets the period to plan, the weekly target and two rules on who is in the pool. The values
 * belong to the planner's input and go back through its setters; just the number of weeks is kept
 * here. That number changes nothing by itself: it becomes an end date when one of the buttons is
 * pressed.
 */
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { memo, useState } from 'react'
import { DateField } from '@/core/dates/DateField'
import { countOf } from '@/core/format'
import { NumberField } from '@/core/ui/form/NumberField'
import { SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import type { PlanningRange } from '../../shared/smartShiftRecords'
import { withWeeks } from '../planningRange'
import type { PlannerInput } from '../usePlannerInput'

/**
 * Feeds both the select and the quick buttons, so the two offer the same lengths.
 */
const WEEKS = [1, 4, 12, 52].map((value) => ({ value, label: countOf(value, 'week') }))

/**
 * Takes single values and not the whole input, because memo compares props one by one and a new
 * input object would defeat it. The setters must keep their identity between renders for the same
 * reason.
 */
interface Props
  extends Pick<PlannerInput, 'range' | 'setRange' | 'target' | 'setTarget' | 'pool' | 'changePool' | 'detectedZone'> {
  isAdvanced: boolean
}

// Its date fields are slow to draw, and neither a ticked suggestion nor a coverage row concerns them.
export const RangeSection = memo(function RangeSection({ isAdvanced, ...input }: Props) {
  const { range, setRange, pool, changePool } = input
  // The length used by the button that sets the end date. Editing the dates by hand does not
  // update it.
  const [planWeeks, setPlanWeeks] = useState(4)
  // Pairs one field of the range with a setter that copies the others, so the range is replaced as
  // a whole.
  const field = (name: keyof PlanningRange) => ({
    value: range[name],
    onChange: ({ target }: { target: { value: string } }) => setRange({ ...range, [name]: target.value }),
  })
  // Also moves the select, so that it shows the length last applied when a quick button was used.
  function setEndDateFromWeeks(weeks: number) {
    setRange(withWeeks(range, weeks))
    setPlanWeeks(weeks)
  }

  // The target may be empty or 0 while it is being typed. Leaving the field settles it: empty, 0
  // and -3 all become 1.
  return (
    <Section
      title="Planning Range"
      description="Define the planning window and how far Smart Shift should extend the schedule."
    >
      <FilterBar>
        <DateField label="Start date" {...field('start_date')} />
        <DateField label="End date" {...field('end_date')} />
        <NumberField
          label="Target shifts/week"
          value={input.target}
          onChange={input.setTarget}
          onBlur={() => input.setTarget(Math.max(1, input.target || 1))}
        />
        <SelectField label="Plan weeks" options={WEEKS} value={planWeeks} onChange={setPlanWeeks} />
        {isAdvanced && <TextField label="Timezone" placeholder={input.detectedZone} {...field('timezone')} />}
      </FilterBar>
      <Row>
        <Button size="small" variant="outlined" onClick={() => setEndDateFromWeeks(planWeeks)}>
          Set end date from weeks
        </Button>
        {WEEKS.map(({ value }) => (
          <Button key={value} size="small" onClick={() => setEndDateFromWeeks(value)} sx={{ minWidth: 44 }}>
            {value}w
          </Button>
        ))}
      </Row>
      <Row>
        <SwitchField
          label="Apply only employees with submitted availability"
          value={pool.needsAvailability}
          onChange={(needsAvailability) => changePool({ needsAvailability })}
        />
        <SwitchField
          label="Include managers in candidate pool"
          value={pool.includesManagers}
          onChange={(includesManagers) => changePool({ includesManagers })}
        />
      </Row>
    </Section>
  )
})
