import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import type { UseFormReturn } from 'react-hook-form'
import { DateField } from '@/core/dates/DateField'
import { TimeField } from '@/core/dates/TimeField'
import { countOf } from '@/core/format'
import { useAction } from '@/core/http/useAction'
import { currencySign } from '@/core/money/formatMoney'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormNumber } from '@/core/ui/form/FormFields'
import { MultiSelect } from '@/core/ui/form/SearchSelect'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { EmployeeSelect } from '@/manager/shared/StaffFilter'
import { availabilityApi } from '../availability/availabilityApi'
import { loadServiceAssignments, type ServiceAssignment, type Terms, termsOf } from '../common/serviceAssignment'
import { type Service, serviceOption } from '../shared/catalog'
import { servicesQuery } from '../shared/catalogApi'
import { type AssignmentForm, assignmentFormOf, saveAssignment } from './assignmentForm'
import { Editor } from './parts'

interface Staff {
  departmentId: number | null
  includeArchived: boolean
}

interface Props {
  assignment: ServiceAssignment
  /** Chosen at first, for a new assignment. */
  serviceIds?: number[]
  staff: Staff
  onClose: () => void
}

export function AssignmentEditor({ assignment, serviceIds, staff, onClose }: Props) {
  const services = useQuery(servicesQuery)
  const isEditing = Boolean(assignment.id)
  /** The service of an assignment may have been removed since. */
  const existing = (ids: number[]) => ids.filter((id) => services.data?.some((one) => one.id === id) ?? true)
  return (
    <Editor
      title={isEditing ? 'Edit Assignment' : 'Add Assignment'}
      initial={{ ...assignmentFormOf(assignment), ...(serviceIds && { serviceIds }) }}
      readLatest={async () => (await loadServiceAssignments()).map(assignmentFormOf)}
      save={(form) => saveAssignment({ ...form, serviceIds: existing(form.serviceIds) })}
      failureText="Save failed."
      onClose={onClose}
    >
      {(form) => (
        <Fields
          form={form}
          // The list also holds the assignments of archived employees.
          staff={isEditing ? { departmentId: null, includeArchived: true } : staff}
          serviceIds={existing(form.watch('serviceIds'))}
          isEditing={isEditing}
        />
      )}
    </Editor>
  )
}

const optionOf = (service: Service) => ({
  ...serviceOption(service),
  label: `${service.name} • ${service.booking_mode === 'group' ? `Group • cap ${service.default_capacity || 1}` : '1:1'}`,
})

interface FieldsProps {
  form: UseFormReturn<AssignmentForm>
  staff: Staff
  serviceIds: number[]
  isEditing: boolean
}

function Fields({ form, staff, serviceIds, isEditing }: FieldsProps) {
  const services = useQuery(servicesQuery)
  const options = services.data?.filter(({ is_active }) => isEditing || is_active !== false).map(optionOf) ?? []
  const employeeId = form.watch('employeeId')
  const isBulk = serviceIds.length > 1
  const only = isBulk ? undefined : services.data?.find(({ id }) => id === serviceIds[0])
  function choose(ids: number[]) {
    form.setValue('serviceIds', ids)
    // What was typed for one service is not meant for the next.
    if (serviceIds.length) for (const term of ['price', 'duration', 'cooling'] as const) form.setValue(term, null)
  }
  /** Empty, it follows the service. */
  const override = (name: keyof Terms, what: string) => ({
    name,
    control: form.control,
    disabled: isBulk,
    placeholder: only && `Service: ${termsOf({ service: only })[name] ?? ''}`,
    slotProps: { inputLabel: { shrink: true } },
    helperText: isBulk ? `Bulk assign keeps each service's own ${what}.` : `Leave blank for the service's own ${what}.`,
  })

  return (
    <>
      <FailureAlert of={services} fallback="Error loading data." words="fixed" onRetry={services.refetch} />
      <EmployeeSelect
        {...staff}
        disabled={isEditing}
        helperText={isEditing && 'Employee cannot be changed while editing this assignment.'}
        value={employeeId}
        onChange={(id) => form.setValue('employeeId', id)}
      />
      <MultiSelect
        label="Service"
        options={options}
        loading={services.isLoading}
        disabled={isEditing}
        helperText={
          isEditing
            ? 'Edit mode keeps this assignment tied to one existing service.'
            : `${countOf(serviceIds.length, 'service')} selected`
        }
        value={serviceIds}
        onChange={choose}
      />
      {!isEditing && (
        <Row>
          <Button size="small" onClick={() => choose(options.map(({ value }) => value))}>
            Select all services
          </Button>
          <Button size="small" disabled={!serviceIds.length} onClick={() => choose([])}>
            Clear all
          </Button>
        </Row>
      )}
      {only && (
        <Muted>
          Booking type:{' '}
          {only.booking_mode === 'group' ? `Group / Class • Capacity ${only.default_capacity || 1}` : 'One-to-one'}
        </Muted>
      )}
      <FormNumber label={`Price Override (${currencySign()})`} min={0} {...override('price', 'base price')} />
      <FormNumber label="Duration Override (min)" min={1} {...override('duration', 'duration')} />
      <FormNumber label="Cooling Time Override (min)" min={0} {...override('cooling', 'cooling time')} />
      <ServiceSlot employeeId={employeeId} serviceId={only?.id} />
    </>
  )
}

const NO_SLOT = { date: '', start_time: '' }

function ServiceSlot({ employeeId, serviceId }: { employeeId: number | null; serviceId?: number }) {
  const [slot, setSlot] = useState(NO_SLOT)
  const adding = useAction({
    mutationFn: () => availabilityApi.addServiceSlot(Number(employeeId), { service_id: Number(serviceId), ...slot }),
    successText: 'Service slot added!',
    onSuccess: () => setSlot(NO_SLOT),
  })
  const isComplete = employeeId && serviceId && slot.date && slot.start_time
  return (
    <Section title={'Add Service Slot\u00a0(optional)'}>
      <FilterBar
        actions={
          <Button variant="outlined" disabled={!isComplete || adding.isPending} onClick={() => adding.run()}>
            Add Service Slot
          </Button>
        }
      >
        <DateField
          label="Slot Date"
          value={slot.date}
          onChange={({ target }) => setSlot({ ...slot, date: target.value })}
        />
        <TimeField
          label="Slot Start Time"
          value={slot.start_time}
          onChange={({ target }) => setSlot({ ...slot, start_time: target.value })}
        />
      </FilterBar>
      <FailureAlert of={adding} fallback="Failed to add service slot." words="fixed" />
    </Section>
  )
}
