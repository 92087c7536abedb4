/*
 * Reports on a run over many reps in one dialog with two states, told apart by whether the
 * outcomes are there. Until they are, it shows the rep whose turn it is and cannot be closed by
 * its button; afterwards it shows a count for each outcome. It holds no state and starts nothing:
 * the run is driven by its caller.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { formatDate } from '@/core/dates/formatDate'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { Meter } from '@/core/ui/figures/BarList'
import { Muted } from '@/core/ui/Muted'
import type { Period } from './batchRequest'
import { BULK_OUTCOMES, type BulkOutcome, type BulkProgress } from './bulkGeneration'

interface Props {
  /** What the run was asked for: the page's filters and the other dialog's currency, which nobody sees meanwhile. */
  request: Period & { currency: string }
  /** Undefined while the run is under way. */
  outcomes: BulkOutcome[] | undefined
  /**
   * Null until the run reports its first rep; the dialog then says no more than that it is
   * running.
   */
  progress: BulkProgress | null
  onClose: () => void
}

export const BulkResultsDialog = ({ request, outcomes, progress, onClose }: Props) => (
  <DetailDialog
    title="Bulk generate results"
    maxWidth="xs"
    isBusy={!outcomes}
    onClose={onClose}
    actions={
      <Button disabled={!outcomes} onClick={onClose}>
        Close
      </Button>
    }
  >
    <Muted>{periodText(request)}</Muted>
    <Stack role="status" spacing={1}>
      {outcomes ? <Counts outcomes={outcomes} /> : <Running progress={progress} />}
    </Stack>
  </DetailDialog>
)

/**
 * The month is padded because its field may hold a single digit: 2026 and 2 give 2026-02-01, a
 * full date to format. An empty currency reads as USD, which is also what the request falls back
 * to.
 */
const periodText = ({ year, month, currency }: Props['request']) =>
  `${formatDate(`${year}-${month.padStart(2, '0')}-01`, undefined, { month: 'long', year: 'numeric' })} • ${currency.toUpperCase() || 'USD'}`

/**
 * The count includes the rep now in work, so the first of four already fills a quarter of the
 * meter.
 */
const Running = ({ progress }: Pick<Props, 'progress'>) => (
  <>
    <div>Running...</div>
    {progress && (
      <>
        <Meter share={progress.count / progress.total} />
        <Muted>
          Processing rep {progress.count}/{progress.total} •{' '}
          {progress.rep.full_name || progress.rep.email || progress.rep.id}
        </Muted>
      </>
    )}
  </>
)

const Counts = ({ outcomes }: { outcomes: BulkOutcome[] }) => (
  <>
    <strong>Processed reps: {outcomes.length}</strong>
    {Object.entries(BULK_OUTCOMES).map(([code, label]) => {
      // Outcomes that did not occur are listed with 0, except for the missing answers, which
      // appear only when there are some.
      const count = outcomes.filter((outcome) => outcome === code).length
      return (
        (count > 0 || code !== 'unanswered') && (
          <div key={code}>
            {label}: {count}
          </div>
        )
      )
    })}
  </>
)
