/*
 * Shows the training progress list with summary figures above it. The refresh button, the figures
 * and the paged records all work from the one progress list that the admin object supplies, so
 * this tab holds no state and starts no query of its own. Each loaded row becomes a progress card.
 */
import { NO_VALUE } from '@/core/format'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Section } from '@/core/ui/layout/SectionCard'
import { RefreshListButton } from '../admin/listControls'
import { PagedRecords } from '../admin/PagedRecords'
import type { TabProps } from '../admin/useTrainingAdmin'
import { Note } from '../content/Note'
import { TrainingProgressCard } from './TrainingProgressCard'

/**
 * Each entry holds the key in the summary, the label and the hint, in display order. "as const"
 * keeps the keys as literal types, so a summary can be indexed with them without a cast.
 */
const FIGURES = [
  ['assignments', 'Assignments', 'Included in current view'],
  ['completed', 'Completed', 'All required items done'],
  ['in_progress', 'In progress', 'Started but incomplete'],
  ['quiz_attempts', 'Quiz attempts', 'Submitted or active attempts'],
  ['failed_quiz_attempts', 'Failed attempts', 'Assignment remains in progress'],
] as const

export function TrainingProgressTab({ admin }: TabProps) {
  const list = admin.lists.progress
  // Before the first answer every figure shows the no-value sign. Once data is there, a figure
  // missing from the summary shows 0, so "not known yet" and "none" stay distinct.
  const { data } = list.query
  return (
    <Section
      title="Training progress"
      description="Review employee progress, required item completion, and quiz attempt outcomes. This page is read-only."
      actions={<RefreshListButton list={list} label="Refresh progress" />}
    >
      <StatGrid>
        {FIGURES.map(([key, label, hint]) => (
          <StatCard key={key} label={label} hint={hint} value={data ? (data.summary?.[key] ?? 0) : NO_VALUE} />
        ))}
      </StatGrid>
      <Note>
        Assignment status remains simple: Not started, In progress, or Completed. Failed quiz attempts do not create a
        separate top-level status.
      </Note>
      <PagedRecords<'progress'>
        list={list}
        what="progress"
        emptyText="No training progress yet. Assign a training set, then employee actions will appear here."
      >
        {(rows) => (
          <AutoGrid min={520} keepEmpty>
            {rows.map((row) => (
              <TrainingProgressCard key={row.assignment_id} row={row} />
            ))}
          </AutoGrid>
        )}
      </PagedRecords>
    </Section>
  )
}
