/*
 * Loads one stored checkpoint and shows it in a dialog. The outer component queries it by id for
 * the builder's company and moves between loading text, a failure alert with a retry, and the
 * content. The inner component gets the answer only after the query has succeeded and lays out its
 * name, time, note and pages. Neither of them changes the draft.
 */
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import List from '@mui/material/List'
import ListItem from '@mui/material/ListItem'
import ListItemText from '@mui/material/ListItemText'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { checkpointTexts } from '@/core/i18n/resources/en/management.checkpoints'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Heading } from '@/core/ui/layout/Heading'
import { Muted } from '@/core/ui/Muted'
import { checkpointTime } from '@/website/shared/CheckpointList'
import { checkpointQuery } from '@/website/shared/checkpointsApi'
import type { SiteCheckpoint } from '@/website/shared/websiteRecords'
import { useBuilder } from '../state/useBuilder'

export function CheckpointPreviewDialog({ id, onClose }: { id: SiteCheckpoint['id']; onClose: () => void }) {
  const texts = useTexts(checkpointTexts).snapshot
  const { close } = useReadyTexts(kitTexts)
  // The caller hands over an id alone, so name, note and pages all come from this query's answer
  // and not from the list row that was clicked.
  const detail = useQuery(checkpointQuery(useBuilder().companyId, id))
  return (
    <DetailDialog
      title={texts.title}
      maxWidth="md"
      onClose={onClose}
      actions={<Button onClick={onClose}>{close}</Button>}
    >
      {detail.isPending && <Muted role="status">{texts.loading}</Muted>}
      <FailureAlert of={detail} fallback={texts.loadFailed} onRetry={detail.refetch} />
      {detail.isSuccess && <Snapshot checkpoint={detail.data} />}
    </DetailDialog>
  )
}

/**
 * A successful answer may still be null, which is why the reads below use optional chaining and
 * end in the fallback name and the empty-list text.
 */
function Snapshot({ checkpoint }: { checkpoint: SiteCheckpoint | null }) {
  const { snapshot: texts, unnamed } = useTexts(checkpointTexts)
  // Anything but an array counts as no pages, so `map` and `length` below cannot throw. A page
  // without title and slug is named by its position: at place 2 it gets the number 3.
  const pages = Array.isArray(checkpoint?.snapshot?.pages) ? checkpoint.snapshot.pages : []
  return (
    <>
      <div>
        <Typography sx={{ fontWeight: 700 }}>{checkpoint?.name || unnamed}</Typography>
        <Muted variant="caption">{checkpointTime(checkpoint)}</Muted>
        {checkpoint?.note && <Typography sx={{ whiteSpace: 'pre-line' }}>{checkpoint.note}</Typography>}
      </div>
      <Divider />
      <Heading variant="subtitle1">{texts.pages}</Heading>
      <List dense disablePadding tabIndex={0} sx={{ maxHeight: 280, overflowY: 'auto' }}>
        {pages.map(({ title, slug, locale, is_homepage }, place) => (
          <ListItem key={place} disableGutters>
            <ListItemText
              primary={title || slug || fill(texts.page, { number: place + 1 })}
              secondary={`${locale || 'en'} • ${slug || '—'}${is_homepage ? ` • ${texts.homepage}` : ''}`}
            />
          </ListItem>
        ))}
        {!pages.length && <ListItem disableGutters>{texts.empty}</ListItem>}
      </List>
    </>
  )
}
