import { NumberField } from '@/core/ui/form/NumberField'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { DayField } from './DayField'
import { clampWeeks, REPEAT_MODES, type Recurrence } from './recurrence'
import { WeekdayChecks } from './WeekdayChecks'

interface Props {
  form: Omit<Recurrence, 'date'>
  onChange: (fields: Partial<Props['form']>) => void
}

/** On which weekdays something repeats, and for how long. */
export const RepeatFields = ({ form, onChange }: Props) => (
  <>
    <WeekdayChecks
      label="Select Days"
      value={form.recurringDays}
      onChange={(recurringDays) => onChange({ recurringDays })}
    />
    <Muted>Repeat Options</Muted>
    <Row sx={{ gap: 2, '& > :last-child': { width: 'auto' } }}>
      <SegmentedControl
        label="Repeat Options"
        options={REPEAT_MODES}
        value={form.repeatMode}
        onChange={(repeatMode) => onChange({ repeatMode })}
      />
      {form.repeatMode === 'weeks' ? (
        <NumberField
          label="Number of weeks"
          value={form.repeatWeeks}
          // It may be empty on the way to another number.
          onChange={(weeks) => onChange({ repeatWeeks: weeks === null ? null : clampWeeks(weeks) })}
          onBlur={() => onChange({ repeatWeeks: form.repeatWeeks ?? 1 })}
        />
      ) : (
        <DayField label="End date" value={form.repeatUntil} onChange={(repeatUntil) => onChange({ repeatUntil })} />
      )}
    </Row>
  </>
)
