/*
 * Loads the payments of one booking and lists them in a table, with loading, failure and empty
 * texts of its own. The query starts when the component mounts, which in HistoryDialog is after
 * the booking's details have finished loading.
 */
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { formatInZone } from '@/core/dates/formatInZone'
import { formatDollars } from '@/core/money/formatMoney'
import { StatusChip } from '@/core/ui/StatusChip'
import type { Column } from '@/core/ui/table/DataTable'
import { paymentStatusChipColor } from '../../common/paymentStatus'
import { type BookingPayment, bookingPaymentsQuery } from '../../confirmation/appointmentLinkApi'
import { RecordList } from '../ui/RecordList'

/**
 * A ready-made date is shown as it came. Otherwise the first filled one of timestamp, created_at
 * and updated_at is formatted, so a payment with only updated_at shows that day, and one with none
 * of them shows "N/A".
 */
const dayOf = ({ date, timestamp, created_at, updated_at }: BookingPayment) =>
  date || formatInZone(timestamp || created_at || updated_at, null, { dateStyle: 'medium' }) || 'N/A'

interface Props {
  slug: string
  appointmentId: number
  /**
   * The booking's currency, used for payments that name none of their own. A missing amount counts
   * as 0.
   */
  currency?: string | null
}

/** The payments made for one booking. */
export function PaymentHistory({ slug, appointmentId, currency }: Props) {
  const payments = useQuery(bookingPaymentsQuery(String(appointmentId)))
  const columns: Column<BookingPayment>[] = [
    { label: 'Date', cell: dayOf },
    { label: 'Amount', cell: (payment) => formatDollars(payment.amount || 0, payment.currency || currency) },
    {
      label: 'Status',
      // A missing status reads "unknown", but the colour is chosen from the status as it came, so
      // paymentStatusChipColor has to accept an empty one.
      cell: ({ status }) => (
        <StatusChip label={status || 'unknown'} color={paymentStatusChipColor(status)} textTransform="capitalize" />
      ),
    },
    { label: 'Method', cell: ({ method }) => method || 'N/A' },
  ]
  return (
    <Box component="section" sx={{ display: 'grid', gap: 1 }}>
      <Typography component="h3" variant="subtitle1" sx={{ fontWeight: 700 }}>
        Payment History
      </Typography>
      <RecordList
        slug={slug}
        load={payments}
        loadingText="Loading payments"
        failureText="⚠️ Failed to load payment history."
        label="Payment History"
        columns={columns}
        emptyText="🚫 No payment records available for this booking."
      />
    </Box>
  )
}
