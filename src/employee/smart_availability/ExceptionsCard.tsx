/*
 * Takes a new availability exception for a single date and lists the stored ones below the form.
 * On saving, the form's blank strings are turned into what the request should carry. Success
 * invalidates the shared availability query, and the reloaded entries come back in as a prop. The
 * chosen type decides both whether the time fields are shown and whether their values are sent.
 */
import { formatDate } from '@/core/dates/formatDate'
import { humanizeCode } from '@/core/format'
import { FormDate } from '@/core/ui/form/FormDate'
import { FormSelect, FormText } from '@/core/ui/form/FormFields'
import { FormTime } from '@/core/ui/form/FormTime'
import { optionsOf } from '@/core/ui/form/SelectField'
import { SettingsForm } from '@/core/ui/form/SettingsCard'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import type { AvailabilityException } from '@/scheduling/shared/smartShiftRecords'
import { saySuccess } from '../frame/messages'
import { EntryList } from './EntryList'
import { ownApi, ownAvailabilityQuery } from './ownAvailability'

const TYPES = optionsOf({
  unavailable_all_day: 'Unavailable all day',
  unavailable_window: 'Unavailable window',
  available_window: 'Available window',
})

const availabilityExceptionDefaults = {
  date: '',
  start_time: '',
  end_time: '',
  exception_type: 'unavailable_all_day',
  timezone: '',
  note: '',
}

/**
 * Every type but the whole-day one counts as having times, so a further whole-day type in `TYPES`
 * would have to be excluded here too.
 */
const hasTimes = (type: string) => type !== 'unavailable_all_day'

function addAvailabilityException(form: typeof availabilityExceptionDefaults) {
  // Hiding the time fields is not relied on to clear them, so a whole-day exception takes its
  // times from the defaults. With 13:00 typed for a window and the type then changed to
  // "Unavailable all day", both times become '' here and `null` in the request.
  const { start_time, end_time } = hasTimes(form.exception_type) ? form : availabilityExceptionDefaults
  // A blank time is sent as an explicit `null`, while a blank timezone or note becomes
  // `undefined`, a key that JSON leaves out.
  return ownApi.createException({
    ...form,
    start_time: start_time || null,
    end_time: end_time || null,
    timezone: form.timezone || undefined,
    note: form.note || undefined,
  })
}

interface Props {
  exceptions: AvailabilityException[]
  zone: string
  isAdvanced: boolean
}

export function ExceptionsCard({ exceptions, zone, isAdvanced }: Props) {
  // The zone is part of the blank form, so a new exception carries it even while the timezone
  // field is hidden. It serves both as the initial values and as `storedValues`, since adding an
  // exception has no stored record to go back to.
  const blank = { ...availabilityExceptionDefaults, timezone: zone }
  return (
    <SectionCard title="Add exception">
      <SettingsForm
        initial={blank}
        save={{
          mutationFn: addAvailabilityException,
          invalidates: [ownAvailabilityQuery],
          onSuccess: () => saySuccess('Exception added.'),
        }}
        storedValues={() => blank}
        saveLabel="Add Exception"
        saveFailureText="Failed to add exception."
      >
        {({ control, watch }) => (
          <AutoGrid min={190}>
            <FormDate control={control} name="date" label="Date" />
            <FormSelect control={control} name="exception_type" label="Type" options={TYPES} />
            {hasTimes(watch('exception_type')) && (
              <>
                <FormTime control={control} name="start_time" label="Start" />
                <FormTime control={control} name="end_time" label="End" />
              </>
            )}
            {isAdvanced && <FormText data-wide control={control} name="timezone" label="Timezone" placeholder={zone} />}
            <FormText data-wide control={control} name="note" label="Note" />
          </AutoGrid>
        )}
      </SettingsForm>
      <EntryList
        title="Current exceptions"
        entries={exceptions.map(({ id, date, exception_type, start_time, end_time, timezone }) => ({
          id,
          line: `${formatDate(date)} • ${humanizeCode(exception_type)}`,
          details: [start_time && end_time ? `${start_time} - ${end_time}` : 'All day', timezone],
        }))}
        remove={ownApi.deleteException}
        texts={{ empty: 'No exceptions yet.', deleted: 'Exception deleted.', failed: 'Failed to delete exception.' }}
      />
    </SectionCard>
  )
}
