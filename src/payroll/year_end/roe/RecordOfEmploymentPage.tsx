/*
 * Ties the ROE page together: one choice of staff drives the employee's summary, the card for a
 * new ROE and the table of existing ones. The requests form a chain: the choice leads to the
 * summary, and the summary's hire date to the payslips. These and the company profile feed the
 * card. Card and table pass nothing to each other but read the same cached ROE list, so what is
 * created or deleted in one shows in the other once that list is reloaded.
 */
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { formatDate } from '@/core/dates/formatDate'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Loaded } from '@/core/ui/Loaded'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Section, SectionCard } from '@/core/ui/layout/SectionCard'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { DataTable } from '@/core/ui/table/DataTable'
import { companyProfileQuery } from '@/settings/shared/companyProfile'
import { BusyBar } from '../../common/BusyBar'
import { ALL_STAFF, type PayrollStaffChoice, StaffFields, useEmployeeDirectory } from '../../common/StaffFields'
import { say } from '../../common/say'
import { FormViewer } from '../FormViewer'
import { useFormDesk } from '../useFormDesk'
import { NewRoeCard } from './NewRoeCard'
import { RoeEmployeeInfo } from './RoeEmployeeInfo'
import { prefilledRoe, type RecordOfEmployment, roeEmployeeId, roeOwner } from './recordOfEmployment'
import { roeApi, roeListQuery, roePayslipsQuery, roeSummaryQuery } from './roeApi'
import { roeColumns } from './roeColumns'

export function RecordOfEmploymentPage() {
  // Archived employees are included from the start, so that somebody who has already left can be
  // chosen.
  const [staff, setStaff] = useState({ ...ALL_STAFF, includeArchived: true })
  const { directory } = useEmployeeDirectory(staff)
  // Switched off while nobody is chosen, so there is no summary then.
  const summary = useQuery(roeSummaryQuery(staff.employeeId))
  const company = useQuery(companyProfileQuery)
  // Waits for the summary by passing null until it is there. Otherwise the payslips would first be
  // fetched without a hire date, under another key, and then once more. If the summary fails or is
  // null, they are not fetched and hours and pay are left to the user.
  const payslips = useQuery(roePayslipsQuery(summary.data ? staff.employeeId : null, summary.data?.employee?.hire_date))
  // The id is the choice's own: the directory is empty for a moment when the archive is switched.
  const employee = staff.employeeId === null ? undefined : { ...directory.get(staff.employeeId), id: staff.employeeId }

  // The card is usable before everything has arrived, since prefilledRoe copes with a missing
  // employee, summary or company. A query that is switched off does not count as loading, so
  // isPrefilling does not hang while nobody is chosen. The failures of payslips and company are
  // shown above the card because each leaves a field there to be filled or checked by hand.
  return (
    <WorkspacePageHero
      title="Record of Employment"
      subtitle="Generate and manage Records of Employment for departing employees."
      disableContentCard
    >
      <Section title="Record of Employment (ROE)">
        <Stack useFlexGap spacing={2}>
          <SectionCard title="Select Employee">
            <FilterBar>
              <StaffFields value={staff} onChange={setStaff} allEmployees="None" required />
            </FilterBar>
            <Loaded
              query={summary}
              what="employee summary"
              failureText="Could not load employee summary/info."
              words="fixed"
            >
              {(loaded) => loaded && <RoeEmployeeInfo summary={loaded} />}
            </Loaded>
          </SectionCard>
          <FailureAlert
            of={payslips}
            fallback="Could not load the employee’s payslips. Fill in the total hours and pay yourself."
            onRetry={payslips.refetch}
          />
          <FailureAlert
            of={company}
            fallback="Could not load the company’s province. Check the one below."
            words="fixed"
            onRetry={company.refetch}
          />
          <NewRoeCard
            key={staff.employeeId}
            prefilled={prefilledRoe(employee, summary.data, company.data)}
            hireDate={summary.data?.employee?.hire_date}
            payslips={payslips.data}
            isPrefilling={summary.isLoading || payslips.isLoading || company.isLoading}
          />
          <ExistingRoes staff={staff} />
        </Stack>
      </Section>
    </WorkspacePageHero>
  )
}

/**
 * Lists the ROEs of the employees that the current choice yields, and owns the dialogs that its
 * rows open.
 */
function ExistingRoes({ staff }: { staff: PayrollStaffChoice }) {
  const roes = useQuery(roeListQuery)
  const { directory, query: employees } = useEmployeeDirectory(staff)
  const { desk, viewed } = useFormDesk()
  // The record waiting for a confirmed deletion; null keeps the dialog closed. A row's Delete
  // button merely sets it.
  const [doomed, onDelete] = useState<RecordOfEmployment | null>(null)
  // The state setter is missing from the dependencies because React keeps it the same for the
  // component's life.
  const columns = useMemo(() => roeColumns({ desk, directory, onDelete }), [desk, directory])
  // Ids are turned into numbers on both sides, as a Set does not find 7 when it holds '7'. A
  // record that names no employee gives NaN and so matches no numbered employee. Without a
  // department everybody stays in; before the employees are loaded the set is empty.
  const offered = new Set(
    employees.data
      ?.filter(({ department_id }) => !staff.departmentId || Number(department_id) === staff.departmentId)
      .map(({ id }) => Number(id)),
  )

  // Rows are held back until the employees are there; filtered by the empty set, they would look
  // like no ROEs at all. The query passed on is the one being waited for, so the table shows the
  // loading or failure of the employees first and of the ROEs after that.
  return (
    <SectionCard title="Existing ROEs">
      <BusyBar isBusy={desk.isBusy} />
      <DataTable
        label="Records of Employment"
        columns={columns}
        rows={employees.data && roes.data?.filter((roe) => offered.has(roeEmployeeId(roe)))}
        query={employees.data ? roes : employees}
        failureText="Failed to fetch ROEs."
        emptyText={offered.size ? 'No ROE found for this employee.' : 'Select an employee to view their ROEs.'}
        maxHeight="70vh"
      />
      {viewed && <FormViewer viewed={viewed} onClose={() => desk.view(null)} />}
      {doomed && (
        <ConfirmAction
          title="Delete ROE"
          isDangerous
          action={{
            // Reloading the list also reaches the card above: a deleted ROE no longer counts as an
            // earlier one, so its payslips are summed there again.
            mutationFn: () => roeApi.remove(doomed.id),
            invalidates: [roeListQuery],
            onSuccess: () => say(`ROE ${doomed.id} deleted.`, 'success'),
          }}
          failureText="Failed to delete ROE."
          onClose={() => onDelete(null)}
        >
          {`Delete the Record of Employment of ${roeOwner(doomed, directory)}, last day ${formatDate(doomed.last_day)}?`}
        </ConfirmAction>
      )}
    </SectionCard>
  )
}
