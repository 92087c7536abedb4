import Button from '@mui/material/Button'
import type { FormEventHandler } from 'react'
import type { Progress } from '../../http/useAction'
import { FailureAlert } from '../FailureAlert'
import { DetailDialog, type DetailDialogProps } from './DetailDialog'

interface Props extends Omit<DetailDialogProps, 'isBusy' | 'notice'> {
  /** The save: while it runs the dialog waits, and its failure is said above the buttons. */
  action: Progress
  failureText: string
  onSubmit: FormEventHandler
  submitLabel?: string
  /** The button's text while the save runs; without it the button shows a spinner. */
  busyLabel?: string
  cancelLabel?: string
  submitDisabled?: boolean
  isDangerous?: boolean
}

/** A form in a dialog. `actions` are further buttons, before "Cancel". */
export function FormDialog(props: Props) {
  const {
    action,
    failureText,
    submitLabel = 'Save',
    busyLabel,
    cancelLabel = 'Cancel',
    submitDisabled,
    isDangerous,
    actions,
    ...dialog
  } = props
  const { isPending } = action
  return (
    <DetailDialog
      {...dialog}
      isBusy={isPending}
      notice={<FailureAlert of={action} fallback={failureText} />}
      actions={
        <>
          {actions}
          <Button disabled={isPending} onClick={dialog.onClose}>
            {cancelLabel}
          </Button>
          <Button
            type="submit"
            variant="contained"
            color={isDangerous ? 'error' : 'primary'}
            disabled={submitDisabled || isPending}
            loading={isPending && !busyLabel}
          >
            {(isPending && busyLabel) || submitLabel}
          </Button>
        </>
      }
    />
  )
}
