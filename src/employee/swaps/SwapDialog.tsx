/*
 * Lets an employee offer one shift for a colleague's and follow the swaps they have asked for. Two
 * queries feed it, the shifts that can be taken and the swaps on record, each steered by one
 * switch of the filter that the parent holds. A submit goes through the shared action: createSwap
 * posts the pair of shifts, announceSwap then asks for the e-mail, and the swap and shift queries
 * are named for invalidation. What is chosen and typed lives here and is gone once the dialog
 * unmounts.
 */
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { isOutcomeUnknown } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { type Option, SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { Section } from '@/core/ui/layout/SectionCard'
import type { Shift } from '@/scheduling/shared/shift'
import { sayError, saySuccess } from '../frame/messages'
import { formatShiftDay, formatShiftMoment, formatShiftTime, shiftHoursLabel } from '../my_time/shifts/myShifts'
import { allMyShiftQueries } from '../my_time/shifts/myShiftsApi'
import { OwnSwapList } from './OwnSwapList'
import { isOwnSwap, isUndecidedSwap, type SwappableShift } from './shiftSwap'
import {
  allSwapQueries,
  createSwap,
  findSwap,
  mySwapsQuery,
  sendSwapEmail,
  swappableShiftsQuery,
} from './shiftSwapsApi'

/**
 * Works on the id that createSwap returns, which may be undefined; no e-mail is asked for then.
 * Both outcomes of the e-mail end in a message and a failure is not passed on, because the swap
 * exists by now and must not look failed.
 */
async function announceSwap(id?: number) {
  if (!id) return
  await sendSwapEmail(id).then(
    () => saySuccess('Swap request e-mail sent!'),
    (error) =>
      sayError(
        isOutcomeUnknown(error)
          ? 'Swap created, but nobody knows whether its e-mail went out.'
          : 'Swap created but e-mail failed.',
      ),
  )
}

/** On the clock of the offered shift, like its own hours: an employee on a journey has another. */
function targetOptions(shifts: readonly SwappableShift[], zone?: string | null): Option<number>[] {
  // A disabled entry fills the empty list, so that the open menu says why there is nothing to
  // pick.
  if (!shifts.length) return [{ value: -1, label: 'No eligible shifts found', disabled: true }]
  return shifts.map(({ id, clock_in, clock_out, recruiter_name }) => {
    const day = formatShiftMoment(clock_in, zone, { month: 'short', day: 'numeric' })
    const hours = `${day} ${formatShiftTime(clock_in, zone)} – ${formatShiftTime(clock_out, zone)}`
    // The id becomes a number here and again where targetId is worked out, so that the strict
    // comparison with chosenId holds.
    return { value: Number(id), label: `${hours} (${recruiter_name})` }
  })
}

interface SwapFilter {
  thisWeekOnly: boolean
  showHistory: boolean
}

interface Props {
  /** The shift that is offered. */
  shift: Shift
  /** Held by the page, so that the two switches outlast the dialog. */
  filter: SwapFilter
  onFilterChange: (filter: SwapFilter) => void
  onClose: () => void
}

export function SwapDialog({ shift, filter, onFilterChange, onClose }: Props) {
  // An empty string means no choice. The choice outlives a change of list: going from month to
  // week may hide it, and going back finds it again.
  const [chosenId, setChosenId] = useState<number | ''>('')
  const [message, setMessage] = useState('')
  const targets = useQuery(swappableShiftsQuery(shift.id, filter.thisWeekOnly ? 'week' : 'month'))
  const swaps = useQuery(mySwapsQuery(filter.showHistory))
  // With the history off, the query still returns decided swaps such as approved or denied ones;
  // this filter then leaves just those that are pending or peer_accepted.
  const own = (swaps.data ?? []).filter((swap) => isOwnSwap(swap) && (filter.showHistory || isUndecidedSwap(swap)))
  const request = useAction({
    mutationFn: createSwap,
    findDone: findSwap,
    onSuccess: announceSwap,
    invalidates: [allSwapQueries, allMyShiftQueries],
    once: true,
  })
  // A shift that the narrower list no longer shows must not be sent unseen.
  const targetId = targets.data?.some(({ id }) => Number(id) === chosenId) ? chosenId : ''

  function submit() {
    if (targetId) request.run({ from_shift_id: shift.id, target_shift_id: targetId, message }, { onSuccess: onClose })
  }

  return (
    <FormDialog
      title="Request Shift Swap"
      subtitle={`${formatShiftDay(shift.date)} · ${shiftHoursLabel(shift)}`}
      maxWidth="xs"
      action={request}
      failureText="Swap failed"
      cancelLabel="Close"
      submitLabel="Submit Swap"
      submitDisabled={!targetId}
      onSubmit={submit}
      onClose={onClose}
    >
      <SwitchField
        label="Limit to this week"
        value={filter.thisWeekOnly}
        onChange={(thisWeekOnly) => onFilterChange({ ...filter, thisWeekOnly })}
      />
      <SelectField<number | ''>
        label="Swap With Shift"
        options={targetOptions(targets.data ?? [], shift.timezone)}
        disabled={!targets.data}
        helperText={targets.isLoading && 'Loading shifts...'}
        value={targetId}
        onChange={setChosenId}
      />
      <FailureAlert of={targets} fallback="Failed to load the shifts to swap with." onRetry={targets.refetch} />
      <TextField
        label="Message (optional)"
        multiline
        rows={2}
        value={message}
        onChange={({ target }) => setMessage(target.value)}
      />
      <SwitchField
        label="Show swap history"
        value={filter.showHistory}
        onChange={(showHistory) => onFilterChange({ ...filter, showHistory })}
      />
      <FailureAlert of={swaps} fallback="Failed to load your swap requests." onRetry={swaps.refetch} />
      {own[0] && (
        <Section title="My Pending Swaps">
          <Stack spacing={1} tabIndex={0} sx={{ maxHeight: 160, overflowY: 'auto' }}>
            <OwnSwapList swaps={own} />
          </Stack>
        </Section>
      )}
    </FormDialog>
  )
}
