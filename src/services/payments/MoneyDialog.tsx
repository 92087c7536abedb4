/*
 * Frames one money-moving request as a dialog: the caller's content, a place for its failure and
 * the two buttons. The same action drives all of it, so that closing and sending are both held
 * back while the request runs.
 */
import Button from '@mui/material/Button'
import type { ReactNode } from 'react'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { SendButton } from '@/core/money/SendButton'
import { DetailDialog, type DetailDialogProps } from '@/core/ui/dialogs/DetailDialog'
import { type FailureProps, SendFailure } from './SendFailure'

interface Props
  extends Pick<DetailDialogProps, 'title' | 'subtitle' | 'maxWidth' | 'onClose' | 'children'>,
    FailureProps {
  sendLabel: string
  closeLabel?: string
  /**
   * The caller's own reason to block sending; it does not affect the close button.
   */
  disabled?: boolean
  onSend: () => void
  /** In place of the failure. */
  notice?: ReactNode
}

/** A dialog whose one step moves money. */
export function MoneyDialog({ action, sendLabel, closeLabel, disabled, onSend, notice, ...props }: Props) {
  const { close } = useReadyTexts(kitTexts)
  // Splits off what SendFailure needs, so that the rest can be spread onto DetailDialog.
  const { fallback, unknownText, onboarding, ...dialog } = props
  // With a notice, SendFailure gets a copy of the action without its error, so the two messages do
  // not stand together. SendButton still gets the real action with the error in it.
  return (
    <DetailDialog
      {...dialog}
      isBusy={action.isPending}
      notice={
        <>
          {notice}
          <SendFailure
            {...{ fallback, unknownText, onboarding }}
            action={notice ? { ...action, error: null } : action}
          />
        </>
      }
      actions={
        <>
          <Button disabled={action.isPending} onClick={dialog.onClose}>
            {closeLabel ?? close}
          </Button>
          <SendButton {...{ action, disabled, onSend }}>{sendLabel}</SendButton>
        </>
      }
    />
  )
}
