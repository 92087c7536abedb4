import Pagination from '@mui/material/Pagination'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'

interface Props {
  label: string
  total: number
  page: number
  pageSize: number
  onChange: (page: number) => void
}

export const ListTotal = ({ label, total, page, pageSize, onChange }: Props) => (
  <Row justify="between">
    <Muted>Total: {total}</Muted>
    <Pagination
      aria-label={`Pages of ${label}`}
      size="small"
      color="primary"
      count={Math.max(1, page, Math.ceil(total / pageSize))}
      page={page}
      onChange={(_event, next) => onChange(next)}
    />
  </Row>
)
