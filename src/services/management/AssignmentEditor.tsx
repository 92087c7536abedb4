import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import type { UseFormReturn } from 'react-hook-form'
import { DateField } from '@/core/dates/DateField'
import { TimeField } from '@/core/dates/TimeField'
import { countOf } from '@/core/format'
import { apiClient } from '@/core/http/apiClient'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { currencySign } from '@/core/money/formatMoney'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormNumber } from '@/core/ui/form/FormFields'
import { MultiSelect } from '@/core/ui/form/SearchSelect'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { notify } from '@/core/ui/notify'
import { EmployeeSelect } from '@/manager/shared/StaffFilter'
import type { Service } from '../shared/catalog'
import { servicesQuery } from '../shared/catalogApi'
import type { ServiceAssignment } from '../shared/serviceAssignment'
import { assignmentWrites } from './catalogWrites'
import { Editor } from './parts'

/** The terms in force: the employee's own, else the service's. */
export const termsOf = ({
  service,
  price_override,
  duration_override,
  cooling_override,
}: Partial<ServiceAssignment>) => ({
  price: price_override ?? service?.base_price ?? null,
  duration: duration_override ?? service?.duration ?? null,
  cooling: cooling_override ?? service?.cooling_time ?? null,
})

const formOf = (stored: ServiceAssignment) => ({
  id: stored.id,
  employeeId: stored.recruiter?.id ?? null,
  serviceIds: stored.service?.id ? [stored.service.id] : [],
  ...termsOf(stored),
})

type Form = ReturnType<typeof formOf>

async function save({ id, employeeId, serviceIds, ...typed }: Form) {
  if (!employeeId) throw new UserError('Employee is required.')
  if (!serviceIds.length) throw new UserError(id ? 'Service is required.' : 'Select at least one service.')
  const { price, duration, cooling } = serviceIds.length === 1 ? typed : termsOf({})
  const send = (service_id?: number) =>
    assignmentWrites.save(id, {
      recruiter_id: employeeId,
      service_id,
      price_override: price,
      duration_override: duration,
      cooling_time_override: cooling,
    })
  if (id) return send(serviceIds[0]).then(() => 'Updated!')

  const outcomes = await Promise.allSettled(serviceIds.map(send))
  const failed = outcomes.filter(({ status }) => status === 'rejected').length
  if (!failed) return `${countOf(outcomes.length, 'service')} assigned successfully.`
  notify(`${outcomes.length - failed} succeeded, ${failed} failed.`, { variant: 'warning' })
  return ''
}

interface Staff {
  departmentId: number | null
  includeArchived: boolean
}

export const AssignmentEditor = ({
  assignment,
  staff,
  onClose,
}: {
  assignment: ServiceAssignment
  staff: Staff
  onClose: () => void
}) => (
  <Editor
    title={assignment.id ? 'Edit Assignment' : 'Add Assignment'}
    initial={formOf(assignment)}
    save={save}
    failureText="Save failed."
    onClose={onClose}
  >
    {(form) => <Fields form={form} staff={staff} isEditing={Boolean(assignment.id)} />}
  </Editor>
)

const optionOf = ({ id = 0, name, booking_mode, default_capacity }: Service) => ({
  value: id,
  label: `${name} • ${booking_mode === 'group' ? `Group • cap ${default_capacity || 1}` : '1:1'}`,
})

function Fields({ form, staff, isEditing }: { form: UseFormReturn<Form>; staff: Staff; isEditing: boolean }) {
  const services = useQuery(servicesQuery)
  const options = services.data?.map(optionOf) ?? []
  const [employeeId, serviceIds] = form.watch(['employeeId', 'serviceIds'])
  const onlyOf = (ids: number[]) => (ids.length === 1 ? services.data?.find(({ id }) => id === ids[0]) : undefined)
  const only = onlyOf(serviceIds)
  const isBulk = serviceIds.length > 1
  const override = (what: string) => ({
    control: form.control,
    disabled: isBulk,
    helperText: isBulk && `Bulk assign keeps each service's own ${what}.`,
  })

  function choose(ids: number[]) {
    const service = onlyOf(ids)
    form.reset({ ...form.getValues(), serviceIds: ids, ...(service && termsOf({ service })) })
  }

  return (
    <>
      <FailureAlert error={services.error} fallback="Error loading data." onRetry={services.refetch} />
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
      <FormNumber name="price" label={`Price Override (${currencySign()})`} {...override('base price')} />
      <FormNumber name="duration" label="Duration Override (min)" {...override('duration')} />
      <FormNumber name="cooling" label="Cooling Time Override (min)" {...override('cooling time')} />
      <ServiceSlot employeeId={employeeId} serviceId={only?.id} />
    </>
  )
}

const NO_SLOT = { date: '', start_time: '' }

function ServiceSlot({ employeeId, serviceId }: { employeeId: number | null; serviceId?: number }) {
  const [slot, setSlot] = useState(NO_SLOT)
  const adding = useAction({
    mutationFn: () =>
      apiClient.post(`/api/manager/employees/${employeeId}/add-service-slot`, { service_id: serviceId, ...slot }),
    successText: 'Service slot added!',
    onSuccess: () => setSlot(NO_SLOT),
  })
  const isComplete = employeeId && serviceId && slot.date && slot.start_time
  return (
    <Section title="Add Service Slot (optional)">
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
      <FailureAlert error={adding.error} fallback="Failed to add service slot." />
    </Section>
  )
}
