import Box from '@mui/material/Box'
import { type ReactNode, startTransition } from 'react'
import { EmptyState } from '@/core/ui/EmptyState'
import { Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { PagedListFooter, PageSizeSelect } from '@/core/ui/table/PagedListFooter'
import type { ListName, TrainingRecords } from './trainingApi'
import type { PagedTrainingList } from './useTrainingList'

interface Props<Name extends ListName> {
  list: PagedTrainingList<Name>
  what: string
  emptyText: string
  /** Narrows the loaded page once more. */
  shows?: (item: TrainingRecords[Name]) => boolean
  children: (items: TrainingRecords[Name][]) => ReactNode
}

/** A tab's list in its loading, failed, empty or filled state, over its pages and page size. */
export function PagedRecords<Name extends ListName>({ list, what, emptyText, shows, children }: Props<Name>) {
  const { page, pageSize, onPageChange, onPageSizeChange } = list.paging
  // The press is painted before the cards give way.
  const turnTo = (next: number) => next !== page && startTransition(() => onPageChange(next))
  function resize(size: number) {
    onPageSizeChange(size)
    onPageChange(1)
  }

  return (
    <Loaded query={list.query} what={what} failureText="Unable to load training section.">
      {({ items, pagination }) => {
        const shown = (items ?? []).filter(shows ?? Boolean)
        const hasPages = shown.length > 0 && (pagination?.total ?? 0) > (pagination?.page_size ?? pageSize)
        return (
          <>
            {shown.length ? children(shown) : <EmptyState>{emptyText}</EmptyState>}
            {/* Hidden rather than left out: the footer also leads back from a page that is gone. */}
            <Row justify="end" sx={{ gap: 2, display: hasPages ? 'flex' : 'none' }}>
              <Box sx={{ flex: '1 1 280px' }}>
                <PagedListFooter label={what} pagination={pagination} onChange={turnTo} />
              </Box>
              {hasPages && <PageSizeSelect value={pageSize} onChange={resize} />}
            </Row>
          </>
        )
      }}
    </Loaded>
  )
}
