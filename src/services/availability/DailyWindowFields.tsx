import Stack from '@mui/material/Stack'
import { DateField } from '@/core/dates/DateField'
import { NumberField } from '@/core/ui/form/NumberField'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { clampWeeks, REPEAT_MODES } from '@/scheduling/shared/recurrence'
import type { TemplateListEntry } from '@/scheduling/shared/shiftTemplate'
import { WeekdayChecks } from '@/scheduling/shared/WeekdayChecks'
import type { DailyForm } from './availabilityForms'
import { DayField, type FieldsProps, SlotLengths, StartAndEndTime } from './WindowFields'

interface Props extends FieldsProps<DailyForm> {
  templates: TemplateListEntry[]
  onTemplate: (template: TemplateListEntry | undefined) => void
}

export function DailyWindowFields({ form, onChange, templates, onTemplate }: Props) {
  // Templates are chosen by name, and the first of a name wins.
  const templateNamed = (name: string) => templates.find(({ label }) => label === name)
  const templateOptions = templates
    .filter((template) => template.label && templateNamed(template.label) === template)
    .map(({ label, start, end }) => ({ value: label, label: `${label} (${start} - ${end})` }))

  return (
    <>
      <SwitchField
        checkbox
        label="Recurring"
        value={form.isRecurring}
        onChange={(isRecurring) => onChange({ isRecurring })}
      />
      <AutoGrid keepEmpty>
        <DayField label="Start date" value={form.startDate} onChange={(startDate) => onChange({ startDate })} />
        {!form.isRecurring && (
          <DayField label="End date" value={form.endDate} onChange={(endDate) => onChange({ endDate })} />
        )}
      </AutoGrid>
      {form.isRecurring && <RepeatFields form={form} onChange={onChange} />}
      <AutoGrid keepEmpty>
        <SelectField
          label="Shift Template (optional)"
          helperText="Select a template to autofill times, or enter manually"
          options={[{ value: '', label: 'None (manual input)' }, ...templateOptions]}
          value={form.templateName}
          onChange={(name) => onTemplate(name ? templateNamed(name) : undefined)}
        />
        <StartAndEndTime form={form} onChange={onChange} />
      </AutoGrid>
      <SwitchField
        checkbox
        label="Generate fixed slots"
        value={form.hasFixedSlots}
        onChange={(hasFixedSlots) => onChange({ hasFixedSlots })}
      />
      {form.hasFixedSlots && (
        <AutoGrid keepEmpty>
          <SlotLengths form={form} onChange={onChange} />
        </AutoGrid>
      )}
    </>
  )
}

const RepeatFields = ({ form, onChange }: FieldsProps<DailyForm>) => (
  <Stack useFlexGap spacing={1.5} sx={{ mb: 1 }}>
    <WeekdayChecks
      label="Select Days"
      value={form.recurringDays}
      onChange={(recurringDays) => onChange({ recurringDays })}
    />
    <Muted>Repeat Options</Muted>
    <Row sx={{ gap: 2 }}>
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
          onChange={(weeks) => onChange({ repeatWeeks: weeks === null ? null : clampWeeks(weeks) })}
        />
      ) : (
        <DateField
          label="End date"
          fullWidth={false}
          value={form.repeatUntil}
          onChange={({ target }) => onChange({ repeatUntil: target.value })}
        />
      )}
    </Row>
    <Muted variant="caption">
      Tip: If you don’t pick any days, we’ll default to the same weekday as your start date.
    </Muted>
  </Stack>
)
