/*
 * Renders the controlled inputs for one service slot and reports each edit as a partial form.
 */
import { DateField } from '@/core/dates/DateField'
import { SelectField } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import type { Service } from '../shared/catalog'
import type { ServiceSlotForm } from './availabilityForms'
import { ClockField, type FieldsProps } from './WindowFields'

export function ServiceSlotFields({
  form,
  onChange,
  services = [],
}: FieldsProps<ServiceSlotForm> & { services?: Service[] }) {
  // Only an explicit false hides a service; one without the flag stays on offer.
  const offered = services.filter(({ is_active }) => is_active !== false)
  // A service without an id gets the value 0, which serviceSlotRequest refuses just as it refuses
  // the empty choice.
  const options = offered.map(({ id = 0, name }) => ({ value: id, label: name }))
  return (
    <AutoGrid>
      <SelectField<number | ''>
        label="Service"
        options={[{ value: '', label: 'Select service' }, ...options]}
        value={form.serviceId}
        onChange={(serviceId) => onChange({ serviceId })}
      />
      <DateField label="Date" value={form.date} onChange={({ target }) => onChange({ date: target.value })} />
      <ClockField label="Start Time" value={form.startTime} onChange={(startTime) => onChange({ startTime })} />
    </AutoGrid>
  )
}
