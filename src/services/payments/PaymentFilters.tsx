import Refresh from '@mui/icons-material/Refresh'
import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import { useMemo } from 'react'
import { formatNumber } from '@/core/format'
import { toneColor } from '@/core/ui/figures/tones'
import { SearchField } from '@/core/ui/form/SearchField'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Row } from '@/core/ui/layout/Row'
import { bookingPaymentChipColor } from '../common/bookingPayment'
import { hasStatus, type PaymentRow, STATUS_FILTERS, type StatusFilter } from './paymentRows'

export interface PaymentsFilter {
  search: string
  status: StatusFilter
}

interface Props {
  rows: PaymentRow[] | undefined
  filter: PaymentsFilter
  onChange: (filter: PaymentsFilter) => void
  isRefreshing: boolean
  onRefresh: () => void
}

const COUNTED = ['all', 'paid', 'partly_paid', 'pending', 'card_on_file', 'unpaid', 'refunded', 'no_show'] as const
const STATUS_OPTIONS = optionsOf(STATUS_FILTERS)

export function PaymentFilters({ rows, filter, onChange, isRefreshing, onRefresh }: Props) {
  const counts = useMemo(
    () => rows && COUNTED.map((status) => ({ status, count: rows.filter((row) => hasStatus(row, status)).length })),
    [rows],
  )
  const refresh = (
    <Button variant="outlined" startIcon={<Refresh />} loading={isRefreshing} onClick={onRefresh}>
      Refresh
    </Button>
  )
  return (
    <>
      <FilterBar actions={refresh}>
        <SearchField
          placeholder="Search name, email, service, or #ID"
          value={filter.search}
          onChange={(search) => onChange({ ...filter, search })}
          sx={{ minWidth: { xs: '100%', sm: 340 } }}
        />
        <SelectField
          label="Status"
          options={STATUS_OPTIONS}
          value={filter.status}
          onChange={(status) => onChange({ ...filter, status })}
        />
      </FilterBar>
      {counts && (
        <Row role="group" aria-label="Bookings by status">
          {counts.map(({ status, count }) => {
            const isOn = status === filter.status
            const tone = status === 'no_show' ? 'error' : bookingPaymentChipColor(status)
            return (
              <Chip
                key={status}
                label={`${status === 'all' ? 'All' : STATUS_FILTERS[status]}: ${formatNumber(count)}`}
                aria-pressed={isOn}
                variant={isOn ? 'filled' : 'outlined'}
                onClick={() => onChange({ ...filter, status })}
                sx={(theme) => {
                  const color = toneColor(theme, tone)
                  // The selector has to outrank the theme's own hover and focus colors.
                  const filled = { color: 'background.paper', '&&&&': { bgcolor: color } }
                  return { fontWeight: 600, color, ...(isOn && filled) }
                }}
              />
            )
          })}
        </Row>
      )}
    </>
  )
}
