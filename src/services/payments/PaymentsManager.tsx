/*
 * Puts the payments page together: it loads the rows, narrows them by status and search, pages
 * them and hosts the dialog for one booking. Filter and paging live here; which dialog is open
 * comes from usePaymentDialog, set by a button in the list or by the address. A dialog keeps
 * following its booking in the loaded rows, so a refetch reaches it while it is open.
 */
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { type ReactNode, Suspense, useDeferredValue, useMemo, useState } from 'react'
import { todayIn } from '@/core/dates/formatDate'
import { timeInLanguage } from '@/core/i18n/localizedTime'
import { paymentTexts } from '@/core/i18n/resources/en/manager.payments'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { isAppMode } from '@/core/platform/nativeShell'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { EmptyState } from '@/core/ui/EmptyState'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Pager, usePaging } from '@/core/ui/table/Pager'
import { WebOnlyNotice } from '@/core/ui/WebOnlyNotice'
import { companyProfileQuery } from '@/settings/shared/companyProfile'
import { ChargeDialog } from './ChargeDialog'
import { PaymentFilters, type PaymentsFilter } from './PaymentFilters'
import { PaymentHistoryDialog } from './PaymentHistoryDialog'
import { PaymentList } from './PaymentList'
import { filterPaymentRows } from './paymentRows'
import { RefundDialog } from './RefundDialog'
import { mayRefund } from './refundForm'
import { usePaymentDialog } from './usePaymentDialog'
import { usePaymentRows } from './usePaymentRows'

interface Props {
  chargesReady?: boolean
  banner?: ReactNode
}

/**
 * The keys are the kinds that the list's buttons report, so a new kind needs an entry here. All
 * three take the same props.
 */
const DIALOGS = { history: PaymentHistoryDialog, refund: RefundDialog, charge: ChargeDialog }

/** Every booking with what was paid for it. Whoever hosts it gives it the heading "Payments & Refunds". */
export function PaymentsManager(props: Props) {
  const { webOnly } = useTexts(paymentTexts)
  // Decided before Payments is mounted, so in app mode none of its queries run.
  return isAppMode() ? <WebOnlyNotice title={webOnly} webPath="/manager/payments" /> : <Payments {...props} />
}

function Payments({ chargesReady = true, banner }: Props) {
  const { intro, list: texts } = useTexts(paymentTexts)
  const { query, rows, currency } = usePaymentRows()
  const { access } = useCurrentUser()
  // A missing, zero or unreadable fee becomes 0, as does one still loading; "25" becomes 25. At 0
  // no fee is offered.
  const noShowFee = Number(useQuery(companyProfileQuery).data?.cancellation_fee) || 0
  // The booking asked for has its own failure and retry below, apart from those of the list.
  const { dialog, setDialog, asked } = usePaymentDialog()
  const [filter, setFilter] = useState<PaymentsFilter>({ search: '', status: 'all' })
  // The field answers at once; the list follows.
  const { search, status } = useDeferredValue(filter)
  // Undefined rows count as none here. The empty state checks rows as well, so that it does not
  // show while they are loading.
  const found = useMemo(() => filterPaymentRows(rows ?? [], status, search), [rows, status, search])
  const { shown, paging } = usePaging(found, 25, [search, status])
  // Needs its capital letter, as JSX would take a lowercase name for an HTML tag.
  const Dialog = dialog && DIALOGS[dialog.kind]
  // As the list has it now, so that the dialog learns of what has changed since it opened.
  const opened = dialog && (rows?.find(({ booking }) => booking.id === dialog.row.booking.id) ?? dialog.row)

  // The open booking is sought in all rows, not in the filtered ones, so typing in the search does
  // not take it from its dialog; if it is not there, the row it was opened with serves. The key is
  // the booking's id: a refetch keeps what was entered, and another booking starts afresh. A
  // currency that came with the dialog goes before the list's.
  return (
    <Stack useFlexGap spacing={2}>
      {banner}
      <SectionCard description={fill(intro, { day: timeInLanguage(todayIn(), todayIn()) })}>
        <PaymentFilters
          rows={rows}
          filter={filter}
          onChange={setFilter}
          isRefreshing={query.isFetching}
          onRefresh={() => void query.refetch()}
        />
        <FailureAlert of={asked} fallback={texts.bookingFailed} onRetry={asked.refetch} />
        <FailureAlert of={query} fallback={texts.loadFailed} onRetry={query.refetch} />
        {query.isLoading && <LoadingRows label={texts.loading} rows={5} height={104} />}
        {rows && !found.length && <EmptyState title={texts.emptyTitle}>{texts.empty}</EmptyState>}
        {shown.length > 0 && (
          <PaymentList rows={shown} onOpen={setDialog} currency={currency} mayRefund={mayRefund(access)} />
        )}
        {rows && (
          <Stack sx={{ position: { sm: 'sticky' }, bottom: 0, bgcolor: 'background.paper' }}>
            <Pager {...paging} pageSizes={[10, 25, 50, 100]} />
          </Stack>
        )}
      </SectionCard>
      <Suspense>
        {opened && Dialog && (
          <Dialog
            key={opened.booking.id}
            {...{ chargesReady, noShowFee }}
            row={opened}
            prefill={dialog.prefill}
            fallbackCurrency={dialog.currency || currency}
            onClose={() => setDialog(undefined)}
          />
        )}
      </Suspense>
    </Stack>
  )
}
