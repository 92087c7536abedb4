import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { formatDateTime } from '@/core/dates/formatDate'
import { EmptyState } from '@/core/ui/EmptyState'
import { type Load, Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import type { SiteCheckpoint } from './websiteRecords'

interface Props {
  /** Of `checkpointsQuery`. */
  query: Load<SiteCheckpoint[]>
  /** The host's buttons for one checkpoint. */
  actions: (checkpoint: SiteCheckpoint) => ReactNode
}

export const checkpointTime = (checkpoint?: SiteCheckpoint | null) =>
  checkpoint?.created_at ? formatDateTime(checkpoint.created_at) : '—'

function author({ created_by_name: name, created_by_email: email }: SiteCheckpoint): string {
  return name && email ? `${name} (${email})` : name || email || 'Unknown'
}

function CheckpointListItem({ checkpoint, children }: { checkpoint: SiteCheckpoint; children: ReactNode }) {
  const name = checkpoint.name || `Checkpoint #${checkpoint.id}`
  return (
    <Card variant="outlined" role="group" aria-label={name} sx={{ p: 1.5, overflowWrap: 'anywhere' }}>
      <Typography sx={{ fontWeight: 700 }}>{name}</Typography>
      <Muted variant="caption" component="p">
        {checkpointTime(checkpoint)} • {Number(checkpoint.page_count) || 0} page(s)
      </Muted>
      <Muted variant="caption" component="p">
        Saved by: {author(checkpoint)}
      </Muted>
      {checkpoint.note && (
        <Typography variant="body2" sx={{ mt: 0.5, whiteSpace: 'pre-line' }}>
          {checkpoint.note}
        </Typography>
      )}
      <Row sx={{ mt: 1 }}>{children}</Row>
    </Card>
  )
}

export function CheckpointList({ query, actions }: Props) {
  const item = (checkpoint: SiteCheckpoint) => (
    <CheckpointListItem key={checkpoint.id} checkpoint={checkpoint}>
      {actions(checkpoint)}
    </CheckpointListItem>
  )
  return (
    <Loaded query={query} what="checkpoints" rows={2}>
      {(checkpoints) =>
        checkpoints.length ? checkpoints.map(item) : <EmptyState>No checkpoints saved yet.</EmptyState>
      }
    </Loaded>
  )
}
