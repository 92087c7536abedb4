/*
 * Holds the state of My Time and hands it to the header, the cards, the drawer and the dialog. The
 * chosen shift decides the current one, which in turn feeds the attestation queue, the clock and
 * the break status, so the hooks run in that order. Choosing a shift in the history goes back into
 * that choice and starts the chain again. The clock is drawn at once, while the heavier parts
 * arrive through dynamic imports.
 */
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import useEventCallback from '@mui/utils/useEventCallback'
import { useQuery } from '@tanstack/react-query'
import { Suspense, useDeferredValue, useState } from 'react'
import { dayIn } from '@/core/dates/formatDate'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { lazyDialog } from '@/core/ui/lazyDialog'
import { optionalPart } from '@/core/ui/optionalPart'
import { isSignedInAsManager } from '../frame/storedUser'
import { useAttestationQueue } from './attestations/useAttestationQueue'
import { breakStatusOf } from './breaks/breakStatus'
import { ClockProblems } from './clock/ClockProblems'
import { CurrentShiftCard } from './clock/CurrentShiftCard'
import { OpenShiftNotice } from './clock/OpenShiftNotice'
import { useClock } from './clock/useClock'
import { type ShiftChoice, useCurrentShift } from './clock/useCurrentShift'
import { MyTimeHeader } from './MyTimeHeader'
import { useShiftDrawer } from './shifts/useShiftDrawer'
import { myTimeSummaryQuery } from './timeClockApi'

/**
 * These wrappers belong at module level: made during a render, they would be new components each
 * time and lose their state. Whatever loads this way needs a Suspense boundary above it.
 */
const WeekSummaryCard = optionalPart(async () => (await import('./WeekSummaryCard')).WeekSummaryCard)
const TimeHistoryCard = optionalPart(async () => (await import('./history/TimeHistoryCard')).TimeHistoryCard)
const SwapApprovalsToggle = optionalPart(async () => (await import('../swaps/SwapApprovalsToggle')).SwapApprovalsToggle)
const MyShiftDrawer = lazyDialog(async () => (await import('./shifts/MyShiftDrawer')).MyShiftDrawer)
const AttestationDialog = lazyDialog(async () => (await import('./attestations/AttestationDialog')).AttestationDialog)

const columnsSx = { display: 'grid', gap: 2, gridTemplateColumns: { xs: '100%', lg: '3fr 2fr' } }

export function MyTimePanel() {
  const [choice, setChoice] = useState<ShiftChoice>()
  // Remembers which shift was collapsed and not a plain yes or no, so that another shift shows up
  // open.
  const [collapsedFor, setCollapsedFor] = useState<{ shiftId?: number }>()
  const current = useCurrentShift(choice)
  const summary = useQuery(myTimeSummaryQuery)
  const attestations = useAttestationQueue(current)
  // A phone at the counter is shared.
  const name = useCurrentUser().user?.full_name ?? ''
  // The clock receives the function that opens the attestation queue, which is why the queue is
  // set up before it.
  const clock = useClock(current, name, attestations.open)
  const drawer = useShiftDrawer()
  // The clock comes first on a slow connection: the code of the figures, the date pickers and the table follows it.
  const hasClock = useDeferredValue(current.hasLoaded || current.query.isError, false)

  // A failed load counts as having a clock above, so the week and the history still appear when
  // the current shift cannot be fetched.
  const { shift, now } = current
  // Stays undefined without a shift. Until the summary brings the policy, the required break
  // counts as 0 minutes.
  const status = shift && breakStatusOf(shift, summary.data?.policy?.required_break_minutes ?? 0, now)
  // The undefined test is needed because without a shift both ids are undefined and would match by
  // themselves. If shift 7 was collapsed and shift 8 becomes current, 8 differs from 7 and the
  // card is open.
  const isCollapsed = collapsedFor !== undefined && collapsedFor.shiftId === shift?.id
  // The callback keeps its identity between renders, so passing it to the history card gives that
  // card no new prop.
  const chooseShift = useEventCallback((chosen: ShiftChoice) => {
    // The time makes a repeated choice of the same shift a different value from the one before.
    setChoice({ ...chosen, at: Date.now() })
    // Opens the card again, or choosing the shift that was collapsed would show nothing new.
    setCollapsedFor(undefined)
    window.scrollTo({ top: 0 })
  })

  // The drawer and the dialog are mounted just while there is a tab or a queue, so emptying either
  // closes it. Their Suspense boundaries are their own and have no fallback, which leaves the page
  // in place while their code loads.
  return (
    <Stack useFlexGap spacing={2}>
      <MyTimeHeader name={name} current={current} status={status} clock={clock} drawer={drawer} />
      <ClockProblems clock={clock} current={current} />
      <OpenShiftNotice clock={clock} current={current} />
      <Box sx={columnsSx}>
        <CurrentShiftCard
          current={current}
          status={status}
          clock={clock}
          isCollapsed={isCollapsed}
          onToggle={() => setCollapsedFor(isCollapsed ? undefined : { shiftId: shift?.id })}
        />
        <Suspense fallback={<LoadingRows label="Loading this week" rows={1} height={200} />}>
          {hasClock && <WeekSummaryCard summary={summary} />}
        </Suspense>
      </Box>
      <Suspense fallback={<LoadingRows label="Loading time history" rows={1} height={200} />}>
        {hasClock && <TimeHistoryCard today={dayIn(now)} zone={shift?.timezone} onChoose={chooseShift} />}
        {hasClock && isSignedInAsManager() && <SwapApprovalsToggle />}
      </Suspense>

      <Suspense>{drawer.tab && <MyShiftDrawer drawer={drawer} onClose={drawer.close} />}</Suspense>
      <Suspense>
        {attestations.queue.length > 0 && (
          <AttestationDialog
            shiftId={attestations.shiftId}
            queue={attestations.queue}
            onAnswered={attestations.moveOn}
            onClose={attestations.clear}
          />
        )}
      </Suspense>
    </Stack>
  )
}
