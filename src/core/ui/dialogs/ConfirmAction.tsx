/*
 * Joins a confirmation dialog to a single action: confirming runs it, success calls `onClose`, and
 * a failure is shown under the question while the dialog stays open.
 */
import Stack from '@mui/material/Stack'
import type { ReactNode } from 'react'
import { type ActionOptions, useAction } from '../../http/useAction'
import type { Confirming } from '../ask'
import { ConfirmDialog, QuestionText } from '../ConfirmDialog'
import { FailureAlert } from '../FailureAlert'

type Props<Result, Latest> = Confirming & {
  title: string
  children?: ReactNode
  cancelLabel?: string
  busyLabel?: string
  confirmDisabled?: boolean
  action: ActionOptions<Result, void, Latest>
  failureText: string
  onClose: () => void
}

/** Asks, sends once, and closes; a failure stays in the dialog. Mount it while the question is open. */
export function ConfirmAction<Result, Latest = undefined>(props: Props<Result, Latest>) {
  // `dialog` keeps `onClose`, which thus serves both the dialog itself and the successful end of
  // the action.
  const { action, failureText, children, ...dialog } = props
  // `once` follows the spread, so the caller's options cannot switch it off.
  const step = useAction({ ...action, once: true })
  return (
    <ConfirmDialog
      {...dialog}
      open
      isBusy={step.isPending}
      onConfirm={() => step.run(undefined, { onSuccess: dialog.onClose })}
    >
      <Stack spacing={2}>
        <QuestionText>{children}</QuestionText>
        <FailureAlert of={step} fallback={failureText} />
      </Stack>
    </ConfirmDialog>
  )
}
