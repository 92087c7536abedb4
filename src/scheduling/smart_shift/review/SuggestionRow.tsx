import Box from '@mui/material/Box'
import Checkbox from '@mui/material/Checkbox'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import type { ShiftSuggestion } from '../../shared/smartShiftRecords'
import { describeConflicts } from '../notices'
import type { PlannerInput } from '../usePlannerInput'
import { suggestionSpan } from './suggestionGroups'

interface Props {
  suggestion: ShiftSuggestion
  input: PlannerInput
  isSelected: boolean
  onSelect: (isOn: boolean) => void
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

export function SuggestionRow({ suggestion, input, isSelected, onSelect }: Props) {
  const { recruiter_id, score, coverage_id, location_id, conflicts, reasons } = suggestion
  const [name, span, warnings] = [input.nameOf(recruiter_id), suggestionSpan(suggestion), describeConflicts(conflicts)]
  const department = input.departments.find(({ id }) => id === Number(location_id))
  return (
    <Box sx={{ ...rowSx, borderColor: warnings ? 'warning.main' : 'divider' }}>
      <Checkbox
        size="small"
        checked={isSelected}
        onChange={({ target }) => onSelect(target.checked)}
        slotProps={{ input: { 'aria-label': `${name}, ${span}` } }}
      />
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
    </Box>
  )
}
