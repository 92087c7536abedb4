/*
 * Shows, for one payroll, a row per accounting service with its sync state and a button that posts
 * the payroll there as a journal. The parent joins the edited payroll with its ledger row through
 * `booksOf` and hands each row plain values. A row then asks whether the service is connected and
 * mapped, and holds the button back with a reason until nothing is missing. A successful post
 * rereads the ledger first and only then reports the new export fields to the owner of the payroll
 * through `onSynced`.
 */
import Sync from '@mui/icons-material/SyncOutlined'
import Alert from '@mui/material/Alert'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { memo, useEffect } from 'react'
import { NoAnswerAlert } from '@/core/money/NoAnswerAlert'
import { useMoneyAction } from '@/core/money/useMoneyAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'
import { HintedButton } from '../common/HintedButton'
import { allPayrollQueries } from '../common/payrollQueries'
import type { PayrollRecord } from '../common/payrollRecord'
import { PAYROLL_NOTICE } from '../common/say'
import { readFinalizedPayroll, useFinalizedPayroll } from '../finalize/finalizedPayroll'
import { useOtherService } from '../shared/accountingStatus'
import { accountingApi, accountingQueries, connectionStatusQuery, mappingValidationQuery } from './accountingApi'
import type { AccountingProvider } from './accountingRecords'
import { booksOf, SERVICES } from './books'

const STATUS_CHIPS: Record<string, { label: string; color?: StatusColor }> = {
  success: { label: 'Synced', color: 'success' },
  outdated: { label: 'Outdated', color: 'warning' },
  error: { label: 'Error', color: 'error' },
  pending: { label: 'Pending' },
}

/**
 * A status without an entry is shown under its own raw word and without a colour, so a new value
 * from the server still gets a readable chip.
 */
const syncStatusChip = (status: string) => STATUS_CHIPS[status] ?? { label: status }

interface Props {
  payroll: PayrollRecord
  runNumber: number
  onSynced: (runNumber: number, fields: PayrollRecord) => void
}

/**
 * Both rows are fed from the same ledger row, read once here. The payroll id is part of the key,
 * so moving to another payroll mounts fresh rows and no state of a sync carries over.
 */
export function AccountingSyncRows({ payroll, ...ofRun }: Props) {
  const finalized = useFinalizedPayroll(payroll)
  const { recruiter_id, region, start_date, end_date } = payroll
  return (
    <SectionCard title="Accounting">
      <AutoGrid min={340} sx={{ columnGap: 4 }}>
        {(['xero', 'quickbooks'] as const).map((provider) => (
          <SyncRow
            key={`${provider} ${payroll.id}`}
            {...ofRun}
            {...{ recruiter_id, region, start_date, end_date }}
            {...booksOf(provider, payroll, finalized)}
            provider={provider}
            payrollId={payroll.id}
            isFinalized={Boolean(finalized)}
          />
        ))}
      </AutoGrid>
    </SectionCard>
  )
}

/** Single values, so that typing in the editor does not draw the rows. */
interface RowProps
  extends Omit<Props, 'payroll'>,
    Pick<PayrollRecord, 'recruiter_id' | 'region' | 'start_date' | 'end_date'>,
    ReturnType<typeof booksOf> {
  provider: AccountingProvider
  payrollId?: number
  isFinalized: boolean
}

/**
 * Names only the first step that is still open: the connection comes before the mapping, because
 * the mapping can matter only once there are books to map to. `hint` is the short form for the
 * button, `text` the full sentence for the alert.
 */
function missingStep(name: string, isConnected: boolean) {
  const settings = `Settings → Integration activity → ${name}`
  return isConnected
    ? ({
        hint: `Complete payroll mapping in ${settings}`,
        severity: 'warning',
        text: `Complete the payroll account mapping in ${settings} before syncing.`,
      } as const)
    : ({
        hint: `Connect ${name} in Settings`,
        severity: 'info',
        text: `Connect ${name} from ${settings} to enable payroll exports.`,
      } as const)
}

/** Whether a service takes payrolls, and what is missing as soon as `query` has told. */
function useSetup(provider: AccountingProvider) {
  const connection = useQuery(connectionStatusQuery(provider))
  const validation = useQuery(mappingValidationQuery(provider))
  const isConnected = Boolean(connection.data?.connected)
  // Picks the question that decides at the moment. Until the connection is known to stand this is
  // the connection itself, so a failed status request is the one shown and retried; afterwards it
  // is the mapping check.
  const query = isConnected ? validation : connection
  const isReady = isConnected && validation.data?.payroll?.ok
  // While the deciding query has no data nothing is called missing, so a connected service does
  // not flash a request to connect during loading. The button stays disabled meanwhile through
  // `!query.data` in the row.
  const missing = query.data && !isReady ? missingStep(SERVICES[provider].name, isConnected) : undefined
  return { isConnected, query, missing }
}

/**
 * `run` keeps the rest of the row's props, among them the recruiter, region and dates by which the
 * ledger row is looked up.
 */
