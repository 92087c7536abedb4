/*
 * Draws a folding list of swap requests as cards, with the buttons that fit each swap. The caller
 * supplies what differs between lists: the query, the texts, the steps and an optional filter. The
 * history switch picks the argument of the query, the filter trims the answer, and Loaded hands
 * the rest to the grid or, if nothing is left, to the empty text.
 */
import Refresh from '@mui/icons-material/Refresh'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { EmptyState } from '@/core/ui/EmptyState'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { IconAction } from '@/core/ui/IconAction'
import { Loaded } from '@/core/ui/Loaded'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { formatShortPunchTime } from '@/time/shared/punchTimes'
import { RecordCard } from '../frame/RecordCard'
import { SwapButtons } from './SwapButtons'
import { SwapShifts } from './SwapShifts'
import { SwapStateChip } from './SwapStatusChip'
import type { ShiftSwapRequest } from './shiftSwap'
import type { mySwapsQuery } from './shiftSwapsApi'
import type { SwapStep } from './swapSteps'

/**
 * The message line is left out when it is null or empty. In a card taller than its content,
 * space-between pushes the buttons to the bottom.
 */
function SwapCard({ swap, steps }: { swap: ShiftSwapRequest; steps: readonly SwapStep[] }) {
  return (
    <RecordCard aria-label={`Swap #${swap.id}`} sx={{ alignContent: 'space-between' }}>
      <div>
        <Row justify="between" sx={{ mb: 1 }}>
          <Muted>
            #{swap.id} • {formatShortPunchTime(swap.created_at)}
          </Muted>
          <SwapStateChip status={swap.status} />
        </Row>
        <SwapShifts swap={swap} />
        <Typography variant="body2">
          <strong>Requester:</strong> {swap.requester_name}
        </Typography>
        {swap.message && (
          <Typography variant="body2">
            <strong>Msg:</strong> {swap.message}
          </Typography>
        )}
      </div>
      <SwapButtons swap={swap} steps={steps} />
    </RecordCard>
  )
}

interface Props {
  title: string
  /**
   * A function and not ready options, because each state of the switch has its own query key.
   */
  query: typeof mySwapsQuery
  texts: { failure: string; empty: string; emptyHistory: string }
  /**
   * Called for each listed swap whenever the list renders, so it must be quick and free of side
   * effects.
   */
  stepsOf: (swap: ShiftSwapRequest) => readonly SwapStep[]
  /** All by default. */
  isListed?: (swap: ShiftSwapRequest) => boolean
}

/** The layout that the employee's and the manager's lists of swaps share. */
export function SwapPanel({ title, query, texts, stepsOf, isListed = () => true }: Props) {
  const [showHistory, setShowHistory] = useState(false)
  // The filter runs in select, so the cache keeps the full answer for other users of the same key;
  // spreading the query keeps options such as a refetchInterval.
  const swaps = useQuery({ ...query(showHistory), select: (list) => list.filter(isListed) })
  return (
    <FoldedSection
      defaultOpen
      title={title}
      actions={
        <IconAction label="Refresh now" loading={swaps.isFetching} onClick={() => swaps.refetch()}>
          <Refresh fontSize="small" />
        </IconAction>
      }
    >
      <SwitchField label="Show history" value={showHistory} onChange={setShowHistory} />
      <Loaded query={swaps} what="swap requests" failureText={texts.failure} rows={3}>
        {(list) =>
          list.length ? (
            <AutoGrid keepEmpty min={320} sx={{ gap: 1.5 }}>
              {list.map((swap) => (
                <SwapCard key={swap.id} swap={swap} steps={stepsOf(swap)} />
              ))}
            </AutoGrid>
          ) : (
            <EmptyState>{showHistory ? texts.emptyHistory : texts.empty}</EmptyState>
          )
        }
      </Loaded>
    </FoldedSection>
  )
}
