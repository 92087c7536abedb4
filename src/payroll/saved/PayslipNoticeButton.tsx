/*
 * Sends an e-mail with an editable subject and body about the selected payslips. The button copies
 * the selection into its own state, which opens the dialog; the dialog submits that copy together
 * with the form's texts and closes on success. The form lives in the button component, so closing
 * the dialog does not discard what was written.
 */
import Email from '@mui/icons-material/EmailOutlined'
import Button from '@mui/material/Button'
import { useState } from 'react'
import { type UseFormReturn, useForm } from 'react-hook-form'
import { countOf } from '@/core/format'
import { NoAnswerAlert } from '@/core/money/NoAnswerAlert'
import { useMoneyAction } from '@/core/money/useMoneyAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FormText } from '@/core/ui/form/FormFields'
import { type PayslipNotice, savedPayslipsApi } from './savedPayslipsApi'

/**
 * The words in braces go to the server as they stand; nothing in this component replaces them. An
 * edit that breaks a brace therefore goes out as typed.
 */
const DEFAULT_NOTICE: PayslipNotice = {
  subject: 'Your new payslip is available',
  body: 'Hello {name},\n\nYour new payslip is ready. Download it here: {link}\n\nBest regards.',
}

/** Stays mounted while nothing is selected, so that the edited texts last as long as the page. */
export function PayslipNoticeButton({ selectedIds }: { selectedIds: readonly number[] }) {
  // Null means closed. The ids are those of the moment of the click: a selection that changes or
  // empties while the dialog is open does not alter who is written to.
  const [ids, setIds] = useState<readonly number[] | null>(null)
  const form = useForm({ defaultValues: DEFAULT_NOTICE })
  return (
    <>
      {selectedIds.length > 0 && (
        <Button size="small" variant="contained" startIcon={<Email />} onClick={() => setIds(selectedIds)}>
          Send Emails
        </Button>
      )}
      {ids && <NoticeDialog ids={ids} form={form} onClose={() => setIds(null)} />}
    </>
  )
}

interface Props {
  ids: readonly number[]
  form: UseFormReturn<PayslipNotice>
  onClose: () => void
}

function NoticeDialog({ ids, form: { control, handleSubmit }, onClose }: Props) {
  // The subject names the set of payslips, whatever the order of ticking: [7, 12] and [12, 7] both
  // give payslip-notice:12,7, since a plain sort compares numbers as text. The copy is needed
  // because sort works in place and the ids belong to the caller.
  const sending = useMoneyAction({
    subject: `payslip-notice:${[...ids].sort().join()}`,
    mutationFn: (notice: PayslipNotice) => savedPayslipsApi.notify(ids, notice),
    successText: 'Payslip emails sent.',
    once: true,
  })
  return (
    <FormDialog
      title="Send Payslip Emails"
      subtitle={countOf(ids.length, 'payslip')}
      submitLabel="Send"
      submitDisabled={sending.isUnknown}
      // A lost answer is told by the alert below, which is also the way on.
      action={sending.isUnknown ? { ...sending, error: null } : sending}
      failureText="Failed to send the payslip emails."
      onSubmit={handleSubmit((notice) => sending.run(notice, { onSuccess: onClose }))}
      onClose={onClose}
    >
      {sending.isUnknown && !sending.isPending && (
        <NoAnswerAlert action={sending}>
          These e-mails may have gone out. Ask one of the employees before you send them again.
        </NoAnswerAlert>
      )}
      <FormText control={control} name="subject" label="Email Subject" />
      <FormText
        control={control}
        name="body"
        label="Email Body"
        multiline
        rows={6}
        helperText="{name}, {month} and {link} are filled in for each payslip."
      />
    </FormDialog>
  )
}
