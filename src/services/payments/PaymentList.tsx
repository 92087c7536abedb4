/*
 * Draws the payments as a list with one card per booking: who, when, what was paid, and the
 * buttons for refund, history and charge. A button does nothing itself but report its kind and row
 * through onOpen, and the parent opens the dialog. The cards are styled from the list through
 * class names such as facts and side, so a card outside this list would have no layout. Cards are
 * memoized, which pays off as long as the parent passes the same row objects and the same onOpen
 * between renders.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { memo } from 'react'
import { humanizeCode, NO_VALUE } from '@/core/format'
import { currentLanguage } from '@/core/i18n/currentLanguage'
import { localizedMoney } from '@/core/i18n/localizedMoney'
import { paymentStatusTexts } from '@/core/i18n/resources/en/manager.bookings.paymentStatus'
import { bookingStatusTexts } from '@/core/i18n/resources/en/manager.bookings.status'
import { paymentTexts } from '@/core/i18n/resources/en/manager.payments'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { PersonName } from '@/core/ui/PersonName'
import { StatusChip } from '@/core/ui/StatusChip'
import { bookingPaymentChipColor, paymentStatusLabel } from '../common/bookingPayment'
import { bookingStatusLabel } from '../shared/managerBooking'
import { hasStatus, isChargeable, isRefundable, type PaymentRow, paymentSummary, whenLabel } from './paymentRows'
import type { PaymentDialog } from './usePaymentDialog'

interface Props {
  /**
   * Used for rows that name no currency of their own.
   */
  currency: string
  /** Who only collects for their own bookings gives nothing back. */
  mayRefund: boolean
  /**
   * Should be a stable function: one made anew at each render would make all the memoized cards
   * draw again.
   */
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

/**
 * All props but rows go to each card unchanged, so a new prop here reaches the cards too and
 * counts in their memo comparison.
 */
export function PaymentList({ rows, ...props }: Props & { rows: PaymentRow[] }) {
  const { label } = useTexts(paymentTexts).list
  return (
    <Box component="ul" aria-label={label} sx={listSx}>
      {rows.map((row, place) => (
        // By place: while somebody types, cards then change their texts and are not made anew.
        <PaymentCard key={place} row={row} {...props} />
      ))}
    </Box>
  )
}

/**
 * The memo compares props by identity. A row changed in place would therefore not be redrawn; a
 * change has to arrive as a new row object.
 */
const PaymentCard = memo(function PaymentCard({ row, onOpen, ...page }: Props & { row: PaymentRow }) {
  const texts = useTexts(paymentTexts)
  const statuses = useTexts(paymentStatusTexts)
  const bookingStatuses = useTexts(bookingStatusTexts)
  const { list } = texts
  const { booking, paymentStatus } = row
  // An empty currency counts as missing too, and the page's takes its place.
  const currency = row.currency || page.currency
  const when = whenLabel(row)
  // Builds one button for this row. The visible label repeats from card to card, so the accessible
  // name adds the booking's id to tell them apart. Charge is the filled one, as the main step of a
  // card.
  const button = (kind: PaymentDialog['kind'], label: string) => (
    <Button
      size="small"
      variant={kind === 'charge' ? 'contained' : 'outlined'}
      aria-label={fill(list.forBooking, { button: label, id: booking.id })}
      onClick={() => onOpen({ kind, row })}
    >
      {label}
    </Button>
  )
  // The status chip is dropped when the status says "unpaid" but hasStatus does not count the row
  // as such. An amount of 0 is shown, and just an undefined one is hidden. The payment summary is
  // cut at its bars so that each part can wrap whole: "A | B" becomes a space, A, the bar and B.
  // The parts double as keys, so they must differ within one summary. History is offered for each
  // row, while refund needs both the right to it and a refundable row.
  return (
    <li>
      <div className="facts">
        <div className="head">
          <strong>{fill(texts.booking, { id: booking.id })}</strong>
          {(paymentStatus !== 'unpaid' || hasStatus(row, 'unpaid')) && (
            <StatusChip
              color={bookingPaymentChipColor(paymentStatus)}
              label={
                currentLanguage() === 'en'
                  ? humanizeCode(paymentStatus, { titleCase: true })
                  : paymentStatusLabel(paymentStatus, statuses)
              }
            />
          )}
          {booking.status && <StatusChip label={bookingStatusLabel(booking.status, bookingStatuses)} />}
        </div>
        <div>
          <PersonName>{booking.client?.full_name || booking.client_name || list.client}</PersonName>
          {booking.client?.email && <span className="muted"> • {booking.client.email}</span>}
        </div>
        <div className="muted">
          {fill(list.service, { name: booking.service?.name || booking.service_name || NO_VALUE })}
          {when && ' • '}
          <span>{when}</span>
        </div>
        <div className="muted">
          {list.payments}
          {paymentSummary(row, currency, texts)
            .split(' | ')
            .flatMap((part, place) => [place ? ' | ' : ' ', <span key={part}>{part}</span>])}
        </div>
      </div>
      <div className="side">
        {booking.amount !== undefined && (
          <div>
            {list.amount} <strong>{localizedMoney(booking.amount, currency)}</strong>
          </div>
        )}
        <div className="buttons">
          {page.mayRefund && isRefundable(row) && button('refund', list.refund)}
          {button('history', list.history)}
          {isChargeable(row) && button('charge', list.charge)}
        </div>
      </div>
    </li>
  )
})
