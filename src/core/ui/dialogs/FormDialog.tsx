/*
 * Puts a form with "Cancel" and a submit button into a DetailDialog and ties it to the progress of
 * a save. Closing goes through one function, which asks first while the save is pending and
 * otherwise calls the caller's onClose. The question and the save's failure share the notice above
 * the buttons. Apart from that, a long text begun in the open dialog arms the guard against
 * leaving the page.
 */
import Button from '@mui/material/Button'
import { type FormEventHandler, useRef, useState } from 'react'
import type { Progress } from '../../http/useAction'
import { useReadyTexts } from '../../i18n/readyTexts'
import { kitTexts } from '../../i18n/resources/en/kit'
import { ConfirmDialog } from '../ConfirmDialog'
import { FailureAlert } from '../FailureAlert'
import { useUnsavedGuard } from '../useLeaveGuard'
import { DetailDialog, type DetailDialogProps, LONG_TEXTS } from './DetailDialog'

interface Props extends Omit<DetailDialogProps, 'isBusy' | 'notice'> {
  /** The save: while it runs, closing the dialog asks first. Its failure is said above the buttons. */
  action: Progress
  /**
   * Handed to FailureAlert as its fallback.
   */
  failureText: string
  /**
   * Required, so PanelBody always makes a form and the submit button has one to act on. It is not
   * called while focusHalfTyped finds an unfinished field.
   */
  onSubmit: FormEventHandler
  submitLabel?: string
  /** The button's text while the save runs; without it the button shows a spinner. */
  busyLabel?: string
  cancelLabel?: string
  /**
   * Comes on top of the lock during a save; "Cancel" is affected by neither.
   */
  submitDisabled?: boolean
  isDangerous?: boolean
}

/** A form in a dialog. `actions` are further buttons, before "Cancel". */
export function FormDialog(props: Props) {
  const texts = useReadyTexts(kitTexts)
  const {
    action,
    failureText,
    submitLabel = texts.save,
    busyLabel,
    cancelLabel = texts.cancel,
    submitDisabled,
    isDangerous,
    actions,
    ...dialog
  } = props
  const { isPending } = action
  const [isLeaving, setIsLeaving] = useState(false)
  // A ref, since nothing that is drawn depends on it. Closing does not reset it, so the guard
  // looks at `open` as well; an `open` left out counts as open.
  const hasLongText = useRef(false)
  // One that is closed may stay mounted.
  useUnsavedGuard(() => dialog.open !== false && hasLongText.current)
  // Set while rendering, so the question goes with the answer itself. Were the flag left standing,
  // the next save would open with the question already asked.
  if (isLeaving && !isPending) setIsLeaving(false)
  // The question's confirm button calls dialog.onClose directly; through this function it would
  // only ask again.
  const close = () => (isPending ? setIsLeaving(true) : dialog.onClose())
  return (
    <DetailDialog
      {...dialog}
      onClose={close}
      onInput={({ target, currentTarget }) => {
        const field = target as Element
        // React also passes on input from a dialog opened inside this one; `contains` leaves that
        // out, as its field lies elsewhere in the DOM.
        hasLongText.current ||= field.matches(LONG_TEXTS) && currentTarget.contains(field)
      }}
      notice={
        <>
          <FailureAlert of={action} fallback={failureText} />
          {isLeaving && (
            <ConfirmDialog
              open
              title={texts.closing.title}
              confirmLabel={texts.close}
              cancelLabel={texts.closing.wait}
              onConfirm={dialog.onClose}
              onClose={() => setIsLeaving(false)}
            >
              {texts.closing.text}
            </ConfirmDialog>
          )}
        </>
      }
      actions={
        <>
          {actions}
          <Button onClick={close}>{cancelLabel}</Button>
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
