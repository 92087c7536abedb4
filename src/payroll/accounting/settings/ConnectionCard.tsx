/*
 * Shows whether one accounting service is connected and offers the steps that this state allows.
 * The caller owns the status query and passes it in whole, so the card, its buttons and its
 * refresh all work on the same result. Until a status has been read there are no buttons; after
 * that there is either a connect button, or the group that opens the analytics page, refreshes and
 * disconnects. Connecting goes on in a page whose address the server gives, while disconnecting
 * ends with the status being read again.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import type { UseQueryResult } from '@tanstack/react-query'
import { Link } from 'react-router'
import { UserError } from '@/core/http/errorMessage'
import { localizedTime } from '@/core/i18n/localizedTime'
import { accountingTexts } from '@/core/i18n/resources/en/settings.accounting'
import { settingsCommonTexts } from '@/core/i18n/resources/en/settings.common'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { browser } from '@/core/platform/browser'
import { isSafeLink } from '@/core/safety/links'
import { Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { accountingApi, connectionStatusQuery } from '../accountingApi'
import { type ConnectionStatus, canManage } from '../accountingRecords'
import type { AccountingService } from './accountingService'
import { useSettingStep } from './useSettingStep'

interface Props {
  service: AccountingService
  status: UseQueryResult<ConnectionStatus>
}

function ConnectionActions({ service, status }: Props) {
  const { provider, name, texts } = service
  const common = useTexts(settingsCommonTexts)
  const shared = useTexts(accountingTexts).connection
  // Taken from the status itself, so a new reading can change which buttons are enabled.
  const isDenied = !canManage(status.data)
  const connecting = useSettingStep(
    async () => {
      const url = (await accountingApi[provider].connect())?.url
      // The address comes from the server's answer and is checked before the browser gets it. With
      // no answer, no address or one that isSafeLink turns down, the step fails with a text that
      // names the service, and nothing is opened.
      if (!url || !isSafeLink(url)) throw new UserError(fill(shared.noPage, { service: name }))
      browser.open(url)
      // No words of success and nothing to reread: at this point a page has been opened, which
      // does not yet tell whether the service is connected.
      return undefined
    },
    fill(shared.connectFailed, { service: name }),
  )
  // Once the reread status says that the service is no longer connected, the branch below swaps
  // this button for the connect one.
  const disconnecting = useSettingStep(
    () => accountingApi[provider].disconnect().then(() => fill(shared.disconnected, { service: name })),
    shared.disconnectFailed,
    [connectionStatusQuery(provider)],
  )

  if (!status.data?.connected) {
    return (
      <Button variant="contained" disabled={isDenied} loading={connecting.isPending} onClick={() => connecting.run()}>
        {texts.connection.connect}
      </Button>
    )
  }
  return (
    <>
      <Button component={Link} to="/analytics">
        {texts.guide.openRevenue}
      </Button>
      <Button
        disabled={isDenied && service.refreshNeedsPermission}
        loading={status.isFetching}
        onClick={() => status.refetch()}
      >
        {common.refresh}
      </Button>
      <Button color="error" disabled={isDenied} loading={disconnecting.isPending} onClick={() => disconnecting.run()}>
        {texts.connection.disconnect}
      </Button>
    </>
  )
}

/**
 * The buttons depend on the data and not on the success of the last request, so they stay when a
 * refresh fails after an earlier reading. The company name stands in only for a null or undefined
 * organization name; an empty one is shown as it is.
 */
export function ConnectionCard({ service, status }: Props) {
  const texts = service.texts.connection
  const { status: what } = useTexts(accountingTexts).loaded
  return (
    <SectionCard title={texts.title} actions={status.data && <ConnectionActions service={service} status={status} />}>
      <Loaded query={status} what={fill(what, { service: service.name })} rows={1}>
        {({ connected, org_name, company_name, last_synced_at, last_error }) => (
          <>
            <Row>
              <StatusChip
                color={connected ? 'success' : 'default'}
                label={connected ? texts.connected : texts.notConnected}
              />
              <Typography sx={{ fontWeight: 600 }}>{org_name ?? company_name}</Typography>
              {last_synced_at && <Muted>{fill(texts.lastSynced, { value: localizedTime(last_synced_at) })}</Muted>}
            </Row>
            {last_error && <Alert severity="warning">{last_error}</Alert>}
            {!connected && <Muted>{texts.connectNote}</Muted>}
            {connected && !canManage(status.data) && <Alert severity="info">{texts.readOnlyNote}</Alert>}
          </>
        )}
      </Loaded>
    </SectionCard>
  )
}
