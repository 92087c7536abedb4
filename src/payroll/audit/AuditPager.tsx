/*
 * Shows which entries are on screen and lets the user change the page or its size. It keeps no
 * state: the position comes from the caller's paging, and changes go back through its callbacks.
 */
import Pagination from '@mui/material/Pagination'
import { useEffect } from 'react'
import { SelectField } from '@/core/ui/form/SelectField'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import type { useServerPage } from '@/core/ui/table/Pager'

const SIZES = [10, 20, 50, 100].map((value) => ({ value, label: value }))

/** Numbered pages, since an auditor jumps through years of entries. */
export function AuditPager(props: ReturnType<typeof useServerPage> & { total: number }) {
  const { page, pageSize, total, onPageChange, onPageSizeChange } = props
  // At least 1, so that an empty list still has a page to stand on. 101 entries at 50 a page give
  // 3.
  const last = Math.max(1, Math.ceil(total / pageSize))
  // When the total shrinks, the current page may no longer exist; this moves to the last one that
  // does.
  useEffect(() => {
    if (page > last) onPageChange(last)
  }, [page, last, onPageChange])

  // Goes back to page 1, since the same page number stands for other entries under another size.
  function resize(size: number) {
    onPageSizeChange(size)
    onPageChange(1)
  }

  // Both ends are capped by the total: page 3 of 120 entries at 50 reads "101-120 of 120", and an
  // empty list "0-0 of 0".
  return (
    <Row justify="between">
      <Muted>{`Showing ${Math.min((page - 1) * pageSize + 1, total)}-${Math.min(page * pageSize, total)} of ${total}`}</Muted>
      <Row>
        <SelectField label="Page size" options={SIZES} value={pageSize} onChange={resize} sx={{ width: 110 }} />
        <Pagination
          size="small"
          color="primary"
          showFirstButton
          showLastButton
          count={last}
          page={page}
          onChange={(_event, next) => onPageChange(next)}
        />
      </Row>
    </Row>
  )
}
