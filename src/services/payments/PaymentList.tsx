import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { memo } from 'react'
import { humanizeCode, NO_VALUE } from '@/core/format'
import { formatMoney } from '@/core/money/formatMoney'
import { PersonName } from '@/core/ui/PersonName'
import { StatusChip } from '@/core/ui/StatusChip'
import { bookingPaymentChipColor } from '../common/bookingPayment'
import { bookingStatusLabel } from '../shared/managerBooking'
import { hasStatus, isChargeable, isRefundable, type PaymentRow, paymentSummary, whenLabel } from './paymentRows'
import type { PaymentDialog } from './usePaymentDialog'

interface Props {
  currency: string
  /** Who only collects for their own bookings gives nothing back. */
  mayRefund: boolean
  onOpen: (dialog: PaymentDialog) => void
}

/** One set of rules for all cards: a page has up to a hundred, and is drawn anew at each key of a search. */
const listSx = {
  m: 0,
  p: 0,
  display: 'grid',
  gap: 1.25,
  typography: 'body2',
  '& li': {
    display: 'flex',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 1.5,
    p: 1.75,
    border: 1,
    borderColor: 'divider',
    borderRadius: 1,
  },
  '& .facts': { flex: '1 1 420px', minWidth: 0, display: 'grid', gap: 0.25, overflowWrap: 'anywhere' },
  '& .head': { display: 'flex', alignItems: 'center', gap: 1, mb: 0.25, fontSize: '1rem' },
  '& .muted': { color: 'text.secondary' },
  // On a phone the line breaks between them, never within a date or an amount.
  '& .muted > span': { display: 'inline-block' },
  '& .side': { display: 'grid', gap: 1, justifyItems: 'end', marginInlineStart: 'auto' },
  '& .buttons': { display: 'flex', flexWrap: 'wrap', gap: 1 },
}

export const PaymentList = ({ rows, ...props }: Props & { rows: PaymentRow[] }) => (
  <Box component="ul" aria-label="Payments" sx={listSx}>
    {rows.map((row, place) => (
      // By place: while somebody types, cards then change their texts and are not made anew.
      <PaymentCard key={place} row={row} {...props} />
    ))}
  </Box>
)

const PaymentCard = memo(function PaymentCard({ row, onOpen, ...page }: Props & { row: PaymentRow }) {
  const { booking, paymentStatus } = row
  const currency = row.currency || page.currency
  const when = whenLabel(row)
  const button = (kind: PaymentDialog['kind'], label: string) => (
    <Button
      size="small"
      variant={kind === 'charge' ? 'contained' : 'outlined'}
      aria-label={`${label}, booking #${booking.id}`}
      onClick={() => onOpen({ kind, row })}
    >
      {label}
    </Button>
  )
  return (
    <li>
      <div className="facts">
        <div className="head">
          <strong>Booking #{booking.id}</strong>
          {(paymentStatus !== 'unpaid' || hasStatus(row, 'unpaid')) && (
            <StatusChip
              color={bookingPaymentChipColor(paymentStatus)}
              label={humanizeCode(paymentStatus, { titleCase: true })}
            />
          )}
          {booking.status && <StatusChip label={bookingStatusLabel(booking.status)} />}
        </div>
        <div>
          <PersonName>{booking.client?.full_name || booking.client_name || 'Client'}</PersonName>
          {booking.client?.email && <span className="muted"> • {booking.client.email}</span>}
        </div>
        <div className="muted">
          Service: {booking.service?.name || booking.service_name || NO_VALUE}
          {when && ' • '}
          <span>{when}</span>
        </div>
        <div className="muted">
          Payments:
          {paymentSummary(row, currency)
            .split(' | ')
            .flatMap((part, place) => [place ? ' | ' : ' ', <span key={part}>{part}</span>])}
        </div>
      </div>
      <div className="side">
        {booking.amount !== undefined && (
          <div>
            Amount: <strong>{formatMoney(booking.amount, currency)}</strong>
          </div>
        )}
        <div className="buttons">
          {page.mayRefund && isRefundable(row) && button('refund', 'Refund')}
          {button('history', 'View')}
          {isChargeable(row) && button('charge', 'Charge saved card')}
        </div>
      </div>
    </li>
  )
})
