/*
 * Lets an admin start a single AI SDR run and shows how it ended. The button sends the request
 * through useAction, the answer is announced in the banner, and leadData is named for invalidation
 * since a run may touch a lead. The same answer, held through useLastLoaded, then fills the chips
 * that take the place of the introductory hint.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { memo } from 'react'
import { useAction } from '@/core/http/useAction'
import { useLastLoaded } from '@/core/http/useLastLoaded'
import { Chips } from '@/core/ui/Chips'
import { firstClickOnly } from '@/core/ui/firstClickOnly'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { banner, showBanner } from '../../common/banner'
import { prefixed } from '../../common/prefixed'
import { crmApi } from '../crmApi'
import { leadData } from '../crmQueries'

export const AiSdrRunCard = memo(function AiSdrRunCard() {
  const run = useAction({
    mutationFn: crmApi.runAiSdrOnce,
    invalidates: [leadData],
    // A request can succeed without any call being started, so the banner goes by started and not
    // by the success itself. With started false and no reason given, it says "no eligible lead".
    onSuccess({ started, lead_id, reason }) {
      if (started) showBanner('success', `AI SDR started a call for lead #${lead_id}.`)
      else showBanner('info', `AI SDR run-once did not start a call: ${reason || 'no eligible lead'}.`)
    },
    failureText: 'Failed to run AI SDR once.',
    notice: banner,
  })
  // As long as there is no answer to show, the card explains the button instead.
  const last = useLastLoaded(run.data).data

  return (
    <SectionCard
      title="AI SDR"
      description="Minimal admin controls for the backend-only AI SDR V1 foundation. This does not change human rep workflow."
      actions={
        <Button variant="outlined" disabled={run.isPending} onClick={firstClickOnly(() => run.run())}>
          {run.isPending ? 'Running…' : 'Run once'}
        </Button>
      }
    >
      {last ? (
        <Chips
          chips={[
            last.started ? { label: 'Started', color: 'success' } : 'No-op',
            prefixed('Reason: ', last.reason),
            prefixed('Lead #', last.lead_id),
            prefixed('Rep #', last.sales_rep_id),
          ]}
        />
      ) : (
        <Alert severity="info" role="note">
          Use run-once to let the backend pick the oldest eligible AI-owned lead and start one isolated AI SDR call.
        </Alert>
      )}
    </SectionCard>
  )
})
