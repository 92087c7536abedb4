/*
 * Shows the digital goods of one order, and lets the client open a good or renew its link. The
 * goods come from one cached query, and each is drawn by DigitalGood, which asks for a fresh link
 * before opening anything. The new link goes back through onChange into that same cache, so the
 * list is redrawn without another read. Failures of the list and of a single link are reported
 * separately, each in its own place.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { type LaterTab, openLaterTab } from '@/core/files/laterTab'
import { useAction } from '@/core/http/useAction'
import { titleCaseSnake } from '@/core/titleCaseSnake'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { StatusChip } from '@/core/ui/StatusChip'
import { BlockedTab } from '../ui/BlockedTab'
import { timeText } from '../ui/timeText'
import { type ClientDigitalAccess, digitalStatus, withFreshLink } from './clientOrder'
import { clientOrdersApi, digitalAccessQuery } from './clientOrdersApi'
import { OrderSection } from './OrderSection'

/**
 * A status that is missing here gives undefined, and the chip then gets no colour of its own.
 */
const STATUS_COLORS: Record<string, 'success' | 'warning' | undefined> = {
  active: 'success',
  pending_payment: 'warning',
}

/** The order's digital goods; nothing for an order without any. */
export function DigitalAccess({ slug, orderId }: { slug: string; orderId: number }) {
  const queries = useQueryClient()
  const access = useQuery(digitalAccessQuery(slug, orderId))
  // Hides the section only once the answer is in. While loading or after a failure it stays, so
  // that the message and the retry have a place. The hooks stand above this return because React
  // needs them called on every render.
  if (access.isSuccess && !access.data?.has_digital_access) return null

  // Swaps the one good with the same id in the cached answer and keeps the others and their order.
  // The key must come from digitalAccessQuery, or the change would land in an entry that nobody
  // here reads.
  const replace = (changed: ClientDigitalAccess) =>
    queries.setQueryData(digitalAccessQuery(slug, orderId).queryKey, (answer) => ({
      ...answer,
      entitlements: answer?.entitlements?.map((good) => (good.id === changed.id ? changed : good)),
    }))
  return (
    <OrderSection title="Digital Access">
      {access.isLoading && <Typography role="status">Loading digital access...</Typography>}
      <FailureAlert
        site={slug}
        of={access}
        fallback="Could not load digital access details."
        onRetry={access.refetch}
      />
      {access.data?.entitlements?.map((good) => (
        <DigitalGood key={good.id} slug={slug} good={good} onChange={replace} />
      ))}
    </OrderSection>
  )
}

interface GoodProps {
  slug: string
  good: ClientDigitalAccess
  onChange: (good: ClientDigitalAccess) => void
}

function DigitalGood({ slug, good, onChange }: GoodProps) {
  const { title, status_label, access_instructions, access_code, access_code_hint, deny_message } = good
  const { download_count, max_downloads, entitlement_expires_at, can_open } = good
  const status = digitalStatus(good)
  // Serves both buttons: "Open / Download" passes a tab that is already open, and "Refresh link"
  // passes null, which renews the link and opens nothing.
  const refresh = useAction({
    async mutationFn(tab: LaterTab | null) {
      // An empty tab would be left behind if the request failed, so it is closed first. The
      // failure is thrown again so that the alert below can show it.
      const link = await clientOrdersApi.refreshLink(good.id).catch((failure) => {
        tab?.close()
        throw failure
      })
      if (!link.url) tab?.close()
      // Blocked means that there was a tab and a link, but the tab could not show it. With null
      // for the tab this is false, so a mere refresh does not bring up the blocked notice.
      return { ...link, isBlocked: Boolean(tab && link.url && !tab.show(link.url)) }
    },
    // Runs for an answer without a link as well, so the cached good then takes over that empty
    // result.
    onSuccess: ({ url, expires }) => onChange(withFreshLink(good, url, expires)),
    isRepeatable: true,
  })
  const { isPending, data: link } = refresh
  function open() {
    // The tab is opened during the click itself, before the request. Browsers tend to block a
    // window that is opened only after waiting for an answer.
    const tab = openLaterTab()
    // When the action does not start, mutationFn will not run to close the tab, so it is closed
    // here.
    if (!refresh.run(tab)) tab.close()
  }
  return (
    <Box sx={{ display: 'grid', gap: 1, p: 2, borderRadius: 2, border: 1, borderColor: 'divider' }}>
      <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 1 }}>
        <Typography component="h4" sx={{ fontWeight: 600 }}>
          {title || 'Digital asset'}
        </Typography>
        <StatusChip label={status_label || titleCaseSnake(status)} color={STATUS_COLORS[status]} />
      </Box>
      {access_instructions && <Typography variant="body2">{access_instructions}</Typography>}
      {access_code && (
        <Typography variant="body2">
          Access code: <strong>{access_code}</strong>
        </Typography>
      )}
      {!access_code && access_code_hint && (
        <Typography variant="body2">Access code hint: {access_code_hint}</Typography>
      )}
      <Typography variant="body2">
        Downloads: {download_count ?? 0}
        {max_downloads == null ? ' (unlimited)' : ` / ${max_downloads}`}
      </Typography>
      {entitlement_expires_at && (
        <Typography variant="body2">Access expires: {timeText(entitlement_expires_at)}</Typography>
      )}
      {status !== 'active' && deny_message && <Alert severity="info">{deny_message}</Alert>}
      <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1 }}>
        <Button size="small" variant="contained" disabled={!can_open || isPending} onClick={open}>
          Open / Download
        </Button>
        <Button size="small" disabled={status === 'pending_payment' || isPending} onClick={() => refresh.run(null)}>
          Refresh link
        </Button>
      </Box>
      {link && !link.url && <Alert severity="info">No link is available right now.</Alert>}
      {link?.isBlocked && <BlockedTab href={link.url} />}
      <FailureAlert
        site={slug}
        of={refresh}
        fallback="Could not refresh access link. No link is available right now."
      />
    </Box>
  )
}
