import Pagination from '@mui/material/Pagination'
import { useEffect } from 'react'
import { SelectField } from '../form/SelectField'
import { Row } from '../layout/Row'
import { Muted } from '../Muted'

interface PageInfo {
  page?: number
  total_pages?: number
  total?: number
  page_size?: number
}

/** A list that the back end pages. */
export interface PagedListResponse<Item, Context = unknown, Summary = unknown> {
  items?: Item[]
  pagination?: PageInfo | null
  context?: Context
  summary?: Summary
  categories?: string[]
}

interface Props {
  /** What is paged through: it names the page buttons, since a screen may have several sets. */
  label: string
  pagination: PageInfo | null | undefined
  onChange: (page: number) => void
}

/** Numbered pages under a list of cards. Keep it beside an empty list too: it leads from a page that is gone to the last one. */
export function PagedListFooter({ label, pagination, onChange }: Props) {
  const { page = 1, total = 0, page_size = 20, total_pages = 1 } = pagination ?? {}
  const last = total ? Math.max(1, total_pages) : 1
  useEffect(() => {
    if (page > last) onChange(last)
  }, [page, last, onChange])

  if (total <= page_size) return null
  return (
    <Row justify="between">
      <Muted>{`Showing page ${page} of ${total_pages} · ${total} total`}</Muted>
      <Pagination
        aria-label={`Pages of ${label}`}
        size="small"
        color="primary"
        count={last}
        page={page}
        onChange={(_event, next) => onChange(next)}
      />
    </Row>
  )
}

interface SizeProps {
  value: number
  onChange: (size: number) => void
  sizes?: readonly number[]
}

export const PageSizeSelect = ({ sizes = [10, 12, 20, 50], ...field }: SizeProps) => (
  <SelectField {...field} label="Rows" options={sizes.map((value) => ({ value, label: `${value} rows` }))} />
)