function useSync({ provider, payrollId, status, onSynced, ...run }: RowProps) {
  const { name, prefix, synced } = SERVICES[provider]
  const queryClient = useQueryClient()

  const readFinalized = () => readFinalizedPayroll(queryClient, run)
  // The subject carries both service and payroll, so `journal:xero:12` and `journal:quickbooks:12`
  // are told apart and doubt about one does not stand for the other.
  const sync = useMoneyAction({
    subject: `journal:${provider}:${payrollId}`,
    evidence: allPayrollQueries,
    read: readFinalized,
    // `runNumber` is not sent. It travels with the variables so that `onSuccess` reports the run
    // the sync was started for, even if another one is on screen when the answer arrives.
    mutationFn: ({ id }: { id: number; runNumber: number }) =>
      accountingApi[provider].exportPayroll({ payroll_id: id }),
    // Decides by the row handed in as `stored`, not by the status on screen, which may be older: a
    // sync made elsewhere turns up here as a question before a second journal is posted.
    questionBefore: (_, stored) =>
      stored?.[synced]
        ? { text: `${name} holds this payroll by now. Another sync may post it twice.`, confirmLabel: 'Sync again' }
        : null,
    invalidates: [accountingQueries(provider), allPayrollQueries],
    successText: `Payroll synced to ${name}`,
    failureText: `Failed to sync payroll to ${name}`,
    notice: PAYROLL_NOTICE,
    // A failed reread is swallowed on purpose: the journal is posted by then, and the fields below
    // must still reach the payroll.
    async onSuccess(answer, { runNumber }) {
      // Beside the ledger's old row, the new journal would pass for an outdated one.
      await readFinalized().catch(() => null)
      // For QuickBooks the prefix is `qb`, so this reads `qb_journal_id`. An answer without an id
      // leaves the key out altogether, and the status turns to success without overwriting the
      // journal number the payroll already has.
      const posted = answer?.[`${prefix}_journal_id`]
      onSynced(runNumber, {
        [`${prefix}_export_status`]: 'success',
        [`${prefix}_export_error`]: null,
        ...(posted && { [`${prefix}_journal_id`]: posted }),
      })
    },
  })

  // Read again since, the books may turn out to hold it.
  const { isUnknown, markChecked } = sync
  const isSynced = status === 'success'
  // An unknown outcome blocks the button. Once the reread books say success the doubt is settled,
  // and this clears it without the user having to confirm.
  useEffect(() => {
    if (isUnknown && isSynced) markChecked()
  }, [isUnknown, isSynced, markChecked])
  return sync
}

/**
 * `memo` compares props one by one. All but `onSynced` are single values, so the owner has to pass
 * a stable `onSynced`, or each keystroke draws both rows again.
 */
const SyncRow = memo(function SyncRow(props: RowProps) {
  const { provider, payrollId, isFinalized, status, journalId, exportError, runNumber } = props
  const { name } = SERVICES[provider]
  const { isConnected, query, missing } = useSetup(provider)
  const isOther = useOtherService(provider)
  const sync = useSync(props)
  // The first match wins, setup before payroll: an unsaved payroll on an unconnected service is
  // told to connect first. Any text here also disables the button, so an already synced payroll
  // cannot be posted again from this row.
  const reason =
    missing?.hint ||
    (!payrollId && 'Save this payroll before syncing') ||
    (status === 'success' && `${name} holds this payroll already`)

  // Hides a service that is not in use beside the other one, unless it still holds a journal of
  // this payroll, which must remain visible. The return stands below the hooks because React needs
  // them to run in the same order on each render.
  if (isOther && !isConnected && !journalId) return null
  return (
    <Stack useFlexGap spacing={1} role="group" aria-label={name}>
      <Row justify="between">
        <Row>
          <Typography sx={{ fontWeight: 600 }}>{name}</Typography>
          <StatusChip {...syncStatusChip(status)} />
          {journalId && <Muted>#{journalId}</Muted>}
        </Row>
        <HintedButton
          hint={reason || ''}
          variant="outlined"
          size="small"
          startIcon={<Sync />}
          loading={sync.isPending}
          loadingPosition="start"
          disabled={Boolean(reason) || !query.data || sync.isUnknown}
          onClick={() => payrollId && sync.run({ id: payrollId, runNumber })}
        >
          Sync to {name}
        </HintedButton>
      </Row>
      {status === 'outdated' && (
        <Muted>
          {isFinalized
            ? `${name} still holds this payroll as it was before its correction. Sync it again to replace that.`
            : `${name} still holds this journal, although its payroll was deleted. Finalize the period and sync it to replace that.`}
        </Muted>
      )}
      {sync.isUnknown && !sync.isPending && (
        <NoAnswerAlert action={sync}>
          The journal may have been posted. Look in {name} before you sync this payroll again.
        </NoAnswerAlert>
      )}
      {exportError && <Alert severity="warning">{exportError}</Alert>}
      {missing && <Alert severity={missing.severity}>{missing.text}</Alert>}
      {!query.data && (
        <FailureAlert of={query} fallback={`Failed to load the ${name} status.`} onRetry={query.refetch} />
      )}
    </Stack>
  )
})
