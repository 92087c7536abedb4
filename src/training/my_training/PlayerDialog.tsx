/*
 * Plays a tracked video in a dialog and sends its progress to the server. The player calls
 * reportVideoProgress again and again; the answer goes back to it, and a failure becomes a notice
 * above the video. Only the final report updates the dialog's item and the page's lists at once.
 * The smaller steps reach the lists when closing has them refetched.
 */
import Button from '@mui/material/Button'
import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { errorStatus, isOutcomeUnknown, UserError } from '@/core/http/errorMessage'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { ChipRow } from '../content/ChipRow'
import { Note } from '../content/Note'
import { TrackedVideoPlayer } from '../player/TrackedVideoPlayer'
import type { VideoProgressReport } from '../player/useTrackedPlayback'
import { type AssignedItem, allMyTraining, myTrainingApi } from './myTrainingApi'
import { useApplyAnswer } from './useMyTraining'

const NOT_COUNTED =
  'There is no connection, so what you watch now is not counted. Pause the video, and go on once you are online again.'

export function PlayerDialog({ target, onClose }: { target: AssignedItem; onClose: () => void }) {
  const queryClient = useQueryClient()
  const apply = useApplyAnswer()
  // A copy, because target stays as it was when the dialog opened, while the item changes once the
  // video has ended.
  const [item, setItem] = useState(target.item)
  const [error, setError] = useState<unknown>()

  // Not an action: a slow answer must not hold back the next heartbeat.
  async function reportVideoProgress(report: VideoProgressReport) {
    // Ordinary reports leave the item alone, so the player is not handed a new one in the middle
    // of watching.
    const hasEnded = report.event_type === 'ended'
    try {
      const answer = await myTrainingApi.reportVideoProgress(target, report)
      if (hasEnded) {
        // An answer without this item keeps the present one, so the dialog never loses what it
        // shows.
        setItem(answer.assignment?.items?.find(({ id }) => id === item.id) ?? item)
        apply({ assignment: answer.assignment })
      }
      // The next report that succeeds takes the notice away, so it stands only while watching is
      // not being counted.
      setError(undefined)
      return answer
    } catch (failure) {
      // With no status or no known outcome, the employee is told to pause. Other failures are
      // passed on as they are.
      setError(isOutcomeUnknown(failure) || !errorStatus(failure) ? new UserError(NOT_COUNTED) : failure)
      // Resolves instead of rejecting, so the player has to cope with undefined and needs no catch
      // of its own.
      return undefined
    }
  }

  // The dialog goes at once, and the refetch runs on without it.
  function close() {
    onClose()
    void queryClient.invalidateQueries(allMyTraining)
  }

  return (
    <DetailDialog
      maxWidth="md"
      title={item.display_title || 'Training video'}
      subtitle={
        <ChipRow>
          Tracked training video
          <StatusChip color="success" label="Tracked in Korvanta" />
          <StatusChip color="info" label="90% completion threshold" />
        </ChipRow>
      }
      closeLabel="Close video player"
      onClose={close}
      notice={<FailureAlert error={error} fallback="Unable to update video progress." />}
      actions={
        <Button variant="outlined" onClick={close}>
          Close and save progress
        </Button>
      }
    >
      <Note>
        This video is tracked only while it plays inside Korvanta. Closing the player saves progress so you can resume
        later.
      </Note>
      <TrackedVideoPlayer trainingItem={item} onProgress={reportVideoProgress} />
      <Muted>
        Required video items complete after 90% watched. The top-level training status still uses only Not started, In
        progress, and Completed.
      </Muted>
    </DetailDialog>
  )
}
