import TablePagination from '@mui/material/TablePagination'
import { startTransition, useEffect, useState } from 'react'
import { useReadyTexts } from '../../i18n/readyTexts'
import { kitTexts } from '../../i18n/resources/en/kit'
import { listTexts } from '../../i18n/resources/en/kit.lists'
import { fill } from '../../i18n/section'
import { useStateUnder } from '../../useStateUnder'

export interface Paging {
  /** Counted from 1, as the back end counts. */
  page: number
  pageSize: number
  total: number
  onPageChange: (page: number) => void
  /** Without it the size cannot be chosen. The pager also goes back to page 1. */
  onPageSizeChange?: (size: number) => void
  pageSizes?: readonly number[]
  pageSizeLabel?: string
}

const pagerSx = {
  '& .MuiToolbar-root': { flexWrap: 'wrap', justifyContent: 'end', px: 1 },
  // Buttons without a letter would run from the left in every language.
  '& .MuiTablePagination-actions': { display: 'flex' },
}

const lastPageOf = (total: number, pageSize: number) => Math.max(1, Math.ceil(total / pageSize))

/** The foot of a paged list. A page that no longer exists gives way to the last one, so pass only a `total` that was loaded. */
export function Pager({
  page,
  pageSize,
  total,
  onPageChange,
  onPageSizeChange,
  pageSizes = [10, 25, 50, 100],
  pageSizeLabel,
}: Paging) {
  const texts = useReadyTexts(listTexts)
  const { locale } = useReadyTexts(kitTexts)
  const told = (number: number) => number.toLocaleString(locale)
  const last = lastPageOf(total, pageSize)
  useEffect(() => {
    if (page > last) onPageChange(last)
  }, [page, last, onPageChange])

  const sizes = onPageSizeChange ? [...new Set([...pageSizes, pageSize])].sort((a, b) => a - b) : []
  if (total <= (sizes[0] ?? pageSize)) return null
  return (
    <TablePagination
      component="div"
      count={total}
      page={Math.min(page, last) - 1}
      rowsPerPage={pageSize}
      rowsPerPageOptions={sizes}
      labelRowsPerPage={pageSizeLabel ?? texts.rowsPerPage}
      labelDisplayedRows={({ from, to, count }) =>
        fill(texts.range, { from: told(from), to: told(to), count: told(count) })
      }
      getItemAriaLabel={(to) => texts.pages[to]}
      // The press is painted before the new rows are drawn.
      onPageChange={(_event, index) => startTransition(() => onPageChange(index + 1))}
      onRowsPerPageChange={({ target }) => {
        onPageSizeChange?.(Number(target.value))
        onPageChange(1)
      }}
      showFirstButton
      showLastButton
      sx={pagerSx}
    />
  )
}

/**
 * Pages through rows that are all here: `shown` to draw, `paging` for a `Pager`. The page is the first again whenever `filters`
 * change.
 */
export function usePaging<Row>(rows: readonly Row[], firstPageSize: number, filters?: unknown) {
  const [pageSize, onPageSizeChange] = useState(firstPageSize)
  const [wanted, onPageChange] = useStateUnder(JSON.stringify(filters), 1)
  const page = Math.min(wanted, lastPageOf(rows.length, pageSize))
  const paging: Paging = {
    page,
    pageSize,
    total: rows.length,
    onPageChange,
    onPageSizeChange,
    pageSizes: [firstPageSize, 25, 50, 100],
  }
  return { shown: rows.slice((page - 1) * pageSize, page * pageSize), paging }
}

/** The page of a list that the back end pages. It is the first again whenever `filters` change. */
export function useServerPage(firstPageSize: number, filters?: unknown) {
  const [pageSize, onPageSizeChange] = useState(firstPageSize)
  const [page, onPageChange] = useStateUnder(JSON.stringify(filters), 1)
  return { page, pageSize, onPageSizeChange, onPageChange }
}
