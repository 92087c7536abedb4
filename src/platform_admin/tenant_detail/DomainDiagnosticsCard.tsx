/*
 * Runs domain tests for a tenant on request and shows their result as chips. One action serves
 * both buttons, with the name of the test as its argument, so neither can be started while the
 * other runs. The answer goes into local state, which feeds the chips and decides whether an SSL
 * retry is offered, and the detail query is fetched again.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { NO_VALUE } from '@/core/format'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import {
  canRetrySsl,
  type DomainDiagnosis,
  dnsResult,
  domainState,
  isVerifiedState,
} from '@/website/shared/domainDiagnosis'
import type { TenantApi } from './tenantApi'
import { type AdminTenantRecord, formatTenantTime, textOrDash } from './tenantRecord'

export function DomainDiagnosticsCard({ api, tenant }: { api: TenantApi; tenant: AdminTenantRecord }) {
  // Kept apart from the request, since a failed run leaves the last diagnosis standing.
  const [diagnosis, setDiagnosis] = useState<DomainDiagnosis>({})
  // The name of the latest test stays in test.variables, and the failure text below is chosen by
  // it.
  const test = useAction({
    mutationFn: api.testDomain,
    invalidates: [api.detailQuery],
    // The body may come as an empty string; an empty object takes its place, so that the helpers
    // still get a diagnosis to read. The answer to a retry replaces the whole diagnosis too, not
    // only its SSL part.
    onSuccess: (answer) => setDiagnosis(answer || {}),
  })
  // The diagnosis wins over the stored status. Where it yields no state, the chip falls back to
  // the tenant's domain_status, and without a website that is undefined and shown through
  // textOrDash.
  const state = domainState(diagnosis) || tenant.website?.domain_status
  const { ssl_status, ssl_error, checked_at, last_checked } = diagnosis

  return (
    <SectionCard
      title="Domain diagnostics"
      actions={
        <>
          <Button size="small" variant="outlined" disabled={test.isPending} onClick={() => test.run('diagnose')}>
            Test now
          </Button>
          <Button
            size="small"
            variant="outlined"
            disabled={test.isPending || !canRetrySsl(diagnosis)}
            onClick={() => test.run('ssl/retry')}
          >
            Retry SSL
          </Button>
        </>
      }
    >
      <Row aria-live="polite">
        <DnsChip name="TXT" isFound={dnsResult(diagnosis, 'txt')} />
        <DnsChip name="CNAME" isFound={dnsResult(diagnosis, 'cname')} />
        <StatusChip color={ssl_status === 'active' ? 'success' : 'default'} label={`SSL: ${textOrDash(ssl_status)}`} />
        <StatusChip color={isVerifiedState(state) ? 'success' : 'default'} label={`Domain: ${textOrDash(state)}`} />
        <StatusChip label={`Checked: ${formatTenantTime(checked_at || last_checked)}`} />
      </Row>
      <FailureAlert
        of={test}
        fallback={test.variables === 'diagnose' ? 'Failed to run diagnostics.' : 'Failed to retry SSL.'}
        words="fixed"
      />
      {ssl_error && <Muted>SSL error: {ssl_error}</Muted>}
    </SectionCard>
  )
}

function DnsChip({ name, isFound }: { name: string; isFound: boolean | undefined }) {
  // Undefined has to be caught before the choice below, or a record without a result would show as
  // a red fail. For TXT, true gives "TXT: ok" and false gives "TXT: fail".
  if (isFound === undefined) return <StatusChip label={`${name}: ${NO_VALUE}`} />
  return <StatusChip color={isFound ? 'success' : 'error'} label={`${name}: ${isFound ? 'ok' : 'fail'}`} />
}
