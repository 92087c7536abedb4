/*
 * Edits the employee's single scheduling preference record. Stored values are mapped to form
 * values on the way in and back to nullable ones on the way out. The same inward mapping serves
 * the first render and the later read of the latest values, so both have the same shape.
 */
import { useQueryClient } from '@tanstack/react-query'
import { FormNumber, FormSwitch } from '@/core/ui/form/FormFields'
import { FormTime } from '@/core/ui/form/FormTime'
import { SettingsForm } from '@/core/ui/form/SettingsCard'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import type { SchedulingPreference } from '@/scheduling/shared/smartShiftRecords'
import { WeekdaysField } from '@/scheduling/shared/WeekdaysField'
import { saySuccess } from '../frame/messages'
import { ownApi, ownAvailabilityQuery } from './ownAvailability'

/**
 * `??` and not `||` keeps a stored 0 as 0; only a missing number becomes `null`. Time fields use
 * '' for "not set", and anything but an array of days becomes an empty list. With no stored record
 * at all, this gives a blank form.
 */
const formOf = (stored: SchedulingPreference | null) => ({
  max_hours_per_week: stored?.max_hours_per_week ?? null,
  earliest_start: stored?.earliest_start ?? '',
  latest_end: stored?.latest_end ?? '',
  min_hours_between_shifts: stored?.min_hours_between_shifts ?? null,
  allow_split_shifts: Boolean(stored?.allow_split_shifts),
  preferred_days: Array.isArray(stored?.preferred_days) ? stored.preferred_days : [],
})

/**
 * Undoes the '' of `formOf`: a blank time goes back to `null`. The numbers pass through the spread
 * untouched, so a rest of 0 hours is sent as 0 and an empty field as `null`.
 */
const saveSchedulingPreference = (form: ReturnType<typeof formOf>) =>
  ownApi.putPreference({
    ...form,
    earliest_start: form.earliest_start || null,
    latest_end: form.latest_end || null,
    preferred_locations: [],
  })

export function PreferencesCard({ preference }: { preference: SchedulingPreference | null }) {
  // Needed by `readLatest`, which fetches through the same cache entry that the panel watches. A
  // fresh answer fetched there therefore also reaches the rules and exceptions cards.
  const client = useQueryClient()
  return (
    <SectionCard title="Scheduling preferences">
      <SettingsForm
        initial={formOf(preference)}
        save={{
          mutationFn: saveSchedulingPreference,
          invalidates: [ownAvailabilityQuery],
          onSuccess: () => saySuccess('Preferences saved.'),
        }}
        readLatest={async () => formOf((await client.fetchQuery(ownAvailabilityQuery)).preference)}
        saveLabel="Save Preferences"
        saveFailureText="Failed to save preferences."
      >
        {({ control, watch, setValue }) => (
          <AutoGrid min={190}>
            <FormNumber control={control} name="max_hours_per_week" label="Max hours/week" min={0} />
            <FormNumber control={control} name="min_hours_between_shifts" label="Min rest (hours)" min={0} />
            <FormTime control={control} name="earliest_start" label="Earliest start" />
            <FormTime control={control} name="latest_end" label="Latest end" />
            <WeekdaysField
              label="Preferred days"
              value={watch('preferred_days')}
              onChange={(days) => setValue('preferred_days', days)}
            />
            <FormSwitch checkbox control={control} name="allow_split_shifts" label="Allow split shifts" />
          </AutoGrid>
        )}
      </SettingsForm>
    </SectionCard>
  )
}
