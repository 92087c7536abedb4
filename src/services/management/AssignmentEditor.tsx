/*
 * Edits the assignment of an employee to a service, or creates assignments for several services at
 * once. The outer component sets up the shared editor with its initial values, the latest stored
 * ones and the save, while the inner one renders the fields from the same form object. The terms
 * of an assignment, price, duration and cooling, are optional overrides of the service's own. An
 * extra section adds a single time slot through its own request, independent of the editor's save.
 */
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import type { UseFormReturn } from 'react-hook-form'
import { DateField } from '@/core/dates/DateField'
import { TimeField } from '@/core/dates/TimeField'
import { useAction } from '@/core/http/useAction'
import { assignmentTexts } from '@/core/i18n/resources/en/manager.assignments'
import { fill, useTexts } from '@/core/i18n/useTexts'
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

/**
 * Narrows the employees on offer. It is spread into the employee select as it is, so the names
 * must match that component's props.
 */
interface Staff {
  departmentId: number | null
  includeArchived: boolean
}

/**
 * An assignment without an id asks for a new one. The service ids, if given, replace those derived
 * from the assignment.
 */
interface Props {
  assignment: ServiceAssignment
  /** Chosen at first, for a new assignment. */
  serviceIds?: number[]
  staff: Staff
  onClose: () => void
}

/**
 * Ids of services that no longer exist are dropped both from the display and from the save. While
 * the service list is not loaded, every id is kept: [3, 9] stays as it is, and becomes [3] once a
 * list without 9 arrives. Without that fallback, a slow or failed load would look like an empty
 * selection.
 */
