import { DateField } from '@/core/dates/DateField'
import { NumberField } from '@/core/ui/form/NumberField'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { textField } from '../../fields/textField'
import { clampWeeks, REPEAT_MODES } from '../../shared/recurrence'
import { WeekdayChecks } from '../../shared/WeekdayChecks'
import type { ShiftFieldsProps } from './ShiftFields'

const NO_OR_YES = optionsOf({ no: 'No', yes: 'Yes' })

export const RecurrenceFields = ({ form, onChange }: ShiftFieldsProps) => (
  <>
    <Row justify="between">
      <Heading variant="subtitle1">Recurring</Heading>
      <SegmentedControl
        label="Recurring"
        options={NO_OR_YES}
        value={form.recurring ? 'yes' : 'no'}
        onChange={(answer) => onChange({ recurring: answer === 'yes' })}
      />
    </Row>
    {form.recurring && (
      <>
        <WeekdayChecks
          label="Select Days"
          value={form.recurringDays}
          onChange={(recurringDays) => onChange({ recurringDays })}
        />
        <AutoGrid>
          <SelectField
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
            <DateField label="End date" {...textField(form, onChange, 'repeatUntil')} />
          )}
        </AutoGrid>
        <Muted variant="caption">
          Tip: If you don’t pick any days, we’ll default to the same weekday as your chosen start date.
        </Muted>
      </>
    )}
  </>
)
