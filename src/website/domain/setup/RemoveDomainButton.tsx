/*
 * Asks before the domain is removed and hands the removal itself to the dialog. The text of the
 * question doubles as the flag that the dialog is open: a click fills it, and closing empties it.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import type { DomainCardProps } from '../useDomainCard'

export function RemoveDomainButton({
  card: { state, texts, domain, input, removal, removalConsequence },
}: DomainCardProps) {
  // Held here, since the state forgets the domain before the dialog closes.
  const [consequence, setConsequence] = useState('')

  function ask() {
    // Without a domain in the state there is nothing to ask about, so the click only empties the
    // field and hides the standing error.
    if (removalConsequence) return setConsequence(removalConsequence)
    input.type('')
    domain.clearError()
  }

  return (
    <>
      <Button color="error" disabled={domain.processing || state.status === 'none'} onClick={ask}>
        {texts.buttons.remove}
      </Button>
      {consequence && (
        <ConfirmAction
          isDangerous
          title={texts.confirmations.remove}
          confirmLabel={texts.buttons.remove}
          action={removal}
          failureText={texts.notifications.removeFailed}
          onClose={() => setConsequence('')}
        >
          {consequence}
        </ConfirmAction>
      )}
    </>
  )
}
