import Button, { type ButtonProps } from '@mui/material/Button'
import { countOf } from '@/core/format'
import { useAction } from '@/core/http/useAction'
import { ask } from '@/core/ui/ask'
import { firstClickOnly } from '@/core/ui/firstClickOnly'
import { crmApi } from '../crm/crmApi'
import { editableRep, isActiveRep, type SalesRep } from './salesRep'
import { salesRepsApi, salesRepsQuery } from './salesRepsApi'

async function openLeadsOf(repId: number) {
  const { rep_productivity = [] } = await crmApi.loadRepProductivity()
  return rep_productivity.find(({ rep_id }) => rep_id === repId)?.active_assigned_count ?? 0
}

interface Props extends Pick<ButtonProps, 'variant'> {
  rep: SalesRep
}

/** Deactivating and activating a rep, and pausing an AI rep. */
export function RepStateButtons({ rep, variant }: Props) {
  const activation = useAction({
    mutationFn: (isActive: boolean) => salesRepsApi.setActive(rep.id, isActive),
    invalidates: [salesRepsQuery],
    successText: (_, isActive) => (isActive ? 'Rep activated.' : 'Rep deactivated.'),
    isRepeatable: true,
    failureText: 'Failed to update rep status.',
  })
  const pause = useAction({
    mutationFn: (ai_sdr_paused: boolean) => salesRepsApi.save(rep, { ...editableRep(rep), ai_sdr_paused }),
    invalidates: [salesRepsQuery],
    successText: (_, isPaused) => (isPaused ? 'AI SDR paused.' : 'AI SDR resumed.'),
    failureText: 'Failed to update AI SDR state.',
  })
  const isActive = isActiveRep(rep)
  const look = { size: 'small', variant } as const

  async function deactivate() {
    const count = await openLeadsOf(rep.id).catch(() => 0)
    const leads =
      count && ` Nobody will call their ${countOf(count, 'open lead')} until you assign them in the Sales CRM.`
    const isWanted = await ask({
      title: 'Deactivate sales rep?',
      text: `${rep.email || 'This rep'} will not be able to log in.${leads || ''}`,
      confirmLabel: 'Deactivate',
      isDangerous: true,
    })
    if (isWanted) activation.run(false)
  }

  return (
    <>
      <Button {...look} color="error" disabled={!isActive || activation.isPending} onClick={deactivate}>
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
    </>
  )
}
