/*
 * Draws the search field, the status selector and a row of status chips with counts above the
 * payments. The filter belongs to the parent: each control sends back the whole filter with its
 * one field replaced, so search and status survive each other's changes. Selector and chips write
 * the same status, and a chip lights up whichever of them set it.
 */
import Refresh from '@mui/icons-material/Refresh'
import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import { useMemo } from 'react'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { paymentStatusTexts } from '@/core/i18n/resources/en/manager.bookings.paymentStatus'
import { bookingStatusTexts } from '@/core/i18n/resources/en/manager.bookings.status'
import { paymentTexts } from '@/core/i18n/resources/en/manager.payments'
import { useTexts } from '@/core/i18n/useTexts'
import { toneColor } from '@/core/ui/figures/tones'
import { SearchField } from '@/core/ui/form/SearchField'
import { SelectField } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Row } from '@/core/ui/layout/Row'
import { bookingPaymentChipColor } from '../common/bookingPayment'
import { hasStatus, type PaymentRow, STATUS_FILTERS, type StatusFilter } from './paymentRows'

export interface PaymentsFilter {
  search: string
  status: StatusFilter
}

interface Props {
  /**
   * Undefined until the rows are there, which hides the chips; an empty array shows them with
   * zeros.
   */
  rows: PaymentRow[] | undefined
  filter: PaymentsFilter
  onChange: (filter: PaymentsFilter) => void
  isRefreshing: boolean
  onRefresh: () => void
}

/**
 * The order here is the order of the chips. An entry must also be a valid StatusFilter and have a
 * text in labels.
 */
const COUNTED = ['all', 'paid', 'partly_paid', 'pending', 'card_on_file', 'unpaid', 'refunded', 'no_show'] as const

export function PaymentFilters({ rows, filter, onChange, isRefreshing, onRefresh }: Props) {
  const { filters: texts } = useTexts(paymentTexts)
  const { locale } = useReadyTexts(kitTexts)
  const { no_show } = useTexts(bookingStatusTexts)
  // The two later keys win over payment texts of the same name. No-show is a state of the booking,
  // so its word comes from the booking texts. The hook inside the literal has to run at each
  // render, like the ones above it.
  const labels = { ...useTexts(paymentStatusTexts), all: texts.allStatuses, no_show }
  // Counts over all rows, whatever the search and the chosen status, so the numbers stay put while
  // somebody types. The memo spares a pass over the rows per chip at each key press.
  const counts = useMemo(
    () => rows && COUNTED.map((status) => ({ status, count: rows.filter((row) => hasStatus(row, status)).length })),
    [rows],
  )
  const refresh = (
    <Button variant="outlined" startIcon={<Refresh />} loading={isRefreshing} onClick={onRefresh}>
      {texts.refresh}
    </Button>
  )
  return (
    <>
      <FilterBar actions={refresh}>
        <SearchField
          placeholder={texts.search}
          value={filter.search}
          onChange={(search) => onChange({ ...filter, search })}
          sx={{ minWidth: { xs: '100%', sm: 340 } }}
        />
        <SelectField
          label={texts.status}
          options={STATUS_FILTERS.map((value) => ({ value, label: labels[value] }))}
          value={filter.status}
          onChange={(status) => onChange({ ...filter, status })}
        />
      </FilterBar>
      {counts && (
        <Row role="group" aria-label={texts.group}>
          {counts.map(({ status, count }) => {
            const isOn = status === filter.status
            // No-show is not a payment status, so its tone is set here and not asked from
            // bookingPaymentChipColor.
            const tone = status === 'no_show' ? 'error' : bookingPaymentChipColor(status)
            return (
              <Chip
                key={status}
                label={`${status === 'all' ? texts.all : labels[status]}: ${count.toLocaleString(locale)}`}
                aria-pressed={isOn}
                variant={isOn ? 'filled' : 'outlined'}
                onClick={() => onChange({ ...filter, status })}
                sx={(theme) => {
                  // An unpressed chip has the tone as its text color. When pressed, the tone moves
                  // to the background and the text takes the paper color, which works because
                  // filled is spread after color.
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
