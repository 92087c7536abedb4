/*
 * Shows the number of records in a paged list and moves one page at a time. The page belongs to
 * the parent: the buttons, and the correction of a page past the end, only report the wanted page
 * through `onPageChange`.
 */
import Button from '@mui/material/Button'
import { type ReactNode, useEffect } from 'react'
import { commonTexts } from '@/core/i18n/resources/en/common'
import { productListTexts } from '@/core/i18n/resources/en/manager.products'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'

interface Props {
  page: number
  pageSize: number
  /** Undefined until it has loaded. */
  total: number | undefined
  isLoading: boolean
  onPageChange: (page: number) => void
  /** Stands after the number of records. */
  children?: ReactNode
}

/** The foot of a log: how many records it has, and a step back or on. */
export function StepPager({ page, pageSize, total, isLoading, onPageChange, children }: Props) {
  const { previous, next } = useTexts(commonTexts)
  const { records } = useTexts(productListTexts).stock
  // At least 1, also for an empty list or an unknown total. 41 records at 20 a page give 3 pages.
  const last = Math.max(1, Math.ceil((total ?? 0) / pageSize))
  // Page 3 is past the end once 40 records are left at 20 a page. While loading, no correction is
  // made, as the total may still change.
  const isPastEnd = total !== undefined && !isLoading && page > last
  useEffect(() => {
    if (isPastEnd) onPageChange(last)
  }, [isPastEnd, last, onPageChange])

  return (
    <Row sx={{ width: '100%', columnGap: 2 }}>
      {total !== undefined && <Muted>{fill(records, { count: total })}</Muted>}
      {children}
      <Row sx={{ marginInlineStart: 'auto' }}>
        <Button size="small" disabled={isLoading || page <= 1} onClick={() => onPageChange(page - 1)}>
          {previous}
        </Button>
        <Button size="small" disabled={isLoading || page >= last} onClick={() => onPageChange(page + 1)}>
          {next}
        </Button>
      </Row>
    </Row>
  )
}
