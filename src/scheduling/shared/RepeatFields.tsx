/*
 * Edits the repeat rule of a form that its parent holds: the weekdays, the way the end is given,
 * and then either a number of weeks or an end date. Each control reports only its own field, and
 * the repeat mode decides which of the two end fields is shown. Switching the mode leaves the
 * hidden field's value in the form.
 */
import { DateField } from '@/core/dates/DateField'
import { NumberField } from '@/core/ui/form/NumberField'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { clampWeeks, REPEAT_MODES, type Recurrence } from './recurrence'
import { WeekdayChecks } from './WeekdayChecks'

interface Props {
  /**
   * The start date is left out because these fields neither show nor change it.
   */
  form: Omit<Recurrence, 'date'>
  /**
   * Gets the changed fields alone, so the parent must merge them into its form.
   */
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
        <DateField
          label="End date"
          value={form.repeatUntil}
          onChange={({ target }) => onChange({ repeatUntil: target.value })}
        />
      )}
    </Row>
  </>
)
