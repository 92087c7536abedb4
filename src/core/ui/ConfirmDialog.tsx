import Button from '@mui/material/Button'
import Dialog from '@mui/material/Dialog'
import DialogActions from '@mui/material/DialogActions'
import DialogContent from '@mui/material/DialogContent'
import DialogContentText from '@mui/material/DialogContentText'
import DialogTitle from '@mui/material/DialogTitle'
import { type ReactNode, useId } from 'react'
import { useReadyTexts } from '../i18n/readyTexts'
import { kitTexts } from '../i18n/resources/en/kit'
import type { Confirming } from './ask'
import { firstClickOnly } from './firstClickOnly'

type Props = Confirming & {
  open: boolean
  title: string
  children: ReactNode
  /** Empty where there is nothing left to decide: the other button then stands alone. */
  cancelLabel?: string
  /** The button's text while the step runs; without it the button shows a spinner. */
  busyLabel?: string
  isBusy?: boolean
  /** While the question still reads what hangs on the answer. */
  confirmDisabled?: boolean
  /** It opens by itself, perhaps under a click or key that was meant for the page: only its buttons answer it. */
  isUnasked?: boolean
  onConfirm: () => void
  onClose: () => void
}

/** A text keeps its lines; what else there is to say comes as it is. */
export const QuestionText = ({ children }: { children: ReactNode }) =>
  typeof children === 'string' ? (
    <DialogContentText sx={{ whiteSpace: 'pre-line' }}>{children}</DialogContentText>
  ) : (
    children
  )

/** One question before a step that matters. It stays open, with its buttons asleep, while the step is under way. */
export function ConfirmDialog(props: Props) {
  const texts = useReadyTexts(kitTexts)
  const {
    open,
    title,
    children,
    confirmLabel = texts.delete,
    cancelLabel = texts.cancel,
    isDangerous,
    isBusy,
    confirmDisabled,
    isUnasked,
    busyLabel,
    onConfirm,
    onClose,
  } = props
  const titleId = useId()
  // The second half of the double click that opened it falls beside it.
  const close = isBusy || isUnasked ? undefined : firstClickOnly(onClose)
  return (
    <Dialog open={open} onClose={close} aria-labelledby={titleId} maxWidth="xs" fullWidth>
      <DialogTitle id={titleId}>{title}</DialogTitle>
      <DialogContent>
        <QuestionText>{children}</QuestionText>
      </DialogContent>
      <DialogActions>
        {cancelLabel && (
          <Button onClick={firstClickOnly(onClose)} disabled={isBusy}>
            {cancelLabel}
          </Button>
        )}
        <Button
          variant="contained"
          color={isDangerous ? 'error' : 'primary'}
          onClick={firstClickOnly(onConfirm)}
          disabled={isBusy || confirmDisabled}
          loading={isBusy && !busyLabel}
        >
          {(isBusy && busyLabel) || confirmLabel}
        </Button>
      </DialogActions>
    </Dialog>
  )
}
