/*
 * Adds weekly availability rules, either one at a time by form or several at once by a preset
 * button, and lists the stored ones. Both ways end in an invalidation of the shared availability
 * query, so the list is redrawn from the back end's answer and not patched locally. The switch for
 * advanced fields is only shown here; its state belongs to the parent.
 */
import Button from '@mui/material/Button'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { NO_VALUE } from '@/core/format'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormSelect, FormText } from '@/core/ui/form/FormFields'
import { FormTime } from '@/core/ui/form/FormTime'
import { SettingsForm } from '@/core/ui/form/SettingsCard'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { departmentsQuery } from '@/manager/shared/departmentsQuery'
import type { AvailabilityRule } from '@/scheduling/shared/smartShiftRecords'
import { smartShiftWeekdayLabel, smartShiftWeekdays } from '@/scheduling/shared/weekdays'
import { saySuccess } from '../frame/messages'
import { EntryList } from './EntryList'
import {
  type AvailabilityPreset,
  applyAvailabilityPreset,
  availabilityPresets,
  ownApi,
  ownAvailabilityQuery,
} from './ownAvailability'

/**
 * Day 0 is the first of the days 0 to 4 that the weekday presets use. `status` has no field in the
 * form and goes along with each new rule unchanged.
 */
const availabilityRuleDefaults = { day_of_week: 0, start_time: '09:00', end_time: '17:00', status: 'active' }

interface Props {
  rules: AvailabilityRule[]
  zone: string
  isAdvanced: boolean
  onAdvanced: (isOn: boolean) => void
}

export function RulesCard({ rules, zone, isAdvanced, onAdvanced }: Props) {
  const queryClient = useQueryClient()
  // The list does not wait for the departments: until they have loaded, or if they cannot be,
  // `placeOf` falls back to the number.
  const departments = useQuery(departmentsQuery).data
  const blank = { ...availabilityRuleDefaults, timezone: zone }
  // The preset is compared with the `rules` of the last load, so that list must be fresh before a
  // second attempt. That is why the query is invalidated after a failure as well as after a
  // success: a retry then skips the days already made.
  const preset = useAction({
    mutationFn: (chosen: AvailabilityPreset) => applyAvailabilityPreset(chosen, rules, zone),
    // `created` is the number of rules made. If "Weekends" is chosen while both its days are
    // stored, no request is sent, the count is 0 and the message says that the preset exists.
    onSuccess: (created) => saySuccess(created ? 'Preset applied.' : 'Preset already exists.'),
    // A preset that failed may have made some of its rules.
    onSettled: () => queryClient.invalidateQueries(ownAvailabilityQuery),
  })

  // For id 7 this gives the department's name, "Department #7" if it is listed without a name, or
  // "Department 7" if it is not in the loaded list. `Number` on both sides lets an id that arrives
  // as a string match one that arrives as a number.
  function placeOf(id: number) {
    const department = departments?.find((one) => Number(one.id) === Number(id))
    return department ? department.name || `Department #${id}` : `Department ${id}`
  }

  return (
    <SectionCard title="Add recurring rule">
      <Row>
        {availabilityPresets.map((one) => (
          <Button
            key={one.label}
            size="small"
            variant="outlined"
            disabled={preset.isPending}
            onClick={() => preset.run(one)}
          >
            {one.label}
          </Button>
        ))}
        <Button size="small" onClick={() => onAdvanced(!isAdvanced)}>
          {isAdvanced ? 'Hide advanced' : 'Show advanced'}
        </Button>
      </Row>
      <FailureAlert of={preset} fallback="Could not apply preset. Some rules may already exist." />
      <SettingsForm
        initial={blank}
        save={{
          // An emptied timezone becomes `undefined` and so is not sent as ''. Rules added here are
          // tied to no location, as are those of the presets.
          mutationFn: (rule: typeof blank) =>
            ownApi.createRule({ ...rule, timezone: rule.timezone || undefined, location_id: null }),
          invalidates: [ownAvailabilityQuery],
          onSuccess: () => saySuccess('Recurring shift availability added.'),
        }}
        storedValues={() => blank}
        saveLabel="Add Rule"
        saveFailureText="Failed to add recurring availability."
      >
        {({ control }) => (
          <AutoGrid min={130}>
            <FormSelect control={control} name="day_of_week" label="Day" options={smartShiftWeekdays} />
            <FormTime control={control} name="start_time" label="Start" />
            <FormTime control={control} name="end_time" label="End" />
            {isAdvanced && <FormText data-wide control={control} name="timezone" label="Timezone" placeholder={zone} />}
          </AutoGrid>
        )}
      </SettingsForm>
      <EntryList
        title="Current recurring rules"
        entries={rules.map(({ id, day_of_week, start_time, end_time, timezone, location_id }) => ({
          id,
          line: `${smartShiftWeekdayLabel(day_of_week)} • ${start_time} - ${end_time}`,
          details: [timezone || NO_VALUE, location_id ? placeOf(location_id) : null],
        }))}
        remove={ownApi.deleteRule}
        texts={{
          empty: 'No recurring rules yet.',
          deleted: 'Recurring rule deleted.',
          failed: 'Failed to delete rule.',
        }}
      />
    </SectionCard>
  )
}
