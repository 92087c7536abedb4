/*
 * Draws one suggested shift of the review as a bordered line with a checkbox and a block of facts.
 * The row works out the time span and the warning text, then hands both to the inner block, which
 * looks up the department and lays out the chips. Selection lives with the caller: a tick goes out
 * through `onSelect` and comes back as `isSelected`. Both components are memoized, so a caller
 * that passes new objects or callbacks on each render loses the benefit.
 */
import Box from '@mui/material/Box'
import Checkbox from '@mui/material/Checkbox'
import { memo, useMemo } from 'react'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import type { Department } from '@/manager/shared/departmentsQuery'
import type { ShiftSuggestion } from '../../shared/smartShiftRecords'
import { describeConflicts } from '../notices'
import { suggestionSpan } from './suggestionGroups'

interface Props {
  suggestion: ShiftSuggestion
  name: string
  departments: readonly Department[]
  isSelected: boolean
  /**
   * Takes a list, although this row sends a list of one, so one handler can serve several
   * suggestions in a single call.
   */
  onSelect: (suggestions: ShiftSuggestion[], isOn: boolean) => void
}

const rowSx = {
  display: 'flex',
  alignItems: 'start',
  gap: 0.5,
  p: 1,
  my: -0.5,
  border: 1,
  borderRadius: 1,
  typography: 'body2',
}

// Neither a tick nor typing into the planner's fields redraws the other rows.
export const SuggestionRow = memo(function SuggestionRow({
  suggestion,
  name,
  departments,
  isSelected,
  onSelect,
}: Props) {
  // Finding a zone's name is slow, and fifty rows are ticked at once.
  const span = useMemo(() => suggestionSpan(suggestion), [suggestion])
  // An empty text counts as no warning: it picks the plain border here and leaves out the warning
  // chip and the warning line below.
  const warnings = describeConflicts(suggestion.conflicts)
  return (
    <Box sx={{ ...rowSx, borderColor: warnings ? 'warning.main' : 'divider' }}>
      <Checkbox
        size="small"
        checked={isSelected}
        onChange={({ target }) => onSelect([suggestion], target.checked)}
        slotProps={{ input: { 'aria-label': `${name}, ${span}` } }}
      />
      <SuggestionFacts {...{ suggestion, name, departments, span, warnings }} />
    </Box>
  )
})

interface FactsProps extends Pick<Props, 'suggestion' | 'name' | 'departments'> {
  span: string
  warnings: string
}

/**
 * Skipped when a tick changes `isSelected`, because that prop is not passed on, and `span` and
 * `warnings` are strings that compare by value.
 */
const SuggestionFacts = memo(function SuggestionFacts({ suggestion, name, departments, span, warnings }: FactsProps) {
  // A missing or non-numeric score is shown as 0.00, and a score of 0.5 as 0.50.
  const { score, coverage_id, location_id, conflicts, reasons } = suggestion
  // The location is converted to a number because the strict comparison would never match a text
  // id. If the list lacks the department, the chip falls back to its number, such as `Department
  // 7`.
  const department = departments.find(({ id }) => id === Number(location_id))
  return (
    <Row justify="between" sx={{ flex: 1, minHeight: 38 }}>
      <Row>
        <b>{name}</b>
        {span}
        <StatusChip label={`Score ${(Number(score) || 0).toFixed(2)}`} />
        <StatusChip label={coverage_id || 'coverage'} />
        {warnings && <StatusChip color="warning" label={`${conflicts?.length} warning(s)`} />}
        {location_id ? <StatusChip label={department?.name || `Department ${location_id}`} /> : null}
      </Row>
      <Muted variant="caption">{reasons?.join(', ') || 'no reasons'}</Muted>
      {warnings && (
        <Muted variant="caption" sx={{ width: '100%' }}>
          {warnings}
        </Muted>
      )}
    </Row>
  )
})
