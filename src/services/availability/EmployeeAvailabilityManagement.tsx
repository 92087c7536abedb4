/*
 * Lets a manager choose an employee and publish bookable hours through one of three forms.
 * `useAvailabilityEditor` holds the employee, the forms and the running save, while the page
 * itself keeps only the open tab and loads templates, services and rows. The tab key ties it
 * together: it selects the fields shown, the form they edit and what a submit saves. An employee
 * must be chosen before the save button works.
 */
import Button from '@mui/material/Button'
import Link from '@mui/material/Link'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { type FormEvent, useState } from 'react'
import { Link as RouterLink } from 'react-router'
import { focusHalfTyped } from '@/core/dates/focusHalfTyped'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { type TabEntry, TabStrip } from '@/core/ui/layout/TabStrip'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { Muted } from '@/core/ui/Muted'
import { DepartmentSelect, EmployeeSelect } from '@/manager/shared/StaffFilter'
import { useBusinessZone } from '@/scheduling/shared/businessClock'
import { SavedHours } from '@/scheduling/shared/SavedHours'
import { toTemplateListEntry } from '@/scheduling/shared/shiftTemplate'
import { shiftTemplatesQuery } from '@/scheduling/shared/shiftTemplatesApi'
import { servicesQuery } from '../shared/catalogApi'
import { AvailabilityRows } from './AvailabilityRows'
import { availabilityRowsQuery } from './availabilityApi'
import type { FormKey } from './availabilityForms'
import { DailyWindowFields } from './DailyWindowFields'
import { RecurringSlotFields } from './RecurringSlotFields'
import { SaveFailure } from './SaveFailure'
import { ServiceSlotFields } from './ServiceSlotFields'
import { ShiftHealthCard } from './ShiftHealthCard'
import { useAvailabilityEditor } from './useAvailabilityEditor'

/**
 * Each key is also the name of a form in the editor, used for `forms`, `change` and `save`.
 */
const TABS: TabEntry<FormKey>[] = [
  { key: 'daily', label: 'Daily Shift Window' },
  { key: 'recurring', label: 'Recurring Slots' },
  { key: 'slot', label: 'Service Slot Assignment' },
]

/**
 * Wraps the same content for use as a page of its own; the tests render the inner component
 * directly.
 */
export const EmployeeAvailabilityPage = () => (
  <StandalonePage>
    <EmployeeAvailabilityManagement />
  </StandalonePage>
)

