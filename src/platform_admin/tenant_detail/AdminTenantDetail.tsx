/*
 * Shows one tenant in the admin console, chosen by the companyId in the route. A single detail
 * query brings the tenant, its users and its notes, and the cards of both tabs draw from that
 * result. Cards that change something get the same api object, whose query key lets them have the
 * detail fetched again. Disabling runs through state held here: a card puts a target in toDisable,
 * which opens the reason dialog, and closing the dialog clears it.
 */
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useParams } from 'react-router'
import { EmptyState } from '@/core/ui/EmptyState'
import { Loaded } from '@/core/ui/Loaded'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { TabStrip } from '@/core/ui/layout/TabStrip'
import { ConsolePage } from '../shared/ConsolePage'
import { DisableReasonDialog, type DisableTarget } from './DisableReasonDialog'
import { DomainDiagnosticsCard } from './DomainDiagnosticsCard'
import { HealthCard, WebsiteCard } from './OverviewCards'
import { TenantIdentityCard } from './TenantIdentityCard'
import { TenantNotesCard } from './TenantNotesCard'
import { TenantPaymentsTab } from './TenantPaymentsTab'
import { TenantUsersCard } from './TenantUsersCard'
import { tenantApi } from './tenantApi'

/**
 * The const assertion keeps each key as a literal, and the tab state takes its type from them.
 */
const TABS = [
  { key: 'overview', label: 'Overview' },
  { key: 'payments', label: 'Stripe & Payments' },
] as const

export function AdminTenantDetail() {
  const { companyId = '' } = useParams()
  // The key gives each tenant a fresh OpenTenant. Going from company 12 to 15 mounts it anew, so
  // the chosen tab, an open disable dialog or a diagnosis of 12 cannot carry over to 15.
  return <OpenTenant key={companyId} companyId={companyId} />
}

function OpenTenant({ companyId }: { companyId: string }) {
  const api = tenantApi(companyId)
  const detail = useQuery(api.detailQuery)
  const [tab, setTab] = useState<(typeof TABS)[number]['key']>('overview')
  // While this is null the dialog is not mounted, so its reason starts empty each time it opens.
  const [toDisable, setToDisable] = useState<DisableTarget | null>(null)

  return (
    <ConsolePage title="Tenant 360">
      <Loaded query={detail} what="tenant" rows={6}>
        {({ tenant, users, notes }) =>
          tenant ? (
            <TabStrip label="Tenant" tabs={TABS} value={tab} onChange={setTab}>
              {/* Only hidden, so that a diagnosis and a half-written note outlast a look at the other tab. */}
              <div hidden={tab !== 'overview'}>
                <Stack useFlexGap spacing={2}>
                  <TenantIdentityCard
                    api={api}
                    tenant={tenant}
                    onDisable={() => setToDisable({ kind: 'tenant', label: tenant.name ?? 'this tenant' })}
                  />
                  <AutoGrid min={360}>
                    <HealthCard tenant={tenant} />
                    <WebsiteCard tenant={tenant} />
                  </AutoGrid>
                  <DomainDiagnosticsCard api={api} tenant={tenant} />
                  <TenantUsersCard api={api} users={users} onDisable={setToDisable} />
                  <TenantNotesCard api={api} companyId={companyId} notes={notes} />
                </Stack>
              </div>
              {tab === 'payments' && <TenantPaymentsTab tenant={tenant} />}
            </TabStrip>
          ) : (
            <EmptyState>Nothing is known about this tenant.</EmptyState>
          )
        }
      </Loaded>
      {toDisable && <DisableReasonDialog api={api} target={toDisable} onClose={() => setToDisable(null)} />}
    </ConsolePage>
  )
}
