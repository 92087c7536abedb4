import Sync from '@mui/icons-material/SyncOutlined'
import Alert from '@mui/material/Alert'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { memo } from 'react'
import { errorMessage } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'
import { HintedButton } from '../common/HintedButton'
import { allPayrollQueries } from '../common/payrollQueries'
import type { PayrollRecord } from '../common/payrollRecord'
import { say } from '../run/say'
import { accountingApi, accountingQueries, connectionStatusQuery, mappingValidationQuery } from './accountingApi'
import type { AccountingProvider } from './accountingRecords'

const SERVICES = {
  xero: { name: 'Xero', prefix: 'xero' },
  quickbooks: { name: 'QuickBooks', prefix: 'qb' },
} as const

const STATUS_CHIPS: Record<string, { label: string; color?: StatusColor }> = {
  success: { label: 'Synced', color: 'success' },
  error: { label: 'Error', color: 'error' },
  pending: { label: 'Pending' },
}

const syncStatusChip = (status: string) => STATUS_CHIPS[status] ?? { label: status }

interface OfRun {
  runNumber: number
  onSynced: (runNumber: number, fields: PayrollRecord) => void
}

export const AccountingSyncRows = ({ payroll, ...ofRun }: OfRun & { payroll: PayrollRecord }) => (
  <SectionCard title="Accounting">
    <AutoGrid min={340} sx={{ columnGap: 4 }}>
      {(['xero', 'quickbooks'] as const).map((provider) => (
        <SyncRow
          key={provider}
          {...ofRun}
          provider={provider}
          payrollId={payroll.id}
          status={payroll[`${SERVICES[provider].prefix}_export_status`]}
          journalId={payroll[`${SERVICES[provider].prefix}_journal_id`]}
          exportError={payroll[`${SERVICES[provider].prefix}_export_error`]}
        />
      ))}
    </AutoGrid>
  </SectionCard>
)

interface RowProps extends OfRun {
  provider: AccountingProvider
  payrollId?: number
  status?: string | null
  journalId?: string | null
  exportError?: string | null
}

const SyncRow = memo(function SyncRow(props: RowProps) {
  const { provider, payrollId, status, journalId, exportError, runNumber, onSynced } = props
  const { name, prefix } = SERVICES[provider]
  const connection = useQuery(connectionStatusQuery(provider))
  const validation = useQuery(mappingValidationQuery(provider))
  const isConnected = Boolean(connection.data?.connected)
  const isMapped = Boolean(validation.data?.payroll?.ok)
  const lacksConnection = connection.data !== undefined && !isConnected
  const lacksMapping = isConnected && validation.data !== undefined && !isMapped
  const unknown = isConnected ? validation : connection

  const sync = useAction({
    mutationFn: ({ id }: { id: number; run: number }) => accountingApi[provider].exportPayroll({ payroll_id: id }),
    invalidates: [accountingQueries(provider), allPayrollQueries],
    onSuccess(answer, { run }) {
      say(`Payroll synced to ${name}`, 'success')
      const posted = answer?.[`${prefix}_journal_id`]
      onSynced(run, {
        [`${prefix}_export_status`]: 'success',
        [`${prefix}_export_error`]: null,
        ...(posted && { [`${prefix}_journal_id`]: posted }),
      })
    },
    onError: (error) => say(errorMessage(error, `Failed to sync payroll to ${name}`), 'error'),
  })

  const reasons = [
    lacksConnection && `Connect ${name} in Settings`,
    lacksMapping && `Complete payroll mapping in Settings → ${name}`,
    !payrollId && 'Save this payroll before syncing',
  ]

  return (
    <Stack useFlexGap spacing={1} role="group" aria-label={name}>
      <Row justify="between">
        <Row>
          <Typography sx={{ fontWeight: 600 }}>{name}</Typography>
          <StatusChip {...syncStatusChip(status || 'pending')} />
          {journalId && <Muted>#{journalId}</Muted>}
        </Row>
        <HintedButton
          hint={reasons.find(Boolean) || ''}
          variant="outlined"
          size="small"
          startIcon={<Sync />}
          loading={sync.isPending}
          loadingPosition="start"
          disabled={!isConnected || !isMapped || !payrollId}
          onClick={() => payrollId && sync.run({ id: payrollId, run: runNumber })}
        >
          Sync to {name}
        </HintedButton>
      </Row>
      {exportError && <Alert severity="warning">{exportError}</Alert>}
      {lacksConnection && (
        <Alert severity="info">
          Connect {name} from Settings → {name} to enable payroll exports.
        </Alert>
      )}
      {lacksMapping && (
        <Alert severity="warning">Complete the payroll account mapping in Settings → {name} before syncing.</Alert>
      )}
      {!unknown.data && (
        <FailureAlert error={unknown.error} fallback={`Failed to load the ${name} status.`} onRetry={unknown.refetch} />
      )}
    </Stack>
  )
})
