import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { formatInZone } from '@/core/dates/formatInZone'
import { apiClient } from '@/core/http/apiClient'
import { pathSegment } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import { formatDollars } from '@/core/money/formatMoney'
import { ConfirmDialog } from '@/core/ui/ConfirmDialog'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { StatusChip } from '@/core/ui/StatusChip'
import type { Column } from '@/core/ui/table/DataTable'
import { paymentStatusChipColor } from '../../common/paymentStatus'
import { appointmentLinkApi, type BookingPayment } from '../../confirmation/appointmentLinkApi'
import { RecordList } from '../ui/RecordList'

/** A payment with what this list alone shows. */
interface Transaction extends BookingPayment {
  /** The day in words; the three times tell it where it is missing. */
  date?: string | null
  timestamp?: string | null
  created_at?: string | null
  updated_at?: string | null
  method?: string | null
}

const dayOf = ({ date, timestamp, created_at, updated_at }: Transaction) =>
  date || formatInZone(timestamp || created_at || updated_at, null, { dateStyle: 'medium' }) || 'N/A'

interface Props {
  slug: string
  appointmentId: number
  currency?: string | null
  canRefund?: boolean
}

/** The payments made for one booking. */
export function PaymentHistory({ slug, appointmentId, currency, canRefund = false }: Props) {
  const [refunded, setRefunded] = useState<Transaction | null>(null)
  const payments = useQuery({
    queryKey: ['booking-payments', String(appointmentId)],
    queryFn: () => appointmentLinkApi.payments(String(appointmentId)) as Promise<Transaction[]>,
  })
  const refund = useAction({
    mutationFn: async (id: Transaction['id']) => void (await apiClient.post(`/payments/${pathSegment(id)}/refund`)),
    invalidates: [{ queryKey: ['booking-payments'] }],
    successText: 'Refund processed successfully.',
    onSuccess: () => setRefunded(null),
  })

  const columns: Column<Transaction>[] = [
    { label: 'Date', cell: dayOf },
    { label: 'Amount', cell: (payment) => formatDollars(payment.amount || 0, payment.currency || currency) },
    {
      label: 'Status',
      cell: ({ status }) => (
        <StatusChip label={status || 'unknown'} color={paymentStatusChipColor(status)} textTransform="capitalize" />
      ),
    },
    { label: 'Method', cell: ({ method }) => method || 'N/A' },
    {
      label: 'Action',
      isAction: true,
      cell: (payment) => (
        <Button size="small" onClick={() => setRefunded(payment)}>
          Refund
        </Button>
      ),
    },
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
        columns={canRefund ? columns : columns.slice(0, -1)}
        rowKey={({ id }) => String(id)}
        emptyText="🚫 No payment records available for this booking."
      />
      {refunded && (
        <ConfirmDialog
          open
          title="Refund"
          confirmLabel={refund.isPending ? 'Processing...' : 'Refund'}
          isDangerous
          isBusy={refund.isPending}
          onConfirm={() => refund.run(refunded.id)}
          onClose={() => setRefunded(null)}
        >
          <Typography>Are you sure you want to issue a refund?</Typography>
          <FailureAlert site={slug} of={refund} fallback="Refund failed. Please try again." />
        </ConfirmDialog>
      )}
    </Box>
  )
}
