import Pagination from '@mui/material/Pagination'
import { useEffect } from 'react'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'

interface Props {
  label: string
  total: number
  page: number
  pageSize: number
  onChange: (page: number) => void
}

/** The total and the page numbers under a list. A page that no longer exists gives way to the last one. */
export function ListTotal({ label, total, page, pageSize, onChange }: Props) {
  const lastPage = Math.max(1, Math.ceil(total / pageSize))
  useEffect(() => {
    if (page > lastPage) onChange(lastPage)
  }, [page, lastPage, onChange])

  return (
    <Row justify="between">
      <Muted>Total: {total}</Muted>
      <Pagination
        aria-label={`Pages of ${label}`}
        size="small"
        color="primary"
        count={lastPage}
        page={Math.min(page, lastPage)}
        onChange={(_event, next) => onChange(next)}
      />
    </Row>
  )
}
