/*
 * Builds the settings page of one accounting service. The two exported panels differ only in the
 * service object they pass, which carries the texts and the ways of reading that service's data;
 * the rest is shared. The connection status is read first and decides whether the actual settings
 * appear. These then load presets, catalog, mappings and validation side by side, and each part
 * shows as soon as its own data is there.
 */
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { type ReactNode, useState } from 'react'
import { accountingTexts } from '@/core/i18n/resources/en/settings.accounting'
import { quickBooksTexts } from '@/core/i18n/resources/en/settings.quickbooks'
import { xeroTexts } from '@/core/i18n/resources/en/settings.xero'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { SelectField } from '@/core/ui/form/SelectField'
import { Loaded } from '@/core/ui/Loaded'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import {
  accountMapQuery,
  catalogQuery,
  connectionStatusQuery,
  mappingValidationQuery,
  presetsQuery,
} from '../accountingApi'
import { type ConnectionStatus, canManage } from '../accountingRecords'
import { MAPPING_GROUPS } from '../mappingKinds'
import { IntegrationsOverviewCard, MappingHelpCard, WorkflowsCard } from './AccountingHelp'
import { AccountMappingSection } from './AccountMappingSection'
import type { AccountingService } from './accountingService'
import { ConnectionCard } from './ConnectionCard'
import { DefaultsCard } from './DefaultsCard'
import { DepartmentTrackingCard } from './DepartmentTrackingCard'
import { MappingStatusCard } from './MappingStatusCard'
import { quickBooksService } from './quickBooksService'
import { xeroService } from './xeroService'

/**
 * The service is built anew on each render, from texts in the current language, so it should not
 * serve as an effect dependency or memo key.
 */
export const XeroSettingsPanel = () => <AccountingSettingsPanel service={xeroService(useTexts(xeroTexts))} />

export const QuickBooksSettingsPanel = () => (
  <AccountingSettingsPanel service={quickBooksService(useTexts(quickBooksTexts))} />
)

function AccountingSettingsPanel({ service }: { service: AccountingService }) {
  const status = useQuery(connectionStatusQuery(service.provider))
  // Created once and placed at exactly one of two spots, above the settings or among them. When a
  // change of connection moves it, React mounts it again, which closes an open guide.
  const help = <MappingHelpCard service={service} />
  // Without a connection there are no settings to stand among, so the help comes first whatever
  // the service prefers. This also holds while the status is still loading.
  const standsFirst = service.helpStands === 'before the settings' || !status.data?.connected
  return (
    <Stack useFlexGap spacing={2}>
      <ConnectionCard service={service} status={status} />
      <IntegrationsOverviewCard />
      <WorkflowsCard service={service} />
      {standsFirst && help}
      {status.data?.connected && (
        <ConnectedSettings
          service={service}
          status={status.data}
          readAt={status.dataUpdatedAt}
          help={!standsFirst && help}
        />
      )}
    </Stack>
  )
}

interface ConnectedProps {
  service: AccountingService
  status: ConnectionStatus
  /**
   * When the status was last fetched, in milliseconds; it lets `DefaultsCard` tell a fresh reading
   * of the saved defaults from an older one.
   */
  readAt: number
  help: ReactNode
}

/**
 * A component of its own so that its queries start only once the service is connected, and not for
 * a visitor who has yet to connect it.
 */
function ConnectedSettings({ service, status, readAt, help }: ConnectedProps) {
  const { provider, texts } = service
  const { loaded: parts, accountsFailed } = useTexts(accountingTexts)
  const presets = useQuery(presetsQuery(provider))
  const catalog = useQuery(catalogQuery(provider))
  const mappings = useQuery(accountMapQuery(provider))
  // Not wrapped in `Loaded`, unlike the others: the mapping rows stay usable without it and merely
  // show no warning, as `missing` falls back to an empty list.
  const validation = useQuery(mappingValidationQuery(provider))
  const [presetId, setPresetId] = useState('')
  // Before a choice, or if the chosen preset is gone after a refetch, the first one applies. The
  // choice lives only in this component and affects nothing but the hints under the mapping rows.
  const preset = presets.data?.find(({ id }) => id === presetId) ?? presets.data?.[0]
  // Only an explicit false makes the page read-only; a status without permissions leaves it
  // editable.
  const shared = { service, readOnly: !canManage(status) }
  // Undefined until the catalog has arrived. The mapping sections wait for it even when the
  // mappings are there, because a stored key could not be matched to an option without the
  // accounts.
  const accounts = catalog.data && service.accountsOf(catalog.data)
  // A service that does not ask for the permission can always preview; for one that does, again
  // only an explicit false denies.
  const canPreview = !service.previewNeedsPermission || status.permissions?.can_export_accounting !== false

  return (
    <>
      <SectionCard title={texts.presets.title} description={texts.presets.subtitle}>
        <Loaded query={presets} what={parts.presets} rows={1}>
          {(all) => (
            <SelectField
              label={texts.presets.label}
              options={all.map(({ id, label }) => ({ value: id, label }))}
              value={preset?.id ?? ''}
              onChange={setPresetId}
              helperText={preset?.description}
              sx={{ maxWidth: 480 }}
            />
          )}
        </Loaded>
      </SectionCard>
      <Loaded query={catalog} what={parts.accounts} failureText={fill(accountsFailed, { service: service.name })}>
        {(loaded) => (
          <>
            <DefaultsCard {...shared} catalog={loaded} saved={status.defaults ?? {}} readAt={readAt} />
            <DepartmentTrackingCard {...shared} catalog={loaded} />
          </>
        )}
      </Loaded>
      {help}
      <MappingStatusCard service={service} validation={validation} canPreview={canPreview} />
      <Loaded query={mappings} what={parts.mappings}>
        {(stored) =>
          accounts &&
          MAPPING_GROUPS.map((group) => (
            <AccountMappingSection
              key={group}
              {...shared}
              group={group}
              accounts={accounts}
              mappings={stored}
              preset={preset}
              missing={validation.data?.[group]?.missing ?? []}
            />
          ))
        }
      </Loaded>
    </>
  )
}
