/*
 * Shows a payout batch's total, status and payment details, together with the actions its status
 * permits. Approval runs directly from its button, while paying and voiding each go through a
 * dialog first. The card keeps only the open dialog as its own state. The batch itself comes in as
 * a prop, so a new status shows, and the buttons change, once the parent passes the reloaded
 * batch.
 */
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { formatDateTime } from '@/core/dates/formatDate'
import { NO_VALUE } from '@/core/format'
import { useAction } from '@/core/http/useAction'
import { CopyButton } from '@/core/ui/CopyButton'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { formatPayoutAmount } from '../commissions/commissionLedger'
import { BatchStatusChip } from './BatchStatusChips'
import { MarkPaidDialog } from './MarkPaidDialog'
import { type BatchDetail, periodOf } from './payoutBatch'
import { payoutsApi } from './payoutsApi'

/** A batch, with the steps that its status still allows. */
export function BatchCard({ batch, rep, entries_count, isLoading }: BatchDetail & { rep: string; isLoading: boolean }) {
  const { id, status } = batch
  // One value for both dialogs, so they can never be open at the same time.
  const [dialog, setDialog] = useState<'pay' | 'void' | null>(null)
  const closeDialog = () => setDialog(null)
  const approval = useAction(payoutsApi.approval(id))
  // Also locked while the parent fetches, because the status on screen may be out of date until
  // the answer is in. A step offered for a draft could otherwise be started on a batch that has
  // just been approved.
  const disabled = isLoading || approval.isPending

  // Clears the result of an earlier approval first, so that its failure alert does not remain on
  // the card while another action is under way.
  function open(name: 'pay' | 'void') {
    approval.reset()
    setDialog(name)
  }

  // A draft can be approved, paid or voided, so approval is not required before payment. An
  // approved batch can only be marked paid. For any other status the expression is false, and the
  // card shows no buttons.
  const actions = (status === 'draft' || status === 'approved') && (
    <>
      {status === 'draft' && (
        <Button variant="outlined" disabled={disabled} onClick={() => approval.run()}>
          Approve
        </Button>
      )}
      <Button variant="contained" disabled={disabled} onClick={() => open('pay')}>
        Mark Paid
      </Button>
      {status === 'draft' && (
        <Button variant="outlined" color="error" disabled={disabled} onClick={() => open('void')}>
          Void
        </Button>
      )}
    </>
  )
  // The payment dialog stays mounted and is switched by `open`, whereas the void confirmation
  // exists only while it is chosen and so starts afresh each time. The amount is formatted from
  // cents in the batch's currency. The copy button and the notes appear only when there is text
  // for them, while an empty method or reference shows the general placeholder.
  return (
    <SectionCard title={rep} description={`Period ${periodOf(batch)}`} actions={actions}>
      <FailureAlert of={approval} fallback="Failed to approve" />
      <Typography variant="h5" component="p">
        Total: {formatPayoutAmount(batch.total_payable_cents, batch.currency)}
      </Typography>
      <AutoGrid min={280} sx={{ gap: 1, alignItems: 'center', typography: 'body2', overflowWrap: 'anywhere' }}>
        <Row>
          Status: <BatchStatusChip status={status} />
        </Row>
        <div>Approved: {formatDateTime(batch.approved_at)}</div>
        <div>Paid: {formatDateTime(batch.paid_at)}</div>
        <div>Method: {batch.paid_method || NO_VALUE}</div>
        <Row sx={{ gap: 0.5 }}>
          Reference: {batch.reference || NO_VALUE}
          {batch.reference && (
            <CopyButton iconOnly label="Copy reference" text={batch.reference} copiedText="Copied" failureText="" />
          )}
        </Row>
        <div>Entries: {entries_count}</div>
        {batch.notes && <div data-wide>Notes: {batch.notes}</div>}
      </AutoGrid>
      <MarkPaidDialog batch={batch} open={dialog === 'pay'} onClose={closeDialog} />
      {dialog === 'void' && (
        <ConfirmAction
          title="Void batch"
          confirmLabel="Void"
          isDangerous
          action={payoutsApi.voiding(id)}
          failureText="Failed to void"
          onClose={closeDialog}
        >
          Void this payout batch? This will detach entries.
        </ConfirmAction>
      )}
    </SectionCard>
  )
}
