import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { formatTimestampInZone } from '@/core/dates/datePatterns'
import { humanizeCode } from '@/core/format'
import { formatMoney } from '@/core/money/formatMoney'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { EmptyState } from '@/core/ui/EmptyState'
import { Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'
import type { PaymentTransaction } from '../shared/paymentTransaction'
import { BookingSubtitle, type PaymentDialogProps } from './BookingSubtitle'
import { TIME_PATTERN } from './paymentRows'
import { transactionsQuery } from './paymentsApi'
import { transactionTime } from './transactions'

const STATUS_COLORS: Record<string, StatusColor> = { captured: 'success', refunded: 'default' }

function quickBooksLine({ qb_export_status: status, qb_doc_type, qb_doc_id, qb_export_error }: PaymentTransaction) {
  const kind = qb_doc_type?.replace(/^./, (first) => first.toUpperCase()) || 'Document'
  if (status === 'success') return `QuickBooks: Synced ${kind}${qb_doc_id ? ` #${qb_doc_id}` : ''}`
  const document = qb_doc_id ? ` (${kind} #${qb_doc_id})` : ''
  return `QuickBooks: ${humanizeCode(status)}${document}${qb_export_error ? ` – ${qb_export_error}` : ''}`
}

export function PaymentHistoryDialog({ row, fallbackCurrency, onClose }: PaymentDialogProps) {
  const transactions = useQuery(transactionsQuery(row.booking.id))

  function movement(transaction: PaymentTransaction, place: number) {
    const { id, type, status, amount, currency, provider, method, provider_ref } = transaction
    const time = formatTimestampInZone(transactionTime(transaction), TIME_PATTERN, row.zone)
    return (
      <Card key={id ?? place} variant="outlined" sx={{ p: 1.75, overflowWrap: 'anywhere' }}>
        <Row justify="between" sx={{ mb: 0.5 }}>
          <Typography variant="subtitle2" component="div">
            {humanizeCode(type).toUpperCase()}
          </Typography>
          <StatusChip color={STATUS_COLORS[status ?? ''] ?? 'warning'} label={status || 'Unknown'} />
        </Row>
        <Typography variant="body2">
          Amount: {formatMoney(amount, currency || row.currency || fallbackCurrency)} | Provider:{' '}
          {humanizeCode(provider) || 'N/A'}
          {method && ` (${humanizeCode(method)})`}
        </Typography>
        {transaction.qb_export_status && <Muted>{quickBooksLine(transaction)}</Muted>}
        {time && <Muted>On {time}</Muted>}
        {provider_ref && <Muted>Ref: {provider_ref}</Muted>}
      </Card>
    )
  }

  return (
    <DetailDialog
      title="Payment History"
      subtitle={<BookingSubtitle {...{ row, fallbackCurrency }} />}
      actions={<Button onClick={onClose}>Close</Button>}
      onClose={onClose}
    >
      <Loaded query={transactions} what="payment history">
        {(list) => (list.length ? list.map(movement) : <EmptyState>No transactions yet.</EmptyState>)}
      </Loaded>
    </DetailDialog>
  )
}
