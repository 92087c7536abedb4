/*
 * Shows the bulk actions for the selected time entries and runs the pressed one. A press may first
 * raise the decision's own question; the shared action then reads stored entries, may ask once
 * more and carries the decision out. Afterwards only the entries that failed stay selected, so
 * another press retries just those. Templates go through their own dialog, which gets the unlocked
 * entries and clears the selection once applied.
 */
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { useQueryClient } from '@tanstack/react-query'
import { useDeferredValue, useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { ask } from '@/core/ui/ask'
import { Row } from '@/core/ui/layout/Row'
import { allTimeEntryQueries } from '../../shared/timeEntriesApi'
import type { TimeEntry } from '../../shared/timeEntry'
import type { EntryIds } from '../useTimeEntries'
import { BreakTemplateDialog } from './BreakTemplateDialog'
import { BULK_DECISIONS, type BulkDecision, decideAll, decidedText, failureOf, selectionText } from './bulkDecisions'

interface Props {
  selected: readonly TimeEntry[]
  onSelect: (ids: EntryIds) => void
}

/**
 * Holds the selection as it was at the press. Clear stays enabled during a run, so the action must
 * not depend on what is selected later.
 */
interface Bulk {
  decision: BulkDecision
  entries: readonly TimeEntry[]
}

export function BulkBar({ selected, onSelect }: Props) {
  const queryClient = useQueryClient()
  const [isChoosingTemplate, setIsChoosingTemplate] = useState(false)
  const bulk = useAction({
    read: ({ decision, entries }: Bulk) => decision.read(entries.filter(decision.isAllowed)),
    async mutationFn({ decision, entries }) {
      const failures = await decideAll(decision, entries)
      // Runs before the throw below, so a partial failure also narrows the selection. Without
      // failures the set is empty and the selection is cleared.
      onSelect(new Set(failures.keys()))
      // Also placed before the throw, because some entries may have changed even though others
      // failed. The refetch is not awaited, so it does not hold up the message.
      void queryClient.invalidateQueries(allTimeEntryQueries)
      const asked = entries.filter(decision.isAllowed)
      // Counts successes among the allowed entries only: 5 selected, 4 of them allowed and 1
      // failed gives 4 - 1 = 3.
      if (failures.size) throw failureOf(decision, asked.length - failures.size, [...failures.values()])
      return decidedText(decision, entries)
    },
    questionBefore: ({ decision, entries }, stored) =>
      decision.questionBefore(entries.filter(decision.isAllowed), stored),
    isRepeatable: true,
    successText: (text) => text,
    failureText: (_error, { decision }) => decision.failureText,
  })
  // The first tick is painted before the bar appears and pushes the table down.
  const isDue = useDeferredValue(selected.length > 0)
  // One entry of a finalized payroll has the whole template refused.
  const adjustable = selected.filter(({ is_locked }) => !is_locked)
  // Compared by identity with the entries of `BULK_DECISIONS`, so only the pressed button shows
  // its spinner and busy label.
  const running = bulk.isPending ? bulk.variables.decision : undefined
  const clear = () => onSelect(new Set())

  // Asks from the entries on screen, before the action reads anything. A decision without such a
  // question runs at once, and a refusal leaves the selection untouched. `selected` belongs to the
  // render of the press, so the answer covers exactly the entries that are then run.
  async function decide(decision: BulkDecision) {
    const question = decision.pressQuestion?.(selected.filter(decision.isAllowed))
    if (!question || (await ask(question))) bulk.run({ decision, entries: selected })
  }

  return (
    <>
      {isDue && selected.length > 0 && (
        <Row sx={{ px: 1.5, py: 1, borderRadius: 1, bgcolor: 'action.hover' }}>
          <Typography role="status" sx={{ flex: '1 1 200px', fontWeight: 600 }}>
            {selectionText(selected)}
          </Typography>
          {BULK_DECISIONS.map((decision) => (
            <Button
              key={decision.label}
              variant={decision.color === 'error' ? 'outlined' : 'contained'}
              color={decision.color}
              disabled={bulk.isPending || !selected.some(decision.isAllowed)}
              loading={decision === running}
              loadingPosition="start"
              onClick={() => decide(decision)}
            >
              {decision === running ? decision.busyLabel : decision.label}
            </Button>
          ))}
          <Button
            variant="outlined"
            disabled={bulk.isPending || !adjustable.length}
            onClick={() => setIsChoosingTemplate(true)}
          >
            Apply template
          </Button>
          <Button onClick={clear}>Clear</Button>
        </Row>
      )}
      {isChoosingTemplate && (
        <BreakTemplateDialog entries={adjustable} onApplied={clear} onClose={() => setIsChoosingTemplate(false)} />
      )}
    </>
  )
}