/** Publishes the times at which one employee can be booked. */
export function EmployeeAvailabilityManagement() {
  const editor = useAvailabilityEditor()
  // `change` takes a form's key and returns the change handler for that form, hence calls such as
  // `change('daily')`.
  const { employee, forms, change, saving } = editor
  // Only the key of the open tab is kept here. The typed values belong to the editor, so they
  // outlive the fields that are unmounted on a switch.
  const [tab, setTab] = useState<FormKey>('daily')
  const templates = useQuery(shiftTemplatesQuery)
  const services = useQuery(servicesQuery)
  // Hooks cannot be called conditionally, so without an employee the query is built for id 0 and
  // `enabled` keeps it from being sent.
  const rows = useQuery({ ...availabilityRowsQuery(employee?.id ?? 0), enabled: Boolean(employee) })
  // Compared with the employee's zone for the notice above the fields. If the business is in
  // Toronto and the employee in Vancouver, the notice names both; an employee without a zone gets
  // none.
  const businessZone = useBusinessZone()
  // The recurring form's request names the employee's own zone.
  const isElsewhere = tab !== 'recurring' && employee?.timezone && employee.timezone !== businessZone

  // `preventDefault` stops the browser from submitting the form and loading a new page. When
  // `focusHalfTyped` reports a hit in this form, the save is skipped; otherwise the open tab's
  // form is saved.
  function submit(event: FormEvent<HTMLElement>) {
    event.preventDefault()
    if (!focusHalfTyped(event.currentTarget)) editor.save(tab)
  }

  // A failure is described by the tab its save was started from, `saving.variables.tab`, because
  // the user may have switched since. Until the templates load, the daily form gets an empty list
  // and times can still be typed by hand. The availability table appears only under the service
  // slot tab.
  return (
    <WorkspacePageHero
      title="Employee Availability Management"
      disableContentCard
      contentSx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 2 }}
    >
      <FailureAlert
        of={templates}
        fallback="Failed to load shift templates."
        words="fixed"
        onRetry={templates.refetch}
      />
      <FailureAlert of={services} fallback="Failed to load services." words="fixed" onRetry={services.refetch} />
      <EmployeeChoice editor={editor} />
      {employee && <ShiftHealthCard employee={employee} />}
      <SectionCard>
        <TabStrip label="Kinds of availability" tabs={TABS} value={tab} onChange={setTab}>
          <Stack component="form" noValidate useFlexGap spacing={2} onSubmit={submit}>
            <Muted>
              Clients can book these hours. To clock in, the employee also needs a shift:{' '}
              <Link component={RouterLink} to="/manager/team">
                Shift Management
              </Link>
              . Saving opens hours and closes none. To shorten or close a day:{' '}
              <Link component={RouterLink} to="/manager/available-slots">
                Available Slots
              </Link>
            </Muted>
            {isElsewhere && (
              <Muted>
                Times are in {businessZone}, the shifts of this employee in {employee.timezone}.
              </Muted>
            )}
            {tab === 'daily' && (
              <DailyWindowFields
                form={forms.daily}
                onChange={change('daily')}
                templates={templates.data?.map(toTemplateListEntry) ?? []}
                onTemplate={editor.chooseTemplate}
              />
            )}
            {tab === 'recurring' && <RecurringSlotFields form={forms.recurring} onChange={change('recurring')} />}
            {tab === 'slot' && (
              <ServiceSlotFields form={forms.slot} onChange={change('slot')} services={services.data} />
            )}
            {saving.isError && <SaveFailure error={saving.error} form={saving.variables.tab} />}
            <SavedHours of={saving} form={forms[tab]} />
            {!employee && <Muted>Choose an employee above: these hours need somebody whom clients can book.</Muted>}
            <Button
              type="submit"
              variant="contained"
              disabled={!employee}
              loading={saving.isPending}
              loadingPosition="start"
              sx={{ alignSelf: 'start' }}
            >
              {saving.isPending ? 'Saving...' : 'Save Availability'}
            </Button>
          </Stack>
        </TabStrip>
      </SectionCard>
      {tab === 'slot' && <AvailabilityRows query={rows} services={services.data} />}
    </WorkspacePageHero>
  )
}

/** Fixed while a save runs, so that its outcome never stands under another name. */
function EmployeeChoice({ editor }: { editor: ReturnType<typeof useAvailabilityEditor> }) {
  // Reads everything from the editor, so a change made here reaches the forms and queries of the
  // page at once.
  const { departmentId, employeeFilter, employee, saving } = editor
  // `employeeFilter` is spread first, so the explicit props after it win if names collide. The
  // employee value falls back to null, which keeps the select controlled while nobody is chosen.
  // All three inputs are disabled by the same `isPending`; leaving one open would let the employee
  // change during a save.
  return (
    <SectionCard>
      <FilterBar>
        <DepartmentSelect
          emptyLabel="All Departments"
          disabled={saving.isPending}
          value={departmentId}
          onChange={editor.chooseDepartment}
        />
        <EmployeeSelect
          {...employeeFilter}
          departmentId={departmentId}
          noOptionsText={departmentId ? 'No employees in department' : 'No employees'}
          disabled={saving.isPending}
          value={employee?.id ?? null}
          onChange={editor.chooseEmployee}
        />
        <SwitchField
          checkbox
          label="Show archived employees"
          disabled={saving.isPending}
          value={employeeFilter.includeArchived}
          onChange={editor.showArchived}
        />
      </FilterBar>
    </SectionCard>
  )
}
