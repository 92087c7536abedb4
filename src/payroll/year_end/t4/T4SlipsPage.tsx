/*
 * Puts together the page of T4 slips for one tax year: filters, totals, table and dialogs. The
 * chosen year and employee drive the query, whose slips become table rows once the results of
 * earlier checks are joined to them. Buttons in the header and in the rows run steps through one
 * shared desk, whose busy state disables them and whose fetched files or texts open in the viewer.
 * Editing and deleting each hang on a piece of state here that opens a dialog when set and closes
 * it when null.
 */
import Refresh from '@mui/icons-material/RefreshOutlined'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useCallback, useMemo, useState } from 'react'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { DataTable } from '@/core/ui/table/DataTable'
import { BusyBar } from '../../common/BusyBar'
import { useEmployeeDirectory } from '../../common/StaffFields'
import { say } from '../../common/say'
import { FormViewer } from '../FormViewer'
import { DUE_FORMS, PdfZipButton, TaxYearFilters } from '../TaxYearFilters'
import { useFormDesk } from '../useFormDesk'
import { formLists } from '../yearEndForms'
import { T4BoxesDialog } from './T4BoxesDialog'
import { T4YearTotals } from './T4YearTotals'
import { t4Api, t4YearQuery } from './t4Api'
import { t4Columns } from './t4Columns'
import { checkOf, type SlipCheck, type T4Slip } from './t4Slip'
import { t4Steps } from './t4Steps'

/** Thirteen columns fit the workspace only when they stand close. */
const denseSx = { '&& th, && td': { px: { sm: 0.75 } } }

export function T4SlipsPage() {
  const { isManager } = useCurrentUser()
  const [choice, setChoice] = useState(DUE_FORMS)
  const { year } = choice
  const { directory } = useEmployeeDirectory(choice)
  // The choice and the role are part of the query key, so a change of year, employee or role loads
  // its own slips and totals.
  const query = useQuery(t4YearQuery(choice, isManager))
  const { desk, viewed } = useFormDesk()
  // The slip as steps.edit fetched it. The dialog takes its status from the current list where the
  // slip is listed, so a reload that finds it issued turns the open dialog read-only.
  const [edited, onEdit] = useState<T4Slip | null>(null)
  // Tested against null and not for truth, so that an id of 0 would open the question too.
  const [doomedId, onDelete] = useState<number | null>(null)
  // Results by slip id, held only while the page is mounted. A second check of the same slip
  // replaces the first.
  const [checks, setChecks] = useState<Record<number, SlipCheck>>({})
  // Updating from the known checks needs no dependency, so the callback stays the same and a new
  // result does not rebuild the steps and columns.
  const onChecked = useCallback((id: number, check: SlipCheck) => setChecks((known) => ({ ...known, [id]: check })), [])

  // onEdit is a state setter, which React keeps the same between renders, so it is left out of the
  // dependencies; so is onDelete below.
  const steps = useMemo(() => t4Steps({ desk, year, onChecked, onEdit }), [desk, year, onChecked])
  // The desk is a new object whenever its busy state changes, and that rebuilds the columns, so
  // the buttons in the cells see the current state.
  const columns = useMemo(
    () => t4Columns({ desk, steps, year, isManager, directory, onDelete }),
    [desk, steps, year, isManager, directory],
  )
  // A result is joined only while the slip's boxes equal those it was made on: checked with box14
  // at 100 and now listed with 200, the slip gets no check. Before the data arrives the rows are
  // undefined, not an empty list.
  const slips = useMemo(
    () => query.data?.slips.map((slip) => ({ ...slip, check: checkOf(slip, checks[slip.id]) })),
    [query.data, checks],
  )
  // Generating covers the whole year, so the employee filter is cleared afterwards to show what
  // was made; the year stays.
  const generate = () => steps.generate(() => setChoice((current) => ({ ...current, employeeId: null })))

  return (
    <WorkspacePageHero
      title="T4 Slips"
      subtitle="Prepare and preview Canadian T4 slips for the selected tax year."
      disableContentCard
    >
      <Stack useFlexGap spacing={2}>
        <TaxYearFilters
          title="T4 Slips (Canada)"
          description="A payroll belongs to the tax year in which it is paid."
          value={choice}
          onChange={setChoice}
        >
          <Button variant="contained" size="small" startIcon={<Refresh />} disabled={desk.isBusy} onClick={generate}>
            Generate All
          </Button>
          {isManager && (
            <>
              <Button variant="outlined" size="small" disabled={desk.isBusy} onClick={steps.offerYearXml}>
                Export CRA XML
              </Button>
              <PdfZipButton type="t4" year={year} desk={desk} />
            </>
          )}
        </TaxYearFilters>
        {query.data?.summary && <T4YearTotals summary={query.data.summary} />}
        <SectionCard sx={denseSx}>
          <BusyBar isBusy={desk.isBusy} />
          <DataTable
            label="T4 slips"
            columns={columns}
            rows={slips}
            query={query}
            failureText="Failed loading T4 data."
            emptyText="No T4 slips for this year yet. “Generate All” makes them from finalized payroll."
            pageSize={25}
            filters={choice}
          />
        </SectionCard>
      </Stack>
      {viewed && <FormViewer viewed={viewed} onClose={() => desk.view(null)} />}
      {edited && (
        <T4BoxesDialog
          slip={{ ...edited, status: slips?.find(({ id }) => id === edited.id)?.status ?? edited.status }}
          isManager={isManager}
          onClose={() => onEdit(null)}
        />
      )}
      {doomedId !== null && (
        <ConfirmAction
          title="Delete T4"
          isDangerous
          action={{
            mutationFn: () => t4Api.remove(doomedId),
            invalidates: [formLists('t4')],
            onSuccess: () => say(`Slip ${doomedId} deleted.`, 'success'),
          }}
          failureText="Delete failed."
          onClose={() => onDelete(null)}
        >
          Are you sure you want to delete this T4?
        </ConfirmAction>
      )}
    </WorkspacePageHero>
  )
}
