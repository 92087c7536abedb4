/*
 * Heads the tenant page with the name, the contact line, the status chips and the buttons that act
 * on the account and the website. Enabling runs here at once, while disabling is handed to the
 * parent through onDisable, because it needs a reason. A website step goes through changeWebsite,
 * then through the question about unpublished changes, then to the server. Its label, its colour
 * and whether it asks or reloads are looked up in WEBSITE_STEPS.
 */
import Button from '@mui/material/Button'
import { useQueryClient } from '@tanstack/react-query'
import { Link } from 'react-router'
import { getCompanyId } from '@/core/http/companyId'
import { useAction } from '@/core/http/useAction'
import { sessionToken } from '@/core/session/storedSession'
import { inNewTab } from '@/core/ui/ExternalLink'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { firstClickOnly } from '@/core/ui/firstClickOnly'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { askToUnpublish } from '@/website/shared/askToUnpublish'
import { isVerifiedState } from '@/website/shared/domainDiagnosis'
import type { TenantApi, WebsiteStep } from './tenantApi'
import { type AdminTenantRecord, accountState, tenantPublicUrl, textOrDash } from './tenantRecord'

interface Props {
  api: TenantApi
  tenant: AdminTenantRecord
  onDisable: () => void
}

/**
 * The detail query is fetched again after steps with reloads, and takesDraftsLive marks those that
 * would show pending changes to visitors and so may need a question first. The satisfies check
 * makes the compiler demand an entry for each WebsiteStep, while the const assertion keeps the
 * colours as the literals that the buttons accept.
 */
const WEBSITE_STEPS = {
  publish: { label: 'Publish website', color: 'success', reloads: true, takesDraftsLive: true },
  unpublish: { label: 'Unpublish website', color: 'warning', reloads: true, takesDraftsLive: false },
  republish: { label: 'Republish website', color: 'primary', reloads: false, takesDraftsLive: true },
  'clear-cache': { label: 'Clear cache', color: 'primary', reloads: false, takesDraftsLive: false },
} as const satisfies Record<WebsiteStep, object>

/**
 * Takes unknown, so that a missing flag or status can be passed as it is and gives the neutral
 * colour.
 */
const goodIf = (isGood: unknown) => (isGood ? 'success' : 'default')

export function TenantIdentityCard({ api, tenant, onDisable }: Props) {
  const { id, name, slug, email, phone, timezone, website } = tenant
  const queryClient = useQueryClient()
  // Awaited, so that a button wakes only when it shows the new state.
  const reload = () => queryClient.invalidateQueries({ queryKey: api.detailQuery.queryKey })
  // The wrapper passes no user id, so api.enable addresses the tenant itself.
  const enabling = useAction({ mutationFn: () => api.enable(), onSuccess: reload })
  // One action serves all the steps: while one runs, the step buttons are disabled, and only the
  // one whose step is in variables shows a spinner. Before the first run variables is unset, which
  // is why the failure alert waits for it before looking up a label.
  const websiteStep = useAction({
    mutationFn: api.changeWebsite,
    async questionBefore(step) {
      // Steps that take nothing live return before any request. For publish and republish the
      // tenant is loaded afresh, as changes may have been saved since this page was read. No
      // tenant, no website or no unpublished changes means no question.
      if (!WEBSITE_STEPS[step].takesDraftsLive || !(await api.loadTenant())?.website?.has_unpublished_changes)
        return null
      return {
        title: 'Publish unfinished changes?',
        text: `${name} has changes to the website that are not published yet. Visitors will see them, whether they are finished or not.`,
        confirmLabel: WEBSITE_STEPS[step].label,
      }
    },
    // Publish and unpublish change what the chips and the first button show, so they return the
    // promise of the reload. The other two return false and leave the query alone.
    onSuccess: (_, step) => WEBSITE_STEPS[step].reloads && reload(),
  })
  async function changeWebsite(step: WebsiteStep) {
    // The order of this test matters: a step other than unpublish skips the dialog, and unpublish
    // runs only when the dialog was agreed to.
    if (step !== 'unpublish' || (await askToUnpublish(`the site of ${name}`))) websiteStep.run(step)
  }
  const state = accountState(tenant)
  // The link to the manager dashboard needs a stored session whose company is this tenant, and the
  // company is asked for with the query switched off. In other cases the button leads to the
  // tickets of this company.
  const isSignedInThere = Boolean(sessionToken()) && getCompanyId({ allowQuery: false }) === id
  // The first place holds unpublish or publish by the live flag, and a missing website counts as
  // not live. The buttons are keyed by place, so the first one stays mounted when its step flips
  // instead of being replaced.
  const steps: WebsiteStep[] = [website?.is_live ? 'unpublish' : 'publish', 'republish', 'clear-cache']

  // Empty parts drop out of the contact line, so a tenant without a phone gets no trailing bullet.
  return (
    <SectionCard
      title={name}
      description={
        <>
          <div>{[slug, textOrDash(email), phone].filter(Boolean).join(' • ')}</div>
          <div>
            Company ID: {id} • Timezone: {textOrDash(timezone)}
          </div>
        </>
      }
      actions={
        state === 'disabled' ? (
          <Button variant="contained" loading={enabling.isPending} onClick={() => enabling.run()}>
            Enable tenant
          </Button>
        ) : (
          <Button variant="contained" color="error" disabled={enabling.isPending} onClick={firstClickOnly(onDisable)}>
            Disable tenant
          </Button>
        )
      }
    >
      <Row>
        <StatusChip color={state === 'active' ? 'success' : 'error'} label={`Account: ${state}`} />
        <StatusChip
          color={goodIf(isVerifiedState(website?.domain_status))}
          label={`Domain: ${website?.domain_status || 'none'}`}
        />
        <StatusChip
          color={goodIf(website?.ssl_status === 'active')}
          label={`SSL: ${website?.ssl_status || 'unknown'}`}
        />
        <StatusChip color={goodIf(website?.is_live)} label={`Publish: ${website?.is_live ? 'live' : 'draft'}`} />
      </Row>
      <Row>
        <Button size="small" variant="outlined" component="a" {...inNewTab(tenantPublicUrl(tenant))}>
          Open website
        </Button>
        {isSignedInThere ? (
          <Button size="small" variant="outlined" component="a" {...inNewTab(`/manager/dashboard?company_id=${id}`)}>
            Open manager dashboard
          </Button>
        ) : (
          <Button size="small" variant="outlined" component={Link} to={`/admin/tickets?company=${id}`}>
            Get access through a ticket
          </Button>
        )}
        {steps.map((step, place) => (
          <Button
            key={place}
            size="small"
            variant="outlined"
            color={WEBSITE_STEPS[step].color}
            disabled={websiteStep.isPending}
            loading={websiteStep.isPending && websiteStep.variables === step}
            onClick={firstClickOnly(() => changeWebsite(step))}
          >
            {WEBSITE_STEPS[step].label}
          </Button>
        ))}
      </Row>
      {websiteStep.variables && (
        <FailureAlert
          of={websiteStep}
          fallback={`Failed to ${WEBSITE_STEPS[websiteStep.variables].label.toLowerCase()}.`}
        />
      )}
      <FailureAlert of={enabling} fallback="Failed to enable tenant." />
    </SectionCard>
  )
}
