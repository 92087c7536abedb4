/*
 * Lists the optional resources shared with the employee, page by page, with a button on each to
 * download its document or open its link. A click runs useResourceOpening, which fetches the file
 * or records the view, and then marks the training queries as stale so that the "New" chips and
 * the unread count catch up. Each row has its own opening state, so one that is pending or has
 * failed leaves the others usable.
 */
import Download from '@mui/icons-material/Download'
import OpenInNew from '@mui/icons-material/OpenInNew'
import SchoolOutlined from '@mui/icons-material/SchoolOutlined'
import Button from '@mui/material/Button'
import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { formatDate } from '@/core/dates/formatDate'
import { useFetchedTab } from '@/core/files/useFetchedTab'
import { countOf } from '@/core/format'
import { EmptyState } from '@/core/ui/EmptyState'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { PagedListFooter } from '@/core/ui/table/PagedListFooter'
import { isDocument } from '../content/asset'
import { DividedList } from '../content/DividedList'
import { ReadinessChip } from '../content/ReadinessChip'
import type { LearningResource } from '../resources/resource'
import { shorten } from '../shorten'
import { ContentRow } from './ContentRow'
import { ACTION_FAILURE, allMyTraining, type MyTraining, myTrainingApi } from './myTrainingApi'
import { OpenFileButton } from './OpenFileButton'

interface Props {
  list: MyTraining['resources']
  onPageChange: (page: number) => void
}

/**
 * The summary may be missing. The total then falls back to the number of items on this page, as it
 * also does for a total of 0. Boolean() matters for the unread count: a bare 0 before && would be
 * drawn as text.
 */
export const LearningResources = ({ list: { items, summary, pagination }, onPageChange }: Props) => (
  <SectionCard
    title="Learning Resources"
    description="Optional materials shared by your manager."
    actions={
      <>
        {Boolean(summary?.unread_count) && <StatusChip color="warning" label={`${summary?.unread_count} new`} />}
        <StatusChip color="info" label={countOf(summary?.resources || items.length, 'resource')} />
      </>
    }
  >
    {items.length ? (
      <DividedList label="Learning Resources">
        {items.map((resource) => (
          <LearningResourceRow key={resource.id} resource={resource} />
        ))}
      </DividedList>
    ) : (
      <EmptyState>No optional learning resources have been shared with you yet.</EmptyState>
    )}
    <PagedListFooter label="learning resources" pagination={pagination} onChange={onPageChange} />
  </SectionCard>
)

/** Opening counts as viewing. A link opens even when that could not be recorded. */
function useResourceOpening({ id, asset }: LearningResource) {
  // The same client that holds the page's lists, needed to have them refetched after an opening.
  const queryClient = useQueryClient()
  // Kept apart from the opening's own error, because a view that was not recorded does not stop
  // the link from opening.
  const [viewError, setViewError] = useState<unknown>()
  // What this function resolves to is what the tab is to show: a fetched document or an address.
  // Clearing the old error first keeps a former failure from standing beside a new try.
  const opening = useFetchedTab(async () => {
    setViewError(undefined)
    try {
      if (isDocument(asset)) return await myTrainingApi.resourceDocument(id)
      // The catch stores the failure and resolves to undefined, so || goes on to the asset's own
      // link. A document has no such way out: its failure rejects and becomes the opening's error.
      return (await myTrainingApi.viewResource(id).catch(setViewError)) || asset?.external_url
    } finally {
      // Runs after a failure too, and is not awaited, so the tab does not wait for the lists to
      // reload.
      void queryClient.invalidateQueries(allMyTraining)
    }
  }, ACTION_FAILURE)
  // A failed opening outranks an unrecorded view, as the row has room for one error.
  return { ...opening, error: opening.error ?? viewError }
}

function LearningResourceRow({ resource }: { resource: LearningResource }) {
  const { asset, category, shared_by, shared_date } = resource
  const opening = useResourceOpening(resource)
  const { open, isPending } = opening
  // A hosted video is not opened by link even if it carries one, and without a link the Open
  // button stays disabled.
  const hasLink = asset?.asset_type !== 'video_hosted' && Boolean(asset?.external_url)

  return (
    <ContentRow
      title={resource.title}
      description={shorten(resource.description, 180)}
      asset={asset}
      plainTile={{ icon: <SchoolOutlined />, label: 'Resource' }}
      latest={opening}
      chips={
        <>
          <StatusChip label={isDocument(asset) ? 'Document' : 'Video link'} />
          {resource.is_new && <StatusChip color="warning" label="New" />}
          {category && <StatusChip color="primary" label={category} />}
          {shared_by && <StatusChip label={`Shared by ${shared_by}`} />}
          {shared_date && <StatusChip label={formatDate(shared_date)} />}
          <ReadinessChip asset={asset} />
        </>
      }
    >
      {isDocument(asset) ? (
        <OpenFileButton asset={asset} startIcon={<Download />} disabled={isPending} onClick={() => open()}>
          Download
        </OpenFileButton>
      ) : (
        <Button
          size="small"
          variant="outlined"
          startIcon={<OpenInNew />}
          disabled={isPending || !hasLink}
          onClick={() => open()}
        >
          Open
        </Button>
      )}
    </ContentRow>
  )
}
