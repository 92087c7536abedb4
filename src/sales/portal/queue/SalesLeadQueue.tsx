/*
 * Puts the queue page together: progress figures on top, the phone, lead card and outcome form in
 * the wide column, callbacks and history in the narrow one. `useLeadQueue` supplies the data and
 * the steps, and `Loaded` hands its content the answer of the queue query. The children report
 * back through the steps in `work`, which reload the queue and so redraw the page.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import { StatCard } from '@/core/ui/figures/StatCard'
import { Loaded } from '@/core/ui/Loaded'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { ConsolePage } from '@/platform_admin/shared/ConsolePage'
import { BrowserSoftphonePanel } from '../../softphone/BrowserSoftphonePanel'
import { isBrowserCalling } from '../../softphone/voiceApi'
import { CurrentLeadCard } from './CurrentLeadCard'
import { OutcomeForm } from './OutcomeForm'
import { CallbacksToday, RecentQueueHistory } from './QueueLists'
import type { QueueProgress } from './repQueue'
import { describeStatuses, QUEUE_PROGRESS_METRICS } from './repQueue'
import { useLeadQueue } from './useLeadQueue'

/**
 * One column on small screens, two from `lg` on, split 7 to 5: 1200 px left after the gap become
 * 700 and 500. The zero minimum lets a column shrink below the width of its content, where a plain
 * `fr` would let long text push it wider.
 */
const columnsSx = {
  display: 'grid',
  gap: 2,
  alignItems: 'start',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', lg: 'minmax(0, 7fr) minmax(0, 5fr)' },
}

export function SalesLeadQueue() {
  // Called once here and handed down, so that the lead card and the outcome form act on the same
  // steps and see the same pending flags.
  const work = useLeadQueue()
  // Undefined until the device status has arrived; the panel is then told that it cannot
  // initialise. A call in progress shows the panel whatever this status says, so the rep keeps the
  // call controls if the status changes meanwhile.
  const deviceStatus = work.device.data

  // The form's key is the lead's id: going from lead 7 to lead 8 mounts a new form, while a reload
  // that brings lead 7 again leaves the typing alone.
  return (
    <ConsolePage
      title="Lead Queue"
      subtitle="Work one lead at a time, record the outcome, and move to the next call without browsing the full database."
    >
      <Loaded query={work.queue} what="lead queue" rows={6}>
        {({ progress, lead, callbacks, history }) => (
          <>
            <LeadQueueProgress progress={progress} />
            {!lead && progress.fresh_serving_restricted && (
              <Alert severity="warning">
                New fresh leads are paused because your active assigned queue is already above the soft cap. Work
                callbacks or retries, or ask an admin to rebalance assignments.
              </Alert>
            )}
            <Box sx={columnsSx}>
              <Stack spacing={2}>
                {(isBrowserCalling(deviceStatus) || work.phoneState.isCalling) && (
                  <BrowserSoftphonePanel
                    phone={work.phone}
                    state={work.phoneState}
                    lead={lead}
                    canInitialize={Boolean(deviceStatus?.can_initialize_device)}
                  />
                )}
                <CurrentLeadCard lead={lead} work={work} />
                <OutcomeForm key={lead?.id} lead={lead} work={work} />
              </Stack>
              <Stack spacing={2}>
                <CallbacksToday callbacks={callbacks} />
                <RecentQueueHistory history={history} />
              </Stack>
            </Box>
          </>
        )}
      </Loaded>
    </ConsolePage>
  )
}

/**
 * A count that the answer leaves out is shown as 0: `{ assigned_total: 12 }` gives 12, 0 and 0.
 */
const LeadQueueProgress = ({ progress }: { progress: QueueProgress }) => (
  <>
    <AutoGrid min={100} sx={{ gap: 1.5 }}>
      {QUEUE_PROGRESS_METRICS.map(([metric, label]) => (
        <StatCard key={metric} label={label} value={progress[metric] ?? 0} />
      ))}
    </AutoGrid>
    <Alert severity="info" role="note">
      {describeStatuses(progress)}
    </Alert>
  </>
)
