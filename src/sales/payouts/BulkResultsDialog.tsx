import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { Meter } from '@/core/ui/figures/BarList'
import { Muted } from '@/core/ui/Muted'
import { BULK_OUTCOMES, type BulkOutcome, type BulkProgress } from './bulkGeneration'

interface Props {
  /** Undefined while the run is under way. */
  outcomes: BulkOutcome[] | undefined
  progress: BulkProgress | null
  onClose: () => void
}

export const BulkResultsDialog = ({ outcomes, progress, onClose }: Props) => (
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
    <Stack role="status" spacing={1}>
      {outcomes ? <Counts outcomes={outcomes} /> : <Running progress={progress} />}
    </Stack>
  </DetailDialog>
)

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
