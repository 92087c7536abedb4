/*
 * Provides the common frame of a communication card and the chip that tells its priority or
 * category. The caller chooses the text and how many lines of it to show, and adds its own chips
 * and buttons as children below. Both parts branch on the kind of the row.
 */
import Campaign from '@mui/icons-material/CampaignOutlined'
import Description from '@mui/icons-material/DescriptionOutlined'
import PriorityHigh from '@mui/icons-material/PriorityHigh'
import Box from '@mui/material/Box'
import Card from '@mui/material/Card'
import type { ReactNode } from 'react'
import { Heading } from '@/core/ui/layout/Heading'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { clampedTo } from '../shorten'
import { announcementPriorityTone, type Communication } from './communication'

interface Props {
  row: Communication
  /**
   * An empty string leaves the text block out altogether.
   */
  text: string
  /** Without it the text is shown whole. */
  lines?: number
  /**
   * Placed straight into the card's flex column, so a child with an automatic top margin sinks to
   * the bottom edge when the card is stretched.
   */
  children: ReactNode
}

/** What a card shows to both sides: the kind's sign, the title and the beginning of the text. */
export function CommunicationCard({ row, text, lines, children }: Props) {
  // The "pre-line" setting keeps the line breaks of the text, and the zero minimum width lets long
  // words wrap instead of widening the card.
  return (
    <Card
      variant="outlined"
      component="article"
      aria-label={row.title}
      sx={{ display: 'flex', flexDirection: 'column', gap: 1.5, p: 2 }}
    >
      <Box sx={{ display: 'flex', gap: 1.5 }}>
        {row.kind === 'announcement' ? <Campaign color="warning" /> : <Description color="primary" />}
        <Box sx={{ minWidth: 0 }}>
          <Heading variant="subtitle1" sx={clampedTo(2)}>
            {row.title}
          </Heading>
          {text && (
            <Muted sx={{ whiteSpace: 'pre-line', overflowWrap: 'anywhere', ...(lines && clampedTo(lines)) }}>
              {text}
            </Muted>
          )}
        </Box>
      </Box>
      {children}
    </Card>
  )
}

/** An announcement's priority, or a file's category. */
export function KindChip({ row: { kind, priority, category } }: { row: Communication }) {
  // A file without a category gets no chip; every other kind falls through to the priority.
  if (kind === 'file') return category ? <StatusChip color="primary" label={category} /> : null
  // A missing priority is labelled "normal", and only "urgent" adds an icon.
  return (
    <StatusChip
      color={announcementPriorityTone(priority)}
      icon={priority === 'urgent' ? <PriorityHigh color="inherit" /> : undefined}
      label={priority || 'normal'}
    />
  )
}
