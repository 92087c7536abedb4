/*
 * Shows one form field as a list item with its key, type and other marks, and with buttons to
 * move, edit or delete it. It holds no state: each button passes the field to a callback of the
 * parent, which makes the change and renders the list again.
 */
import DeleteOutlined from '@mui/icons-material/DeleteOutlined'
import EditOutlined from '@mui/icons-material/EditOutlined'
import Box from '@mui/material/Box'
import Chip from '@mui/material/Chip'
import Tooltip from '@mui/material/Tooltip'
import Typography from '@mui/material/Typography'
import { memo } from 'react'
import { IconAction } from '@/core/ui/IconAction'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import type { FormField } from '../forms/formTemplate'
import { MoveButtons } from './MoveButtons'
import type { Step } from './withMoved'

interface Props {
  field: FormField
  /**
   * Told by the parent, since a field knows its own place but not how many there are. The first
   * row is recognised by order_index 0, so numbering must start at zero.
   */
  isLast: boolean
  /**
   * The callbacks take the field as an argument so that one function can serve all the rows. They
   * should keep their identity between renders, or memo could not skip the unchanged rows.
   */
  onMove: (field: FormField, step: Step) => void
  onEdit: (field: FormField) => void
  onDelete: (field: FormField) => void
}

/**
 * The border applies only to a row that follows another, so the first has no line above it.
 */
const rowSx = { px: 1.5, py: 1, '& + &': { borderTop: 1, borderColor: 'divider' } }

/** Memoized, since a form may have a hundred of them. */
export const FieldRow = memo(function FieldRow({ field, isLast, onMove, onEdit, onDelete }: Props) {
  const { key, label, type, is_required, order_index, config } = field
  // An empty label falls back to the key. The name is also part of each button's label, which
  // keeps the buttons of different rows apart for screen readers.
  const name = label || key
  // config is loosely typed, so anything but an array counts as no options and the chip is left
  // out.
  const optionCount = Array.isArray(config.options) ? config.options.length : 0
  return (
    <Row component="li" justify="between" sx={rowSx}>
      <Box sx={{ flex: '1 1 220px', minWidth: 0, overflowWrap: 'anywhere' }}>
        <Typography sx={{ fontWeight: 700 }}>{name}</Typography>
        <Row sx={{ gap: 0.5, my: 0.5 }}>
          <Chip size="small" variant="outlined" label={key} sx={{ fontFamily: 'ui-monospace, monospace' }} />
          {is_required && <StatusChip color="error" label="Required" />}
          <StatusChip label={type} />
          {optionCount > 0 && (
            <Tooltip describeChild title="This field has custom options">
              <Chip size="small" variant="outlined" label={`${optionCount} options`} />
            </Tooltip>
          )}
        </Row>
        {config.helper_text && <Muted>{String(config.helper_text)}</Muted>}
      </Box>
      <Row sx={{ gap: 0 }}>
        <MoveButtons name={name} isFirst={order_index === 0} isLast={isLast} onMove={(step) => onMove(field, step)} />
        <IconAction label={`Edit ${name}`} hint="Edit" onClick={() => onEdit(field)}>
          <EditOutlined fontSize="small" />
        </IconAction>
        <IconAction label={`Delete ${name}`} hint="Delete" onClick={() => onDelete(field)}>
          <DeleteOutlined fontSize="small" />
        </IconAction>
      </Row>
    </Row>
  )
})
