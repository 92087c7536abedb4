/*
 * Shows a tenant's latest client place on top, then recent client pings and login records side by
 * side. Both lists are mapped to the title and details that LineList takes, in the order in which
 * they arrive.
 */
import Divider from '@mui/material/Divider'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Section, SectionCard } from '@/core/ui/layout/SectionCard'
import { FactList } from '../shared/FactList'
import { bulleted, LineList } from '../shared/Lines'
import { formatPlace, formatTenantTime, type RiskTelemetry, textOrDash } from './tenantRecord'

export function RiskTelemetryCard({ telemetry }: { telemetry: RiskTelemetry }) {
  // May be absent, in which case the fact below gets the empty value itself and shows a dash.
  const latest = telemetry.latest_client_telemetry
  // A missing list becomes an empty one, so the section shows its empty text instead of failing on
  // map.
  const pings = (telemetry.recent_client_telemetry ?? []).map((ping) => ({
    title: bulleted(formatTenantTime(ping.event_at), textOrDash(ping.ip_masked), formatPlace(ping)),
    details: [bulleted(`${textOrDash(ping.device)} / ${textOrDash(ping.browser)}`, ping.page, ping.source)],
  }))
  // The user id is written out only when there is one: 7 gives "user_id=7", while a missing id is
  // handed to bulleted as it is.
  const logins = (telemetry.recent_login_audit ?? []).map((login) => ({
    title: bulleted(formatTenantTime(login.timestamp), textOrDash(login.outcome), textOrDash(login.ip_masked)),
    details: [bulleted(textOrDash(login.user_agent), login.user_id && `user_id=${login.user_id}`)],
  }))

  return (
    <SectionCard title="Risk telemetry">
      <FactList facts={{ 'Latest client telemetry': latest && formatPlace(latest) }} />
      <Divider />
      <AutoGrid min={360}>
        <Section title="Recent client telemetry">
          <LineList entries={pings} emptyText="No client telemetry rows yet." />
        </Section>
        <Section title="Recent login audit">
          <LineList entries={logins} emptyText="No login audit rows yet." />
        </Section>
      </AutoGrid>
    </SectionCard>
  )
}
