import Pagination from '@mui/material/Pagination'
import { useEffect } from 'react'
import { useReadyTexts } from '../../i18n/readyTexts'
import { listTexts } from '../../i18n/resources/en/kit.lists'
import { fill } from '../../i18n/section'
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
  const texts = useReadyTexts(listTexts)
  const buttons: Partial<Record<string, string>> = texts.pages
  const last = total ? Math.max(1, total_pages) : 1
  useEffect(() => {
    if (page > last) onChange(last)
  }, [page, last, onChange])

  if (total <= page_size) return null
  return (
    <Row justify="between">
      <Muted>{fill(texts.pageOf, { page, pages: total_pages, total })}</Muted>
      <Pagination
        aria-label={fill(texts.pagesOf, { list: label })}
        size="small"
        color="primary"
        count={last}
        page={page}
        getItemAriaLabel={(to, number) => fill(buttons[to] ?? '', { page: number })}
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

export function PageSizeSelect({ sizes = [10, 12, 20, 50], ...field }: SizeProps) {
  const { rows, someRows } = useReadyTexts(listTexts)
  const options = sizes.map((value) => ({ value, label: fill(someRows, { count: value }) }))
  return <SelectField {...field} label={rows} options={options} />
}
