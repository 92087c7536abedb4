import Pagination from '@mui/material/Pagination'
import type { ReactNode } from 'react'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'

interface Props {
  /** Names the pager, for those who cannot see it. */
  label: string
  page: number
  pages: number
  onChange: (page: number) => void
  /** Says where the reader stands. */
  children: ReactNode
}

export const PageLine = ({ label, page, pages, onChange, children }: Props) => (
  <Row justify="between">
    <Muted>{children}</Muted>
    <Pagination aria-label={label} size="small" page={page} count={pages} onChange={(_event, next) => onChange(next)} />
  </Row>
)
