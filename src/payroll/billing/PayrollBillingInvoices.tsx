/*
 * Shows the billing page: one list of invoices split over two tabs, with an editor and a delete
 * question that open on top. The rows' buttons reach the page through the column definitions,
 * which set the state that decides what is open. A single query feeds both tabs, so switching
 * between them filters rows already loaded. Deleting names that same query for invalidation, which
 * brings the list up to date.
 */
import Add from '@mui/icons-material/Add'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { Loaded } from '@/core/ui/Loaded'
import { TabStrip } from '@/core/ui/layout/TabStrip'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { Muted } from '@/core/ui/Muted'
import { DataTable } from '@/core/ui/table/DataTable'
import { companyProfileQuery } from '@/settings/shared/companyProfile'
import { useSteps } from '../common/useSteps'
import { deletePayrollBillingInvoice, invoicesQuery, recipientsQuery } from './billingApi'
import { type InvoiceKind, KIND_NAMES, kindOf, type PayrollBillingInvoice } from './billingRecords'
import { InvoiceEditor } from './InvoiceEditor'
import { invoiceColumns } from './invoiceColumns'

/**
 * The keys are the `InvoiceKind` values, and `as const` keeps them as literals so that the chosen
 * tab can be passed to `setKind`.
 */
const TABS = [
  { key: 'payroll', label: 'Payroll billing (auto from payroll)' },
  { key: 'simple', label: 'Simple / manual invoices' },
] as const

export function PayrollBillingInvoices() {
  const invoices = useQuery(invoicesQuery)
  // Asked for now, so that a new invoice opens filled in.
  useQuery(recipientsQuery)
  useQuery(companyProfileQuery)
  // Decides the tab, the wording of the "New" button and the kind a new invoice starts with. It is
  // also the table's `key`, so a change of tab mounts a fresh table instead of carrying over the
  // state of the other one, such as its page.
  const [kind, setKind] = useState<InvoiceKind>('payroll')
  // Null means closed, 'new' opens a blank invoice, and a record opens that invoice.
  const [edited, onEdit] = useState<PayrollBillingInvoice | 'new' | null>(null)
  // Compared with null and not tested for truth, so the question opens for whatever number is set.
  const [doomedId, onDelete] = useState<number | null>(null)
  const { take, isBusy } = useSteps()
  // The two setters are missing from the dependencies because React keeps them stable. `isBusy`
  // has to be there, or the PDF buttons would keep a stale state.
  const columns = useMemo(() => invoiceColumns({ take, isBusy, onEdit, onDelete }), [take, isBusy])

  // The editor reports the kind it ended with, and the page moves to that tab, where an invoice of
  // that kind is listed.
  function closeEditor(editedKind: InvoiceKind) {
    setKind(editedKind)
    onEdit(null)
  }

  return (
    <WorkspacePageHero
      title="Billing & Invoices"
      subtitle="Create invoices for payroll billing (auto from finalized payroll) or simple/manual invoices with your own line items."
      headerActions={
        <Button variant="contained" startIcon={<Add />} onClick={() => onEdit('new')}>
          New {KIND_NAMES[kind]} invoice
        </Button>
      }
    >
      <TabStrip label="Kinds of invoices" tabs={TABS} value={kind} onChange={setKind}>
        <Stack useFlexGap spacing={2}>
          <Muted>
            Tip: a “billing recipient” is the customer you invoice (not your own company). Add one and generate an
            invoice in one flow.
          </Muted>
          <Loaded
            query={invoices}
            what="invoices"
            failureText="Failed to load invoices. Please try again."
            retryLabel="Retry"
          >
            {(all) => (
              <DataTable
                key={kind}
                label="Invoices"
                columns={columns}
                rows={all.filter((invoice) => kindOf(invoice) === kind)}
                emptyText={`No ${KIND_NAMES[kind]} invoices yet.`}
                pageSize={25}
              />
            )}
          </Loaded>
        </Stack>
      </TabStrip>
      {edited && <InvoiceEditor kind={kind} listed={edited === 'new' ? null : edited} onClose={closeEditor} />}
      {doomedId !== null && (
        <ConfirmAction
          title="Delete invoice"
          isDangerous
          action={{ mutationFn: () => deletePayrollBillingInvoice(doomedId), invalidates: [invoicesQuery] }}
          failureText="Failed to delete invoice."
          onClose={() => onDelete(null)}
        >
          Delete this invoice? Only draft invoices can be deleted.
        </ConfirmAction>
      )}
    </WorkspacePageHero>
  )
}
