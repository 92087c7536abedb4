/*
 * Shows an item's video with a card below it that tells how much has been counted.
 * useTrackedPlayback runs the embed and hands over reports; each goes on to onProgress, and the
 * percentage in the answer is displayed until the item's own record changes. The same percentage
 * decides the chip, the meter and whether a note appears once the video has ended.
 */
import Box from '@mui/material/Box'
import { useRef, useState } from 'react'
import { Meter } from '@/core/ui/figures/BarList'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import type { TrainingItem, TrainingItemProgress } from '../content/item'
import { Note } from '../content/Note'
import { WATCHED_ENOUGH } from '../content/progress'
import { useTrackedPlayback, type VideoProgressReport, wholeSeconds } from './useTrackedPlayback'

interface Props {
  trainingItem: TrainingItem
  /** Resolves to the back end's answer, or to nothing when the report failed. */
  onProgress: (report: VideoProgressReport) => Promise<{ progress?: TrainingItemProgress } | undefined>
}

/**
 * With 150 seconds watched and a position of 125 this gives “3 min counted · resumes near 2:05”.
 * At position 0 the part about resuming is left out.
 */
function countedText(progress: TrainingItem['progress']): string {
  const [watched, position] = [wholeSeconds(progress?.watched_seconds), wholeSeconds(progress?.last_position_seconds)]
  const counted = watched ? `${Math.round(watched / 60)} min counted` : 'No watch time counted yet'
  const clock = `${Math.floor(position / 60)}:${String(position % 60).padStart(2, '0')}`
  return position ? `${counted} · resumes near ${clock}` : counted
}

/** The percentage is the back end's alone: dragging the playhead is not watching. */
export function TrackedVideoPlayer({ trainingItem, onProgress }: Props) {
  const itemPercent = trainingItem.progress?.progress_percent ?? 0
  // An answer's figure holds until the item itself brings a new one.
  const [answered, setAnswered] = useState<{ percent: number; overItemPercent: number }>()
  // Follows the last report sent, so the first heartbeat of a replay takes the note away again.
  const [hasEnded, setHasEnded] = useState(false)
  // Kept in a ref because answers that arrive in later renders must compare against the same
  // counters, and changing them needs no render.
  const reports = useRef({ sent: 0, shown: 0 }).current
  const { box, canEmbed, hasFailed } = useTrackedPlayback(trainingItem, async (report) => {
    // The number is taken before the wait, so it keeps the order of sending whatever the order of
    // answers.
    const number = ++reports.sent
    setHasEnded(report.event_type === 'ended')
    // A failed report resolves to nothing; the empty object then ends at the check below, and the
    // figure on display stays.
    const { progress } = (await onProgress(report)) ?? {}
    // If reports 3 and 4 are under way and 4 is answered first, `shown` becomes 4 and the late
    // answer to 3 is dropped, so the figure does not jump back.
    if (typeof progress?.progress_percent !== 'number' || number < reports.shown) return
    reports.shown = number
    setAnswered({ percent: progress.progress_percent, overItemPercent: itemPercent })
  })
  // With the item at 40 and an answer of 55, 55 is shown. Once the item is reloaded with 60, the
  // stored 40 no longer matches and 60 takes over.
  const percent = answered?.overItemPercent === itemPercent ? answered.percent : itemPercent
  const isEnough = percent >= WATCHED_ENOUGH

  return (
    <>
      <Box sx={frameSx}>
        <div ref={box} />
        {(hasFailed || !canEmbed) && (
          <Box
            role="alert"
            sx={{ display: 'grid', placeItems: 'center', p: 3, textAlign: 'center', bgcolor: 'inherit' }}
          >
            {canEmbed
              ? 'The video could not be loaded. Close the player and try again. If that does not help, ask your manager to check its link.'
              : 'This video cannot be played here. Ask your manager to check its link.'}
          </Box>
        )}
      </Box>
      <SectionCard
        title="Tracked watch progress"
        description={countedText(trainingItem.progress)}
        actions={
          <>
            <StatusChip
              color={isEnough ? 'success' : 'info'}
              label={isEnough ? 'Completion ready' : 'Watching required'}
            />
            <strong>{`${Math.round(percent)}%`}</strong>
          </>
        }
      >
        {hasEnded && !isEnough && (
          <Note role="status">
            Not all of the video was counted: skipped parts do not count, and each stop costs a few seconds. Play it
            again until this says “Completion ready”.
          </Note>
        )}
        <Meter share={percent / 100} tone={isEnough ? 'success' : 'primary'} />
        <Muted variant="caption">
          Progress is counted by playback heartbeat while this video is playing in Korvanta. Skipping ahead alone does
          not complete the item.
        </Muted>
      </SectionCard>
    </>
  )
}

/**
 * The last rule stretches the player's div, whatever the provider puts inside it and the alert
 * over the same area. The alert comes later in the markup, so it covers the player.
 */
const frameSx = {
  position: 'relative',
  flex: 'none',
  width: '100%',
  maxHeight: '50vh',
  aspectRatio: '16 / 9',
  overflow: 'hidden',
  borderRadius: 1,
  color: 'common.white',
  bgcolor: 'common.black',
  '& > div, & > div > *': { position: 'absolute', inset: 0, width: '100%', height: '100%', border: 0 },
}
