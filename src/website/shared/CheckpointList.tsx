/*
 * Lists a site's checkpoints as cards, once `Loaded` hands over the loaded rows. The host supplies
 * the buttons through `actions`, so the list itself neither restores nor changes a checkpoint.
 */
import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { localizedTime } from '@/core/i18n/localizedTime'
import { checkpointTexts } from '@/core/i18n/resources/en/management.checkpoints'
import { fill, useTexts } from '@/core/i18n/useTexts'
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

/**
 * A dash stands in for a missing checkpoint as well as for one without a time.
 */
export const checkpointTime = (checkpoint?: SiteCheckpoint | null) =>
  checkpoint?.created_at ? localizedTime(checkpoint.created_at) : '—'

/**
 * With both parts the result reads `name (email)`, with one of them just that one. With neither it
 * is empty, and the card names an unknown author.
 */
function authorOf({ created_by_name: name, created_by_email: email }: SiteCheckpoint) {
  return name && email ? `${name} (${email})` : name || email
}

function CheckpointListItem({ checkpoint, children }: { checkpoint: SiteCheckpoint; children: ReactNode }) {
  const texts = useTexts(checkpointTexts)
  // An unnamed checkpoint is called by its id, and the same words label the group for screen
  // readers.
  const name = checkpoint.name || fill(texts.numbered, { id: checkpoint.id })
  // A page count that is missing or not a number shows as 0. `pre-line` keeps the line breaks
  // typed into the note.
  return (
    <Card variant="outlined" role="group" aria-label={name} sx={{ p: 1.5, overflowWrap: 'anywhere' }}>
      <Typography sx={{ fontWeight: 700 }}>{name}</Typography>
      <Muted variant="caption" component="p">
        {checkpointTime(checkpoint)} • {fill(texts.pageCount, { count: Number(checkpoint.page_count) || 0 })}
      </Muted>
      <Muted variant="caption" component="p">
        {fill(texts.savedBy, { author: authorOf(checkpoint) || texts.unknownAuthor })}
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
  const texts = useTexts(checkpointTexts)
  // The key sits on the card and not on the host's buttons, as the card is what `map` returns.
  const item = (checkpoint: SiteCheckpoint) => (
    <CheckpointListItem key={checkpoint.id} checkpoint={checkpoint}>
      {actions(checkpoint)}
    </CheckpointListItem>
  )
  return (
    <Loaded query={query} what={texts.list} failureText={texts.listNotLoaded} rows={2}>
      {(checkpoints) => (checkpoints.length ? checkpoints.map(item) : <EmptyState>{texts.empty}</EmptyState>)}
    </Loaded>
  )
}
