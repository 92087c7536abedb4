import Button from '@mui/material/Button'
import type { ReactNode } from 'react'
import { SendButton } from '@/core/money/SendButton'
import { DetailDialog, type DetailDialogProps } from '@/core/ui/dialogs/DetailDialog'
import { type FailureProps, SendFailure } from './SendFailure'

interface Props
  extends Pick<DetailDialogProps, 'title' | 'subtitle' | 'maxWidth' | 'onClose' | 'children'>,
    FailureProps {
  sendLabel: string
  closeLabel?: string
  disabled?: boolean
  onSend: () => void
  /** In place of the failure. */
  notice?: ReactNode
}

/** A dialog whose one step moves money. */
export const MoneyDialog = ({ action, sendLabel, closeLabel = 'Close', disabled, onSend, notice, ...props }: Props) => {
  const { fallback, unknownText, onboardingText, ...dialog } = props
  return (
    <DetailDialog
      {...dialog}
      isBusy={action.isPending}
      notice={
        <>
          {notice}
          <SendFailure
            {...{ fallback, unknownText, onboardingText }}
            action={notice ? { ...action, error: null } : action}
          />
        </>
      }
      actions={
        <>
          <Button disabled={action.isPending} onClick={dialog.onClose}>
            {closeLabel}
          </Button>
          <SendButton {...{ action, disabled, onSend }}>{sendLabel}</SendButton>
        </>
      }
    />
  )
}
