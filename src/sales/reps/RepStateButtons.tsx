/*
 * Buttons that activate, deactivate and, for an AI rep, pause or resume a rep. Activating and
 * pausing run at once, while deactivating first gathers what depends on the rep and asks for
 * confirmation. Both actions invalidate `salesRepsQuery`, and the buttons take their state from
 * the `rep` they are given.
 */
import Button, { type ButtonProps } from '@mui/material/Button'
import { countOf } from '@/core/format'
import { useAction } from '@/core/http/useAction'
import { ask } from '@/core/ui/ask'
import { firstClickOnly } from '@/core/ui/firstClickOnly'
import { crmApi } from '../crm/crmApi'
import { inboundApi } from '../inbound/inboundApi'
import { editableRep, isActiveRep, type SalesRep } from './salesRep'
import { salesRepsApi, salesRepsQuery } from './salesRepsApi'

/**
 * A rep who is not in the productivity report counts as having no open leads.
 */
async function openLeadsOf(repId: number) {
  const { rep_productivity = [] } = await crmApi.loadRepProductivity()
  return rep_productivity.find(({ rep_id }) => rep_id === repId)?.active_assigned_count ?? 0
}

/** The departments whose calls ring at this rep's phone alone. */
async function linesOf(repId: number) {
  const departments = await inboundApi.fetchInboundDepartments()
  return departments.filter(
    ({ ring_strategy, fixed_rep_id }) => ring_strategy === 'fixed_rep' && fixed_rep_id === repId,
  )
}

interface Props extends Pick<ButtonProps, 'variant'> {
  rep: SalesRep
}

/** Deactivating and activating a rep, and pausing an AI rep. */
export function RepStateButtons({ rep, variant }: Props) {
  const activation = useAction({
    mutationFn: (isActive: boolean) => salesRepsApi.setActive(rep.id, isActive),
    invalidates: [salesRepsQuery],
    // The second argument is what was passed to `run`: false gives "Rep deactivated."
    successText: (_, isActive) => (isActive ? 'Rep activated.' : 'Rep deactivated.'),
    isRepeatable: true,
    failureText: 'Failed to update rep status.',
  })
  const pause = useAction({
    // The whole record goes out with just the pause flag replaced, built from the rep as last
    // loaded.
    mutationFn: (ai_sdr_paused: boolean) => salesRepsApi.save(rep, { ...editableRep(rep), ai_sdr_paused }),
    invalidates: [salesRepsQuery],
    // The flag says what was asked for, so true means paused.
    successText: (_, isPaused) => (isPaused ? 'AI SDR paused.' : 'AI SDR resumed.'),
    failureText: 'Failed to update AI SDR state.',
  })
  const isActive = isActiveRep(rep)
  const look = { size: 'small', variant } as const

  // The question names the consequences, since leads and calls are not handed to anybody else by
  // this step.
  async function deactivate() {
    // Fetched side by side. Each failure is swallowed on its own, so a report that cannot be
    // loaded only shortens the warning and does not stop the admin from deactivating.
    const [count, lines] = await Promise.all([openLeadsOf(rep.id).catch(() => 0), linesOf(rep.id).catch(() => [])])
    // For 3 leads this is a sentence about "3 open leads". For none it is the number 0, which
    // `leads || ''` keeps out of the text.
    const leads =
      count && ` Nobody will call their ${countOf(count, 'open lead')} until you assign them in the Sales CRM.`
    // One sentence for each department, opening with a space because they are joined without a
    // separator. A department without a label goes by its key.
    const calls = lines.map(
      ({ label, department_key }) =>
        ` Calls to ${label || department_key} ring only for them: choose another fixed rep in the Sales CRM.`,
    )
    // Waits for the admin's answer; nothing has been changed up to here.
    const isWanted = await ask({
      title: 'Deactivate sales rep?',
      text: `${rep.email || 'This rep'} will not be able to log in.${leads || ''}${calls.join('')}`,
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
