/*
 * Shows the lists of shifts, leave requests and own swaps one at a time, and opens the dialogs
 * that act on them. The chosen list, the range and the queries come from the drawer object, while
 * the open dialog is local state. A card in ShiftList reports an action with its shift, which is
 * stored and picks the dialog to render. Incoming swap requests stay below whichever list is
 * chosen.
 */
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import { Suspense, useState } from 'react'
import { DateRangeField } from '@/core/dates/DateRangeField'
import { lastDays, period, type RangePreset } from '@/core/dates/dateRange'
import { addDays } from '@/core/dates/formatDate'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { Loaded } from '@/core/ui/Loaded'
import { Section } from '@/core/ui/layout/SectionCard'
import { lazyDialog } from '@/core/ui/lazyDialog'
import type { Shift } from '@/scheduling/shared/shift'
import { OwnSwapList } from '../../swaps/OwnSwapList'
import { ShiftSwapRequestsPanel } from '../../swaps/ShiftSwapRequestsPanel'
import { SwapOptOutSwitch } from '../../swaps/SwapOptOutSwitch'
import { isOwnSwap } from '../../swaps/shiftSwap'
import { LeaveRequestList } from '../leave/LeaveRequestList'
import type { ShiftAction } from './ShiftCard'
import { ShiftList } from './ShiftList'
import type { ShiftDrawer } from './useShiftDrawer'

/**
 * The three dialogs are loaded on demand, and the Suspense around them keeps the lists on screen
 * while their code arrives.
 */
const LeaveDialog = lazyDialog(async () => (await import('../leave/LeaveDialog')).LeaveDialog)
const SwapDialog = lazyDialog(async () => (await import('../../swaps/SwapDialog')).SwapDialog)
const PhotoUploadDialog = lazyDialog(async () => (await import('../photos/PhotoUploadDialog')).PhotoUploadDialog)

/**
 * The values are compared with subTab below, so a renamed value must be changed there too.
 */
const SUB_TABS = [
  { value: 'shifts', label: 'Shifts' },
  { value: 'leave-requests', label: 'Leave requests' },
  { value: 'swaps', label: 'My swap requests' },
] as const

/**
 * Ranges are functions of today, so they stay right on a page left open overnight. "Next 7 days"
 * on May 6 runs to May 13, which with today makes eight dates.
 */
const RANGE_PRESETS: RangePreset[] = [
  { label: 'Past 7 days', range: lastDays(8) },
  { label: 'Today', range: period('day') },
  { label: 'Next 7 days', range: (today) => ({ from: today, to: addDays(today, 7) }) },
  { label: 'This month', range: period('month') },
]

/** The drawer's "My Shift" tab: shifts, leave and swaps, with the dialogs that they open. */
export function MyShiftView({ drawer }: { drawer: ShiftDrawer }) {
  const { subTab } = drawer
  // One value holds both action and shift, so two dialogs cannot be open together. Leave may come
  // without a shift, from the "Request time off" button; swap and photos need one and show nothing
  // without it.
  const [dialog, setDialog] = useState<{ action: ShiftAction; shift?: Shift }>()
  // Clearing the state unmounts the dialog, so the next one starts afresh.
  const close = () => setDialog(undefined)

  return (
    <>
      <SwapOptOutSwitch optOut={drawer.swapOptOut} />
      <SegmentedControl label="List" options={SUB_TABS} value={subTab} onChange={drawer.setSubTab} />
      <Divider />
      {subTab === 'shifts' && (
        <DateRangeField value={drawer.range} onChange={drawer.setRange} presets={RANGE_PRESETS} />
      )}
      {subTab !== 'swaps' && (
        <Button variant="contained" size="large" onClick={() => setDialog({ action: 'leave' })}>
          Request time off
        </Button>
      )}
      {subTab === 'shifts' && <ShiftList drawer={drawer} onAction={(action, shift) => setDialog({ action, shift })} />}
      {subTab === 'leave-requests' && <LeaveRequestList leave={drawer.leave} />}
      {subTab === 'swaps' && (
        <Loaded query={drawer.swaps} what="your swap requests">
          {(swaps) => <OwnSwapList swaps={swaps.filter(isOwnSwap)} />}
        </Loaded>
      )}
      <Divider />
      <Section title="Incoming Swap Requests">
        <ShiftSwapRequestsPanel />
      </Section>

      <Suspense>
        {dialog?.action === 'leave' && (
          <LeaveDialog shift={dialog.shift} balances={drawer.balances.data?.balances} onClose={close} />
        )}
        {dialog?.action === 'swap' && dialog.shift && (
          <SwapDialog
            shift={dialog.shift}
            filter={drawer.swapFilter}
            onFilterChange={drawer.setSwapFilter}
            onClose={close}
          />
        )}
        {dialog?.action === 'photos' && dialog.shift && <PhotoUploadDialog shift={dialog.shift} onClose={close} />}
      </Suspense>
    </>
  )
}
