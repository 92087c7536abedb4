/*
 * Asks for confirmation, resets the Stripe connection, reads the status again, then closes and
 * hands over to the parent, which starts a new onboarding.
 */
import DialogContentText from '@mui/material/DialogContentText'
import { useAction } from '@/core/http/useAction'
import { settingsCommonTexts } from '@/core/i18n/resources/en/settings.common'
import { stripeHubTexts } from '@/core/i18n/resources/en/settings.stripeHub'
import { useTexts } from '@/core/i18n/useTexts'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { stripeConnectApi } from '@/services/shared/stripeConnectApi'

interface Props {
  /** Keeps its own failures to itself. */
  refreshStatus: () => Promise<void>
  /**
   * Called after a successful reset, once the dialog has been told to close.
   */
  onReset: () => void
  onClose: () => void
}

export function ResetConnectionDialog({ refreshStatus, onReset, onClose }: Props) {
  const { reset } = useTexts(stripeHubTexts)
  const { saveFailed } = useTexts(settingsCommonTexts)
  const resetStripeConnection = useAction({
    // The status reload is part of the action, so the dialog stays busy until it ends and
    // onboarding doesn't start before it. If the reset fails, the status isn't reloaded.
    mutationFn: () => stripeConnectApi.reset().then(refreshStatus),
    once: true,
  })

  function onSuccess() {
    onClose()
    onReset()
  }

  return (
    <FormDialog
      title={reset.title}
      maxWidth="xs"
      action={resetStripeConnection}
      failureText={saveFailed}
      submitLabel={reset.confirm}
      busyLabel={reset.running}
      isDangerous
      onSubmit={() => resetStripeConnection.run(undefined, { onSuccess })}
      onClose={onClose}
    >
      <DialogContentText>{reset.text}</DialogContentText>
    </FormDialog>
  )
}
