/*
 * Turns one assigned training set into a card: its status, its required progress, and a numbered
 * row for each item. Nothing is fetched or stored here. The assignment comes down from the page,
 * and onOpen is handed through to the rows, so an item opened in a row reaches the state from
 * which the page picks a dialog.
 */
import { memo } from 'react'
import { countOf } from '@/core/format'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { ChipRow } from '../content/ChipRow'
import { DividedList } from '../content/DividedList'
import { Note } from '../content/Note'
import { ProgressLine } from '../content/ProgressLine'
import { progressChip, requiredProgressOf } from '../content/progress'
import { shorten } from '../shorten'
import type { MyAssignment } from './myTrainingApi'
import { TrainingItemRow } from './TrainingItemRow'
import type { OpenItem } from './useItemActions'

interface Props {
  assignment: MyAssignment
  onOpen: (open: OpenItem) => void
}

/**
 * The page passes its state setter as onOpen, which keeps its identity between renders. So memo
 * can skip a card as long as its assignment is the same object; an inline function there would
 * defeat that.
 */
export const AssignmentCard = memo(function AssignmentCard({ assignment, onOpen }: Props) {
  const { assignment_id, status, source_type } = assignment
  // An empty name falls back as well as a missing one, since the card is also labelled by it.
  const title = assignment.training_set_name || 'Training set'
  const items = assignment.items ?? []
  // The chip and the progress line share this one percent, so they cannot disagree.
  const { percent, label } = requiredProgressOf(items)

  return (
    <SectionCard
      role="article"
      aria-label={title}
      title={title}
      description={shorten(assignment.description, 180) || 'Complete the assigned training items below.'}
      actions={
        <>
          <StatusChip color={status === 'completed' ? 'success' : 'info'} label={`${percent}% complete`} />
          <StatusChip {...progressChip(status)} />
        </>
      }
    >
      <ProgressLine label="Required progress" text={label} percent={percent} />
      <ChipRow>
        <StatusChip label={countOf(items.length, 'item')} />
        <StatusChip label={source_type === 'department' ? 'Department assigned' : 'Direct assignment'} />
      </ChipRow>
      {items.length ? (
        <DividedList label="Items">
          {items.map((item, index) => (
            <TrainingItemRow
              key={item.id}
              assignmentId={assignment_id}
              item={item}
              position={index + 1}
              onOpen={onOpen}
            />
          ))}
        </DividedList>
      ) : (
        <Note severity="warning">
          This training set has no items yet, so there is nothing to start. Ask your manager to add videos, documents,
          acknowledgements, or quizzes in Training Sets.
        </Note>
      )}
      <Note>
        Training status uses only Not started, In progress, and Completed. Failed quiz attempts keep the training in
        progress until you pass.
      </Note>
    </SectionCard>
  )
})
