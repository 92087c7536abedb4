/*
 * Draws one message of a ticket: its sender, its time in the given zone, and its text. It keeps no
 * state; a press on the delete button is passed up through onDelete.
 */
import DeleteOutlined from '@mui/icons-material/DeleteOutlined'
import Box from '@mui/material/Box'
import { alpha } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import { formatInZone } from '@/core/dates/formatInZone'
import { IconAction } from '@/core/ui/IconAction'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import type { TicketMessage } from './supportTicket'

interface Props {
  message: TicketMessage
  zone: string
  /** Written by the reader's own side, which alone may delete it. */
  isOwn: boolean
  /**
   * Blocks the delete button. TicketThread passes the same value to each bubble, so one running
   * deletion blocks them all.
   */
  isBusy: boolean
  onDelete: () => void
}

export function MessageBubble({ message, zone, isOwn, isBusy, onDelete }: Props) {
  // A missing is_deleted counts as not deleted. A deleted message keeps its place as "[deleted]"
  // but loses its button, so it cannot be deleted twice.
  const { sender_type, created_at, body, is_deleted } = message
  // The text keeps the line breaks it was written with, and a very long word is broken so that it
  // cannot widen the bubble.
  return (
    <Box
      sx={({ palette }) => ({
        justifySelf: isOwn ? 'end' : 'start',
        maxWidth: 'min(88%, 680px)',
        px: 1.5,
        py: 1,
        borderRadius: 1,
        bgcolor: isOwn ? alpha(palette.primary.main, 0.16) : 'action.hover',
      })}
    >
      <Row justify="between" sx={{ flexWrap: 'nowrap', minHeight: 28 }}>
        <Muted variant="caption">
          {sender_type} • {formatInZone(created_at, zone)}
        </Muted>
        {isOwn && !is_deleted && (
          <IconAction label="Delete message" edge="end" disabled={isBusy} onClick={onDelete}>
            <DeleteOutlined sx={{ fontSize: 18 }} />
          </IconAction>
        )}
      </Row>
      {is_deleted ? (
        <Muted sx={{ fontStyle: 'italic' }}>[deleted]</Muted>
      ) : (
        <Typography variant="body2" sx={{ whiteSpace: 'pre-wrap', overflowWrap: 'anywhere' }}>
          {body}
        </Typography>
      )}
    </Box>
  )
}
