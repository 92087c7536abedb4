import Alert from '@mui/material/Alert'
import Button, { type ButtonProps } from '@mui/material/Button'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { ConfirmDialog } from '@/core/ui/ConfirmDialog'
import { firstClickOnly } from '@/core/ui/firstClickOnly'
import { editableRep, isActiveRep, type SalesRep } from './salesRep'
import { salesRepsApi, salesRepsQuery } from './salesRepsApi'

interface Props extends Pick<ButtonProps, 'variant'> {
  rep: SalesRep
}

/** Deactivating and activating a rep, and pausing an AI rep. */
export function RepStateButtons({ rep, variant }: Props) {
  const [isAsking, setIsAsking] = useState(false)
  const activation = useAction({
    mutationFn: (isActive: boolean) => salesRepsApi.setActive(rep.id, isActive),
    invalidates: [salesRepsQuery],
    successText: (_, isActive) => (isActive ? 'Rep activated.' : 'Rep deactivated.'),
    isRepeatable: true,
    failureText: 'Failed to update rep status.',
  })
  const pause = useAction({
    mutationFn: (ai_sdr_paused: boolean) => salesRepsApi.save(rep.id, { ...editableRep(rep), ai_sdr_paused }),
    invalidates: [salesRepsQuery],
    successText: (_, isPaused) => (isPaused ? 'AI SDR paused.' : 'AI SDR resumed.'),
    failureText: 'Failed to update AI SDR state.',
  })
  const isActive = isActiveRep(rep)
  const look = { size: 'small', variant } as const

  function deactivate() {
    setIsAsking(false)
    activation.run(false)
  }

  return (
    <>
      <Button {...look} color="error" disabled={!isActive || activation.isPending} onClick={() => setIsAsking(true)}>
        Deactivate
      </Button>
      <Button {...look} disabled={isActive || activation.isPending} onClick={() => activation.run(true)}>
        Activate
      </Button>
      {rep.is_ai_agent && (
        <Button
          {...look}
          color={rep.ai_sdr_paused ? 'success' : 'warning'}
          disabled={pause.isPending}
          onClick={firstClickOnly(() => pause.run(!rep.ai_sdr_paused))}
        >
          {rep.ai_sdr_paused ? 'Resume AI' : 'Pause AI'}
        </Button>
      )}
      {isAsking && (
        <ConfirmDialog
          open
          isDangerous
          title="Deactivate sales rep?"
          confirmLabel="Deactivate"
          onConfirm={deactivate}
          onClose={() => setIsAsking(false)}
        >
          <Alert severity="warning">{rep.email || 'This rep'} will not be able to log in.</Alert>
        </ConfirmDialog>
      )}
    </>
  )
}
