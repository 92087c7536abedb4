/*
 * Asks before a step of unknown outcome is repeated: confirming answers true, while cancelling or
 * closing the dialog answers false.
 */
import { ConfirmDialog } from './ConfirmDialog'

export const RepeatDialog = ({ answer }: { answer: (isWanted: boolean) => void }) => (
  <ConfirmDialog
    open
    title="Do this again?"
    confirmLabel="Do it again"
    onConfirm={() => answer(true)}
    onClose={() => answer(false)}
  >
    No answer came the last time, so it may have been done already. Check first: doing it again could do it twice.
  </ConfirmDialog>
)
