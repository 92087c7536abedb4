/*
 * Shows the money movements of one booking, one card each, in a dialog. The query is keyed by the
 * booking's id, and Loaded hands its list to movement, which turns a transaction into a card. The
 * row supplies what a transaction lacks: the time zone, and a currency where it names none. A line
 * about the QuickBooks export is added to those transactions that have an export status.
 */
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { formatTimestampInZone } from '@/core/dates/datePatterns'
import { humanizeCode } from '@/core/format'
import { currentLanguage } from '@/core/i18n/currentLanguage'
import { localizedMoney } from '@/core/i18n/localizedMoney'
import { timeInLanguage } from '@/core/i18n/localizedTime'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { paymentStatusTexts } from '@/core/i18n/resources/en/manager.bookings.paymentStatus'
import { paymentTexts } from '@/core/i18n/resources/en/manager.payments'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { EmptyState } from '@/core/ui/EmptyState'
import { Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'
import { paymentStatusLabel } from '../common/bookingPayment'
import type { PaymentTransaction } from '../shared/paymentTransaction'
import { BookingSubtitle, type PaymentDialogProps } from './BookingSubtitle'
import { TIME_PATTERN, wordOf } from './paymentRows'
import { transactionsQuery } from './paymentsApi'
import { transactionTime } from './transactions'

/**
 * A status not listed here, or none at all, gets the warning color where the chip is drawn.
 */
const STATUS_COLORS: Record<string, StatusColor> = { captured: 'success', refunded: 'default' }

/** The accounting service's own words, as it keeps its documents under them. */
function quickBooksLine({ qb_export_status: status, qb_doc_type, qb_doc_id, qb_export_error }: PaymentTransaction) {
  // Raises the first letter alone, so "invoice" becomes "Invoice". A missing or empty type gives
  // "Document".
  const kind = qb_doc_type?.replace(/^./, (first) => first.toUpperCase()) || 'Document'
  // With type "invoice" and id 12 this reads "QuickBooks: Synced Invoice #12"; without an id it
  // ends after the kind.
  if (status === 'success') return `QuickBooks: Synced ${kind}${qb_doc_id ? ` #${qb_doc_id}` : ''}`
  // Outside success the document is named just when it has an id, since the export may not have
  // produced one.
  const document = qb_doc_id ? ` (${kind} #${qb_doc_id})` : ''
  // The error text comes last and brings its dash along, so nothing dangles when there is none.
  return `QuickBooks: ${humanizeCode(status)}${document}${qb_export_error ? ` – ${qb_export_error}` : ''}`
}

export function PaymentHistoryDialog({ row, fallbackCurrency, onClose }: PaymentDialogProps) {
  const { history: texts, codes } = useTexts(paymentTexts)
  const { close } = useReadyTexts(kitTexts)
  const statuses = useTexts(paymentStatusTexts)
  const transactions = useQuery(transactionsQuery(row.booking.id))

  // Passed straight to map, so place is the index in the list. It stands in as the key for a
  // transaction without an id.
  function movement(transaction: PaymentTransaction, place: number) {
    const { id, type, status, amount, currency, method, provider_ref } = transaction
    const timestamp = transactionTime(transaction)
    // Formatted in the booking's zone, not the browser's, then put into the current language. If
    // the result is empty, the time line is left out.
    const time = timeInLanguage(formatTimestampInZone(timestamp, TIME_PATTERN, row.zone), timestamp, row.zone)
    // The humanized code goes along to wordOf, so that a code has readable wording at hand besides
    // the translated texts.
    const word = (code?: string | null) => wordOf(code, codes, humanizeCode(code))
    const provider = word(transaction.provider) || texts.noProvider
    // The currency is the transaction's own, then the row's, then the fallback, so an old payment
    // keeps the one it was made in. English shows the status code as it stands, other languages
    // its translation; a missing status is labelled as "unknown" in both cases.
    return (
      <Card key={id ?? place} variant="outlined" sx={{ p: 1.75, overflowWrap: 'anywhere' }}>
        <Row justify="between" sx={{ mb: 0.5 }}>
          <Typography variant="subtitle2" component="div">
            {word(type).toUpperCase()}
          </Typography>
          <StatusChip
            color={STATUS_COLORS[status ?? ''] ?? 'warning'}
            label={status && currentLanguage() === 'en' ? status : paymentStatusLabel(status || 'unknown', statuses)}
          />
        </Row>
        <Typography variant="body2">
          {fill(texts.line, {
            amount: localizedMoney(amount, currency || row.currency || fallbackCurrency),
            provider: method ? `${provider} (${word(method)})` : provider,
          })}
        </Typography>
        {transaction.qb_export_status && <Muted>{quickBooksLine(transaction)}</Muted>}
        {time && <Muted>{fill(texts.time, { time })}</Muted>}
        {provider_ref && <Muted>{fill(texts.reference, { reference: provider_ref })}</Muted>}
      </Card>
    )
  }

  // An empty list is a valid answer and gets its own text, apart from the failure text that Loaded
  // is given.
  return (
    <DetailDialog
      title={texts.title}
      subtitle={<BookingSubtitle {...{ row, fallbackCurrency }} />}
      actions={<Button onClick={onClose}>{close}</Button>}
      onClose={onClose}
    >
      <Loaded query={transactions} what={texts.what} failureText={texts.loadFailed}>
        {(list) => (list.length ? list.map(movement) : <EmptyState>{texts.empty}</EmptyState>)}
      </Loaded>
    </DetailDialog>
  )
}
