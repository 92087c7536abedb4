import Email from '@mui/icons-material/EmailOutlined'
import Button from '@mui/material/Button'
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { countOf } from '@/core/format'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FormText } from '@/core/ui/form/FormFields'
import { type PayslipNotice, savedPayslipsApi } from './savedPayslipsApi'

const DEFAULT_NOTICE: PayslipNotice = {
  subject: 'Your payslip for {month} is now available',
  body: 'Hello {name},\n\nYour payslip for {month} is ready. Download it here: {link}\n\nBest regards.',
}

/** Stays mounted while nothing is selected, so that the edited texts last as long as the page. */
export function PayslipNoticeButton({ selectedIds }: { selectedIds: readonly number[] }) {
  const [ids, setIds] = useState<readonly number[] | null>(null)
  const { control, handleSubmit } = useForm({ defaultValues: DEFAULT_NOTICE })
  const sending = useAction({
    mutationFn: (notice: PayslipNotice) => savedPayslipsApi.notify(ids ?? [], notice),
    successText: 'Payslip emails sent.',
    onSuccess: () => setIds(null),
  })

  function open() {
    sending.reset()
    setIds(selectedIds)
  }

  return (
    <>
      {selectedIds.length > 0 && (
        <Button size="small" variant="contained" startIcon={<Email />} onClick={open}>
          Send Emails
        </Button>
      )}
      {ids && (
        <FormDialog
          title="Send Payslip Emails"
          subtitle={countOf(ids.length, 'payslip')}
          submitLabel="Send"
          action={sending}
          failureText="Failed to send the payslip emails."
          onSubmit={handleSubmit((notice) => sending.run(notice))}
          onClose={() => setIds(null)}
        >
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
      )}
    </>
  )
}
