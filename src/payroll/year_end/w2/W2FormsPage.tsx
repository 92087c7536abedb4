/*
 * Puts together the page of W-2 forms for one tax year: filters, the chosen employee's figures,
 * the table and the dialogs. The choice of year and employee feeds two separate queries, one for
 * the forms and one for the summary. Exports run through the shared desk, which disables their
 * buttons while busy and passes the fetched file to the viewer. The columns set the form to edit
 * or the id to delete, and the page shows the matching dialog until that state is null again.
 */
import Refresh from '@mui/icons-material/RefreshOutlined'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { Loaded } from '@/core/ui/Loaded'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { DataTable } from '@/core/ui/table/DataTable'
import { BusyBar } from '../../common/BusyBar'
import { useEmployeeDirectory } from '../../common/StaffFields'
import { say } from '../../common/say'
import { FormViewer } from '../FormViewer'
import { outdatedInYear } from '../payrollBoxes'
import { DUE_FORMS, PdfZipButton, TaxYearFilters } from '../TaxYearFilters'
import { useFormDesk } from '../useFormDesk'
import { formLists } from '../yearEndForms'
import { EditW2Dialog } from './W2FormDialog'
import { W2SummaryCard } from './W2SummaryCard'
import { w2Api, w2FormsQuery, w2SummaryQuery } from './w2Api'
import { w2Columns } from './w2Columns'
import type { W2Form } from './w2Form'

export function W2FormsPage() {
  const [choice, setChoice] = useState(DUE_FORMS)
  const { year, employeeId } = choice
  const { directory } = useEmployeeDirectory(choice)
  // The Refresh button refetches this query alone and leaves the summary as it is. The busy bar
  // also follows its refetching, since the desk knows nothing of it.
  const forms = useQuery(w2FormsQuery(choice))
  // Kept apart from the forms, so a summary that fails does not take the table with it. The card
  // appears only if the summary names an employee, and its key of employee and year remounts it on
  // a new choice, so no state is carried over.
  const summary = useQuery(w2SummaryQuery(choice))
  const { desk, viewed } = useFormDesk()
  // Holds the form itself, not just its id. The dialog fills its fields from it and reads the
  // stored form again on saving.
  const [edited, onEdit] = useState<W2Form | null>(null)
  // Null means that no deletion is being asked about; the check below is against null, so an id of
  // 0 would count as one.
  const [doomedId, onDelete] = useState<number | null>(null)
  // Both setters stay the same between renders and need no place in the dependencies. The desk
  // does, because it changes with its busy state.
  const columns = useMemo(() => w2Columns({ desk, directory, onEdit, onDelete }), [desk, directory])

  // Covers the chosen year and pays no heed to the employee filter. For 2024 the file is offered
  // as w2_2024.txt.
  const exportEfw2 = () =>
    desk.fetchAndView(
      async () => ({
        kind: 'download',
        title: 'Download EFW2 Text',
        file: await w2Api.efw2(year),
        fileName: `w2_${year}.txt`,
      }),
      {
        successText: 'EFW2 file generated successfully.',
        failureText: 'EFW2 export failed.',
        // Takes the same year as the export, so the question is about the forms that go into the
        // file.
        questionBefore: () => outdatedInYear('w2', year),
      },
    )

  return (
    <WorkspacePageHero
      title="W-2 Forms"
      subtitle="Prepare and preview U.S. W‑2 forms for the selected tax year."
      disableContentCard
    >
      <Stack useFlexGap spacing={2}>
        <TaxYearFilters
          title="W-2 Forms (USA)"
          description="A payroll belongs to the tax year in which it is paid."
          value={choice}
          onChange={setChoice}
        >
          <Button size="small" startIcon={<Refresh />} onClick={() => forms.refetch()}>
            Refresh
          </Button>
          <Button variant="outlined" size="small" disabled={desk.isBusy} onClick={exportEfw2}>
            Export EFW2 Batch
          </Button>
          <PdfZipButton type="w2" year={year} desk={desk} />
        </TaxYearFilters>
        <Loaded query={summary} what="the employee’s figures" rows={2}>
          {(loaded) => loaded?.employee && <W2SummaryCard key={`${employeeId} ${year}`} summary={loaded} year={year} />}
        </Loaded>
        <SectionCard>
          <BusyBar isBusy={desk.isBusy || forms.isRefetching} />
          <DataTable
            label="W-2 forms"
            columns={columns}
            rows={forms.data}
            query={forms}
            failureText="Failed to fetch W-2 forms."
            emptyText="No W-2 forms found."
            pageSize={25}
            filters={choice}
          />
        </SectionCard>
      </Stack>
      {viewed && <FormViewer viewed={viewed} onClose={() => desk.view(null)} />}
      {edited && <EditW2Dialog listed={edited} onClose={() => onEdit(null)} />}
      {doomedId !== null && (
        <ConfirmAction
          title={`Delete W-2 Form ID ${doomedId}?`}
          isDangerous
          action={{
            // The id is that of the render which showed the question, so the request and the
            // message below speak of the same form.
            mutationFn: () => w2Api.remove(doomedId),
            invalidates: [formLists('w2')],
            onSuccess: () => say(`Form ${doomedId} deleted.`, 'success'),
          }}
          failureText="Delete failed."
          onClose={() => onDelete(null)}
        />
      )}
    </WorkspacePageHero>
  )
}