export function AssignmentEditor({ assignment, serviceIds, staff, onClose }: Props) {
  const texts = useTexts(assignmentTexts)
  const services = useQuery(servicesQuery)
  // Besides the title, this locks the employee and the services, widens the staff filter to
  // archived employees and lets inactive services appear among the options.
  const isEditing = Boolean(assignment.id)
  /** The service of an assignment may have been removed since. */
  const existing = (ids: number[]) => ids.filter((id) => services.data?.some((one) => one.id === id) ?? true)
  return (
    <Editor
      title={isEditing ? texts.edit : texts.add}
      initial={{ ...assignmentFormOf(assignment), ...(serviceIds && { serviceIds }) }}
      readLatest={async () => (await loadServiceAssignments()).map(assignmentFormOf)}
      save={(form) => saveAssignment({ ...form, serviceIds: existing(form.serviceIds) }, texts)}
      failureText={texts.saveFailed}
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

/**
 * The label comes after the spread because it has to replace the one from serviceOption. A group
 * service with no default capacity, or 0, is counted as 1.
 */
const optionOf = (service: Service, { group, single }: typeof assignmentTexts.english) => ({
  ...serviceOption(service),
  label: `${service.name} • ${service.booking_mode === 'group' ? fill(group, { count: service.default_capacity || 1 }) : single}`,
})

interface FieldsProps {
  form: UseFormReturn<AssignmentForm>
  staff: Staff
  /**
   * The selection without removed services. Use this and not the form's raw value, which may still
   * hold their ids.
   */
  serviceIds: number[]
  isEditing: boolean
}

/**
 * The employee and service selects are not registered with the form, so they read watched values
 * and write through setValue. The three terms are regular form fields that share one set of props,
 * built by override.
 */
function Fields({ form, staff, serviceIds, isEditing }: FieldsProps) {
  const texts = useTexts(assignmentTexts)
  const services = useQuery(servicesQuery)
  // A new assignment leaves out services marked inactive, and a service without the mark counts as
  // active. When editing, all are kept, since the select could not name an inactive service
  // otherwise.
  const offered = services.data?.filter(({ is_active }) => isEditing || is_active !== false) ?? []
  const options = offered.map((service) => optionOf(service, texts))
  const employeeId = form.watch('employeeId')
  // With several services the terms are disabled, because one price or duration typed here would
  // apply to all of them.
  const isBulk = serviceIds.length > 1
  // Undefined for no service as well as for several. With exactly one, its own terms appear as
  // placeholders, so the manager sees what an empty field falls back to. The labels are kept
  // shrunk because they would otherwise cover those placeholders.
  const only = isBulk ? undefined : services.data?.find(({ id }) => id === serviceIds[0])
  // Looks at the selection from before the change. Going from none to [4] keeps a price typed
  // beforehand, while going from [4] to [4, 7] or clearing the selection empties all three terms.
  function choose(ids: number[]) {
    form.setValue('serviceIds', ids)
    // What was typed for one service is not meant for the next.
    if (serviceIds.length) for (const term of ['price', 'duration', 'cooling'] as const) form.setValue(term, null)
  }
  /** Empty, it follows the service. */
  const override = (name: keyof Terms) => ({
    name,
    label: fill(texts.terms[name].label, { sign: currencySign() }),
    control: form.control,
    disabled: isBulk,
    placeholder: only && fill(texts.ofService, { value: termsOf({ service: only })[name] ?? '' }),
    slotProps: { inputLabel: { shrink: true } },
    helperText: isBulk ? texts.terms[name].bulk : texts.terms[name].blank,
  })

  return (
    <>
      <FailureAlert of={services} fallback={texts.loadFailed} words="fixed" onRetry={services.refetch} />
      <EmployeeSelect
        {...staff}
        label={texts.columns.employee}
        disabled={isEditing}
        helperText={isEditing && texts.employeeStays}
        value={employeeId}
        onChange={(id) => form.setValue('employeeId', id)}
      />
      <MultiSelect
        label={texts.columns.service}
        options={options}
        loading={services.isLoading}
        disabled={isEditing}
        helperText={
          isEditing
            ? texts.serviceStays
            : fill(texts.selected[serviceIds.length === 1 ? 'one' : 'many'], { count: serviceIds.length })
        }
        value={serviceIds}
        onChange={choose}
      />
      {!isEditing && (
        <Row>
          <Button size="small" onClick={() => choose(options.map(({ value }) => value))}>
            {texts.selectAll}
          </Button>
          <Button size="small" disabled={!serviceIds.length} onClick={() => choose([])}>
            {texts.clearAll}
          </Button>
        </Row>
      )}
      {only && (
        <Muted>
          {texts.bookingType}{' '}
          {only.booking_mode === 'group'
            ? fill(texts.groupType, { count: only.default_capacity || 1 })
            : texts.singleType}
        </Muted>
      )}
      <FormNumber min={0} {...override('price')} />
      <FormNumber min={1} {...override('duration')} />
      <FormNumber min={0} {...override('cooling')} />
      <ServiceSlot employeeId={employeeId} serviceId={only?.id} />
    </>
  )
}

/**
 * Both the starting value and the one to return to. Changes are made on copies, so this object
 * stays empty.
 */
const NO_SLOT = { date: '', start_time: '' }

/**
 * Takes the employee and service currently chosen in the form, whether or not the assignment has
 * been saved.
 */
function ServiceSlot({ employeeId, serviceId }: { employeeId: number | null; serviceId?: number }) {
  const { slot: texts } = useTexts(assignmentTexts)
  const [slot, setSlot] = useState(NO_SLOT)
  const adding = useAction({
    // The conversions satisfy the types; a null employee would become 0. The disabled button is
    // what keeps this from running with incomplete values.
    mutationFn: () => availabilityApi.addServiceSlot(Number(employeeId), { service_id: Number(serviceId), ...slot }),
    successText: texts.added,
    // Happens after a success only, so a refused slot stays in the fields and can be corrected.
    onSuccess: () => setSlot(NO_SLOT),
  })
  // Holds the last value tested and not a boolean, so use it for its truth alone. With several
  // services chosen there is no service id, and the button stays disabled.
  const isComplete = employeeId && serviceId && slot.date && slot.start_time
  return (
    <Section title={texts.title}>
      <FilterBar
        actions={
          <Button variant="outlined" disabled={!isComplete || adding.isPending} onClick={() => adding.run()}>
            {texts.add}
          </Button>
        }
      >
        <DateField
          label={texts.date}
          value={slot.date}
          onChange={({ target }) => setSlot({ ...slot, date: target.value })}
        />
        <TimeField
          label={texts.start}
          value={slot.start_time}
          onChange={({ target }) => setSlot({ ...slot, start_time: target.value })}
        />
      </FilterBar>
      <FailureAlert of={adding} fallback={texts.failed} words="fixed" />
    </Section>
  )
}
