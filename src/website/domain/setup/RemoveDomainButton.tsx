import Button from '@mui/material/Button'
import { useState } from 'react'
import { fill } from '@/core/i18n/useTexts'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import type { DomainCardProps } from '../useDomainCard'

export function RemoveDomainButton({ card: { state, texts, domain, input, removal } }: DomainCardProps) {
  // Held here, since the state forgets the domain before the dialog closes.
  const [doomed, setDoomed] = useState('')

  function ask() {
    if (state.domain) return setDoomed(state.domain)
    input.type('')
    domain.clearError()
  }

  return (
    <>
      <Button color="error" disabled={domain.processing || state.status === 'none'} onClick={ask}>
        {texts.buttons.remove}
      </Button>
      {doomed && (
        <ConfirmAction
          isDangerous
          title={texts.confirmations.remove}
          confirmLabel={texts.buttons.remove}
          cancelLabel={texts.buttons.cancel}
          action={removal}
          failureText={texts.notifications.removeFailed}
          onClose={() => setDoomed('')}
        >
          {fill(texts.confirmations.removeDetail, { host: doomed })}
        </ConfirmAction>
      )}
    </>
  )
}
