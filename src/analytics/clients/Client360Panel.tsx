/*
 * Looks up one client by e-mail or ID and shows that client's figures for a date range. The props
 * seed the fields, later changes of the props are merged in, and typing changes only local state.
 * A debounced copy of the fields drives the query, and the profile is drawn only once that copy
 * has caught up with the fields.
 */
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { isoToZonedInput } from '@/core/dates/timezoneUtils'
import { resolveTimezone } from '@/core/dates/zones'
import { NO_VALUE } from '@/core/format'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Heading } from '@/core/ui/layout/Heading'
import { Section, SectionCard } from '@/core/ui/layout/SectionCard'
import { useDebouncedValue } from '@/core/useDebouncedValue'
import { Stats } from '../common/Stats'
import { figureOrDash, money, percent } from '../shared/analyticsFormats'
import { analyticsQuery } from '../shared/analyticsQuery'
import { windowOf } from '../shared/analyticsRange'
import { countChips, FigureChips } from '../shared/Chips'
import { RangeFields } from '../shared/RangeFields'
import type { ClientIntel, ClientWindow } from './clientAnalytics'
import { moneyStats, ReportState } from './clientFigures'

interface Lookup extends ClientWindow {
  clientId: string
  clientEmail: string
}

/**
 * An ID of nothing but dots and spaces does not count: encodeURIComponent leaves dots as they are,
 * and ".." as a path segment would lead to another address.
 */
const isNamed = ({ clientId, clientEmail }: Lookup) => Boolean(clientEmail.trim() || clientId.replace(/[.\s]/g, ''))

/**
 * The e-mail wins when both are filled in, and the ID is then not sent at all. Callers check
 * isNamed first, or the path would have an empty ID.
 */
function intelQuery(lookup: Lookup) {
  const email = lookup.clientEmail.trim()
  return email
    ? analyticsQuery<ClientIntel>('client/intel', { ...windowOf(lookup), email })
    : analyticsQuery<ClientIntel>(`clients/${encodeURIComponent(lookup.clientId.trim())}/intel`, windowOf(lookup))
}

/** What the page has changed: the client as a whole, and each end or zone of the range that it has not emptied. */
function changesOf(before: Lookup, given: Lookup): Partial<Lookup> {
  const { clientId, clientEmail } = given
  // ID and e-mail change as a pair. If the page moves from ID 5 to ID 8 without an e-mail, the
  // e-mail in the field is emptied too; left there, it would win over the new ID.
  const changes: Partial<Lookup> =
    clientId === before.clientId && clientEmail === before.clientEmail ? {} : { clientId, clientEmail }
  // An end that the page has emptied is skipped, so the field keeps its date. One that the page
  // did not touch is skipped as well, which keeps what was typed there.
  for (const name of ['from', 'to', 'tz'] as const)
    if (given[name] && given[name] !== before[name]) changes[name] = given[name]
  return changes
}

/** One client's figures. Its fields start from the props, and follow them whenever they change. */
export function Client360Panel(given: Lookup) {
  const [lookup, setLookup] = useState(given)
  // The props as last merged into the fields, kept to tell a change by the page from an edit by
  // the user.
  const [followed, setFollowed] = useState(given)
  const change = (changes: Partial<Lookup>) => setLookup({ ...lookup, ...changes })
  // Compared by content, because the props are a new object at every render. Setting state while
  // rendering makes React start over before it draws the children, so no stale fields appear;
  // `followed` must be set here, or this would repeat without end.
  if (JSON.stringify(followed) !== JSON.stringify(given)) {
    setFollowed(given)
    change(changesOf(followed, given))
  }
  // Holds the very object that was in `lookup` once typing has paused for 250 ms, which is why
  // comparing by identity below is enough.
  const asked = useDebouncedValue(lookup, 250)
  // While the fields are ahead of the lookup, its answer is another client's or another range's.
  const isCurrent = asked === lookup
  // refetch ignores `enabled`, so the Refresh button checks isNamed for itself, and isCurrent as
  // well, or it would reload the previous client.
  const intel = useQuery({ ...intelQuery(asked), enabled: isNamed(asked) })

  return (
    <Section title="Client 360°" description="Per-client KPIs and telemetry (email-first lookup)">
      <FilterBar
        actions={
          <>
            {isNamed(lookup) && <Button onClick={() => change({ clientId: '', clientEmail: '' })}>Clear</Button>}
            <Button variant="contained" disabled={!isNamed(lookup)} onClick={() => isCurrent && intel.refetch()}>
              Refresh
            </Button>
          </>
        }
      >
        <TextField
          label="Client Email"
          placeholder="client@example.com"
          value={lookup.clientEmail}
          onChange={({ target }) => change({ clientEmail: target.value })}
        />
        <TextField
          label="Client ID (optional)"
          placeholder="123"
          value={lookup.clientId}
          onChange={({ target }) => change({ clientId: target.value })}
        />
        <RangeFields value={lookup} onChange={change} />
      </FilterBar>
      <ReportState query={intel} failureText="Failed to load client profile" />
      {isCurrent && !intel.error && intel.data && <Profile {...intel.data} />}
    </Section>
  )
}

/**
 * Headings with their keys in the telemetry. The const assertion keeps the keys literal, so that
 * they can index it.
 */
const SIGHTINGS = [
  ['Top Cities', 'city_counts'],
  ['Devices', 'device_counts'],
  ['Browsers', 'browser_counts'],
] as const

function Profile({ client, kpis = {}, channels, telemetry }: ClientIntel) {
  // Turns "2024-05-01T14:30" into "2024-05-01 14:30". An empty result is shown as NO_VALUE below.
  const lastSeen = isoToZonedInput(telemetry?.last_seen, resolveTimezone()).replace('T', ' ')
  return (
    <Section title={client?.name || `Client #${client?.id}`} description={client?.email && `(${client.email})`}>
      <Stats
        items={[
          ['Visits', kpis.visits, `Kept ${kpis.kept ?? 0}`],
          ['No-Show Rate', percent(kpis.no_show_rate), `${kpis.no_show ?? 0} no-shows`],
          ...moneyStats(kpis),
          ['LTV (All-time)', money(kpis.ltv)],
          ['Avg Rebook Interval', figureOrDash(kpis.avg_rebook_interval_days, (days) => `${days} d`)],
        ]}
      />
      <AutoGrid min={360}>
        <SectionCard title="Channel Mix (this window)">
          <FigureChips items={countChips(channels)} emptyText="No bookings." />
        </SectionCard>
        <SectionCard title="Telemetry (last 90 days)">
          <FigureChips items={[`Last seen: ${lastSeen || NO_VALUE}`, `Last IP: ${telemetry?.last_ip || NO_VALUE}`]} />
          {SIGHTINGS.map(([title, key]) => (
            <div key={key}>
              <Heading variant="subtitle2" gutterBottom>
                {title}
              </Heading>
              <FigureChips items={countChips(telemetry?.[key])} />
            </div>
          ))}
        </SectionCard>
      </AutoGrid>
    </Section>
  )
}
