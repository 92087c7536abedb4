/*
 * Shows one department's training set rules as chips in a card, with a button that asks the server
 * to sync that department. The answer of a sync is written into the assignment state passed in by
 * the parent, under the department's id, and is read back from there on the next render. That way
 * the result note does not depend on this card staying mounted.
 */
import Button from '@mui/material/Button'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { ChipRow } from '../content/ChipRow'
import { Note } from '../content/Note'
import { type DepartmentRuleGroup, syncResultText } from './assignment'
import { afterAssigning, assignmentsApi } from './assignmentsApi'
import type { AssignmentState } from './useAssignmentState'

export function DepartmentAssignmentGroup({ group, state }: { group: DepartmentRuleGroup; state: AssignmentState }) {
  // Switched-off rules stay visible as chips but do not count here. With three rules of which one
  // is active this is 1; at 0 the sync button is disabled.
  const activeCount = group.rules.filter(({ is_active }) => is_active).length
  // Undefined until a sync of this department has succeeded, and then no note is drawn.
  const result = state.syncResults[group.id]
  const sync = useAction({
    mutationFn: assignmentsApi.syncDepartment,
    invalidates: afterAssigning,
    isRepeatable: true,
    successText: ({ message }) => message || 'Department training assignments synced.',
    // The updater form merges into the latest results, so two departments that finish syncing
    // close together do not wipe out each other's answers.
    onSuccess: (answer, id) => state.setSyncResults((results) => ({ ...results, [id]: answer })),
  })

  return (
    <SectionCard
      title={group.name}
      description={`${activeCount} active training set rule(s)`}
      actions={
        <Button
          size="small"
          variant="outlined"
          disabled={!activeCount || sync.isPending}
          onClick={() => sync.run(group.id)}
        >
          {sync.isPending ? 'Syncing...' : 'Sync department'}
        </Button>
      }
    >
      <ChipRow>
        {group.rules.map(({ id, training_set_name, is_active }) => (
          <StatusChip
            key={id}
            color={is_active ? 'success' : 'default'}
            label={`${training_set_name || 'Training set'}${is_active ? '' : ' · no longer assigned'}`}
          />
        ))}
      </ChipRow>
      <FailureAlert of={sync} fallback="Unable to sync department training assignments." />
      {result && <Note severity="success">{syncResultText(result)}</Note>}
    </SectionCard>
  )
}
