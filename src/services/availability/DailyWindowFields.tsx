/*
 * Renders the inputs for one employee's daily hours: dates or a weekly repeat, start and end times
 * with an optional template, and optional fixed slots. It keeps no state; values come from `form`,
 * and each input reports only the fields it changes. Choosing a template goes through `onTemplate`
 * instead, so the parent decides what the template fills in.
 */
import Stack from '@mui/material/Stack'
import { SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Muted } from '@/core/ui/Muted'
import { DayField } from '@/scheduling/shared/DayField'
import { RepeatFields } from '@/scheduling/shared/RepeatFields'
import type { TemplateListEntry } from '@/scheduling/shared/shiftTemplate'
import { type DailyForm, startingOn } from './availabilityForms'
import { type FieldsProps, SlotLengths, StartAndEndTime } from './WindowFields'

/**
 * `onTemplate` receives undefined when the user goes back to manual input.
 */
interface Props extends FieldsProps<DailyForm> {
  templates: TemplateListEntry[]
  onTemplate: (template: TemplateListEntry | undefined) => void
}

export function DailyWindowFields({ form, onChange, templates, onTemplate }: Props) {
  // Templates are chosen by name, and the first of a name wins.
  const templateNamed = (name: string) => templates.find(({ label }) => label === name)
  // A template is offered only if looking up its label finds that same object, so of two named
  // "Opening" just the first appears. This keeps option values unique. Templates without a label
  // are dropped because the empty value belongs to "None (manual input)".
  const templateOptions = templates
    .filter((template) => template.label && templateNamed(template.label) === template)
    .map(({ label, start, end }) => ({ value: label, label: `${label} (${start} - ${end})` }))

  // Recurring swaps the end date for the repeat fields, and the slot lengths show only with fixed
  // slots. A new start date passes through `startingOn` with the whole form, since it may touch
  // more than one field.
  return (
    <>
      <SwitchField
        checkbox
        label="Recurring"
        value={form.isRecurring}
        onChange={(isRecurring) => onChange({ isRecurring })}
      />
      <AutoGrid keepEmpty>
        <DayField label="Start date" value={form.startDate} onChange={(date) => onChange(startingOn(form, date))} />
        {!form.isRecurring && (
          <DayField label="End date" value={form.endDate} onChange={(endDate) => onChange({ endDate })} />
        )}
      </AutoGrid>
      {form.isRecurring && (
        <Stack useFlexGap spacing={1.5} sx={{ mb: 1 }}>
          <RepeatFields form={form} onChange={onChange} />
          <Muted variant="caption">
            Tip: If you don’t pick any days, we’ll default to the same weekday as your start date.
          </Muted>
        </Stack>
      )}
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
