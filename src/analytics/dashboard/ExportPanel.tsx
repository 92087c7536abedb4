/*
 * The common frame of the exports: it loads the connection to one accounting service and decides
 * from it whether sending is possible. The caller owns the range, the request and the result.
 * Changed days go up through `onRangeChange`, a click goes up through `onSend`, and the state of
 * the request comes back down as `action`. A request whose outcome is unknown shows a notice to
 * look in the books first, in place of the ordinary failure.
 */
import Alert from '@mui/material/Alert'
import Link from '@mui/material/Link'
import { useQuery } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { Link as RouterLink } from 'react-router'
import { DateRangeField } from '@/core/dates/DateRangeField'
import { type DateRange, isCompleteRange } from '@/core/dates/dateRange'
import { NoAnswerAlert } from '@/core/money/NoAnswerAlert'
import { SendButton } from '@/core/money/SendButton'
import type { MoneyProgress } from '@/core/money/useMoneyAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { connectionStatusQuery, useOtherService } from '@/payroll/shared/accountingStatus'

/**
 * The keys do more than pick a name: they form the `Books` type and are put into the link to the
 * settings as the tab to open.
 */
export const booksNames = { xero: 'Xero', quickbooks: 'QuickBooks' }
export type Books = keyof typeof booksNames

/**
 * The panel holds no range itself. Whoever renders it must store what `onRangeChange` reports and
 * pass it back, or the date fields will not move.
 */
export interface RangeProps {
  range: DateRange
  onRangeChange: (range: DateRange) => void
}

/**
 * Without `dryRun` the panel draws no preview checkbox. The explicit undefined lets a caller pass
 * the property conditionally even under exact optional property types.
 */
interface Props extends RangeProps {
  title: string
  provider: Books
  what: 'revenue' | 'documents'
  dryRun?: { value: boolean; onChange: (isOn: boolean) => void } | undefined
  fields?: ReactNode
  action: MoneyProgress
  failureText: string
  onSend: () => void
  /** What came of the last export. */
  children: ReactNode
}

/** Hands a range of days to an accounting service, once that is connected. */
export function ExportPanel({
  title,
  provider,
  what,
  range,
  onRangeChange,
  dryRun,
  fields,
  action,
  failureText,
  onSend,
  children,
}: Props) {
  // Until this has loaded the service counts as not connected, which keeps the send button
  // disabled. The hint to connect waits for data, so it does not flash up during loading.
  const status = useQuery(connectionStatusQuery(provider))
  const name = booksNames[provider]
  const isConnected = Boolean(status.data?.connected)
  // Only an explicit false withholds permission. With no permissions in the answer the comparison
  // is undefined against false, which permits, and Xero is not checked here at all.
  const isPermitted = provider === 'xero' || status.data?.permissions?.can_export_accounting !== false
  // The hook has to stay on the left of the `&&`, and this return below the query: behind the
  // connection test it would run on some renders only, which React does not allow. A service that
  // is connected keeps its panel whatever the hook says.
  if (useOtherService(provider) && !isConnected) return null
  return (
    <SectionCard title={title}>
      <FilterBar
        actions={
          <SendButton
            action={action}
            busyLabel="Exporting…"
            disabled={!isConnected || !isPermitted || !isCompleteRange(range)}
            onSend={onSend}
          >
            {`Send to ${name}`}
          </SendButton>
        }
      >
        {fields}
        <DateRangeField fromLabel="Start date" toLabel="End date" value={range} onChange={onRangeChange} />
        {dryRun && <SwitchField checkbox label="Preview only (dry run — do not post to QuickBooks)" {...dryRun} />}
      </FilterBar>
      <FailureAlert of={status} fallback={`Failed to load the ${name} connection.`} onRetry={status.refetch} />
      {status.data && !isConnected && (
        <Alert severity="info">
          Connect {name} from{' '}
          <Link component={RouterLink} to={`/manager/settings?tab=${provider}`}>
            Settings → Integration activity → {name}
          </Link>{' '}
          to {what === 'revenue' ? 'enable revenue exports' : 'export documents'}.
        </Alert>
      )}
      {isConnected && !isPermitted && (
        <Alert severity="info">{`You need export permission to send ${what === 'revenue' ? 'data' : 'documents'} to QuickBooks. Ask your finance admin to grant access.`}</Alert>
      )}
      {action.isUnknown ? (
        <NoAnswerAlert action={action}>
          {`The export may have reached ${name}. Look there before you send it again.`}
        </NoAnswerAlert>
      ) : (
        <FailureAlert of={action} fallback={failureText} />
      )}
      {children}
    </SectionCard>
  )
}
