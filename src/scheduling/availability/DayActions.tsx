/*
 * Offers the ways to close slots of one day: a menu of actions, an editor for the available
 * window, and a button that closes the whole day directly. The menu and the editor only set a
 * choice, for which ChoiceDialog collects times and then runs applyDayAction. The direct button
 * runs that same function without a dialog. Both routes share one way of reporting success and of
 * signalling a slot refresh.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { TimeField } from '@/core/dates/TimeField'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { RowMenu } from '@/core/ui/table/RowMenu'
import { signalSlotsRefresh } from '@/services/shared/slotsRefresh'
import { type DayActionMode, spanOf } from '../shared/dayActions'
import { applyDayAction, type DayScope, targetsOf } from './slotChanges'

interface Choice {
  mode: DayActionMode
  title: string
  /**
   * Labels of the times to ask for, by position: the first fills first and the second fills
   * second. An empty list means that the action needs no time.
   */
  fields: string[]
  label: string
  failure: string
}

const DAY_TEXTS = { label: 'Day availability updated', failure: 'Failed to update day availability.' }
const MENU: Choice[] = [
  { mode: 'close-day', title: 'Close entire day', fields: [], ...DAY_TEXTS },
  { mode: 'close-after', title: 'Close rest of day', fields: ['From time'], ...DAY_TEXTS },
  { mode: 'close-before', title: 'Close before time', fields: ['Until time'], ...DAY_TEXTS },
  { mode: 'keep-range', title: 'Keep only time range', fields: ['Start time', 'End time'], ...DAY_TEXTS },
]
/**
 * Has the same mode as the last menu entry, so the code below recognises it by identity and not by
 * mode. A copy of this object would be treated as an ordinary menu choice.
 */
const WINDOW: Choice = {
  mode: 'keep-range',
  title: 'Edit available window',
  fields: ['Start', 'End'],
  label: 'Available window updated',
  failure: 'Failed to update available window.',
}
/**
 * The summary that applyDayAction returns is shown as it is.
 */
const reporting = { successText: (summary: string) => summary, onSettled: signalSlotsRefresh }

export function DayActions({ scope }: { scope: DayScope }) {
  const [choice, setChoice] = useState<Choice>()
  // Closing a whole day asks for no times, so both are left blank. The label differs from the
  // menu's, which lets the summary tell the two routes apart.
  const closing = useAction({
    mutationFn: () =>
      applyDayAction({ mode: 'close-day', first: '', second: '' }, scope, { ...DAY_TEXTS, label: 'Close day applied' }),
    ...reporting,
  })
  // For the window editor only. Its suggested times and its employees are thus worked out from
  // free slots, while the menu's actions receive every entry of the scope.
  const free = { ...scope, entries: scope.entries.filter(({ booked }) => !booked) }
  return (
    <>
      <Row>
        <RowMenu
          asButton
          label="Day"
          actions={MENU.map((one) => ({
            label: one.fields.length ? `${one.title}…` : one.title,
            onClick: () => setChoice(one),
          }))}
        />
        <Button variant="outlined" onClick={() => setChoice(WINDOW)}>
          Edit Available Window…
        </Button>
        <Button variant="outlined" color="error" disabled={closing.isPending} onClick={() => closing.run()}>
          Close day
        </Button>
      </Row>
      <FailureAlert error={closing.error} fallback={DAY_TEXTS.failure} />
      {choice && (
        <ChoiceDialog choice={choice} scope={choice === WINDOW ? free : scope} onClose={() => setChoice(undefined)} />
      )}
    </>
  )
}

/**
 * Unmounted when the choice is cleared, so typed times are forgotten and the next opening starts
 * from the defaults again.
 */
function ChoiceDialog({ choice, scope, onClose }: { choice: Choice; scope: DayScope; onClose: () => void }) {
  const isWindow = choice === WINDOW
  // The window starts at the span of the free slots, or at 09:00 to 17:00 if there is none. The
  // other choices start at 13:00 and 16:00, of which a choice with one field shows only 13:00.
  const [times, setTimes] = useState(
    isWindow ? (spanOf(scope.entries) ?? { first: '09:00', second: '17:00' }) : { first: '13:00', second: '16:00' },
  )
  const action = useAction({
    // Both times are passed on whatever the form shows: closing the rest of the day from 13:00
    // also carries the unseen 16:00.
    mutationFn: () => applyDayAction({ mode: choice.mode, ...times }, scope, choice),
    ...reporting,
  })
  // Blocks only the window editor, for which a scope without target employees leaves nothing to
  // apply.
  const hasNobody = isWindow && !targetsOf(scope).length
  return (
    <FormDialog
      title={choice.title}
      maxWidth="xs"
      action={action}
      failureText={choice.failure}
      submitLabel="Apply"
      submitDisabled={hasNobody || (choice.fields.length === 1 && !times.first)}
      onSubmit={() => action.run(undefined, { onSuccess: onClose })}
      onClose={onClose}
    >
      <Muted>
        {hasNobody
          ? 'No employees selected/visible for this day.'
          : `Target: ${scope.employeeId ? 'current employee' : 'all visible employees'} on ${scope.date}.`}
      </Muted>
      <AutoGrid min={140}>
        {choice.fields.map((label, index) => {
          // Ties a field to its time by position, so the start label has to stay first in the
          // list.
          const name = index ? 'second' : 'first'
          return (
            <TimeField
              key={label}
              label={label}
              value={times[name]}
              onChange={({ target }) => setTimes({ ...times, [name]: target.value })}
            />
          )
        })}
      </AutoGrid>
      {isWindow && (
        <Muted>We will keep only the free slots that start within this range. Booked time is never touched.</Muted>
      )}
    </FormDialog>
  )
}
