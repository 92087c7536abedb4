/*
 * Draws one employee's progress through one training set: the overall status and required count, a
 * progress bar, and a numbered line per item. The card works out the figures for the whole row,
 * and each line picks its chips from its own item. Nothing here keeps state or changes data.
 */
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { ChipRow } from '../content/ChipRow'
import { DividedList } from '../content/DividedList'
import { itemKindLabel } from '../content/item'
import { ProgressLine } from '../content/ProgressLine'
import { isRequired, progressChip } from '../content/progress'
import { attemptChip, completionPercent, type ProgressItem, type TrainingProgressRow } from './assignment'

export function TrainingProgressCard({ row }: { row: TrainingProgressRow }) {
  // Taken from the row's counts when it has required items, otherwise from the items themselves. A
  // set with optional items only can therefore read "0/0 required" beside a bar that still moves.
  const percent = completionPercent(row)
  // Everything except "department" reads as manual, a missing source type included.
  const source = row.source_type === 'department' ? 'Department assignment' : 'Manual assignment'
  return (
    <SectionCard
      role="article"
      aria-label={`${row.employee_name}: ${row.training_set_name}`}
      title={row.employee_name}
      description={[row.training_set_name, row.department || 'Unassigned', source].join(' · ')}
      actions={
        <>
          <StatusChip {...progressChip(row.status)} />
          <StatusChip label={`${row.completed_required_count ?? 0}/${row.required_item_count ?? 0} required`} />
        </>
      }
    >
      <ProgressLine label="Required completion" text={`${percent}%`} percent={percent} />
      <DividedList label="Items">
        {row.items?.map((item, index) => (
          <ItemLine key={item.id} item={item} position={index + 1} />
        ))}
      </DividedList>
    </SectionCard>
  )
}

/**
 * The position is the place in the received list, counted from 1, so the numbering follows the
 * order in which the items arrive.
 */
function ItemLine({ item, position }: { item: ProgressItem; position: number }) {
  // May be absent even for a quiz; the line then says "0 attempt(s)" and leaves out the outcome
  // chip.
  const attempts = item.quiz_attempts
  // Attempt chips hang on the item type, so other kinds of item show their progress status alone.
  const isQuiz = item.item_type === 'quiz'
  return (
    <Row component="li" sx={{ columnGap: 1.5 }}>
      <StatusChip color="primary" label={String(position)} />
      <Box sx={{ flex: '1 1 160px', minWidth: 0 }}>
        <Typography variant="body2" sx={{ fontWeight: 600, overflowWrap: 'anywhere' }}>
          {item.display_title}
        </Typography>
        <Muted variant="caption" component="p">
          {itemKindLabel(item.item_type)} · {isRequired(item) ? 'Required' : 'Optional / informational'}
        </Muted>
      </Box>
      <ChipRow>
        {isQuiz && <StatusChip label={`${attempts?.attempt_count ?? 0} attempt(s)`} />}
        {isQuiz && attempts?.latest_attempt && <StatusChip {...attemptChip(attempts.latest_attempt)} />}
        <StatusChip {...progressChip(item.progress?.status)} />
      </ChipRow>
    </Row>
  )
}
