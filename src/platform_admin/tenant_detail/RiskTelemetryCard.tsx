import Divider from '@mui/material/Divider'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Section, SectionCard } from '@/core/ui/layout/SectionCard'
import { LineList } from '../shared/Lines'
import { FactList } from './FactList'
import { formatPlace, formatTenantTime, orDash, type RiskTelemetry } from './tenantRecord'

const dotted = (...parts: unknown[]) => parts.filter(Boolean).join(' • ')

export function RiskTelemetryCard({ telemetry }: { telemetry: RiskTelemetry }) {
  const latest = telemetry.latest_client_telemetry
  const pings = (telemetry.recent_client_telemetry ?? []).map((ping) => ({
    title: dotted(formatTenantTime(ping.event_at), orDash(ping.ip_masked), formatPlace(ping)),
    details: [dotted(`${orDash(ping.device)} / ${orDash(ping.browser)}`, ping.page, ping.source)],
  }))
  const logins = (telemetry.recent_login_audit ?? []).map((login) => ({
    title: dotted(formatTenantTime(login.timestamp), orDash(login.outcome), orDash(login.ip_masked)),
    details: [dotted(orDash(login.user_agent), login.user_id && `user_id=${login.user_id}`)],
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
