/*
 * Shows the chosen service, employee, time and price as a list of terms, and hands every wish to
 * change or confirm back to the caller through callbacks. It keeps no state: the end of the visit
 * is worked out from the slot and the service's duration on each render, and the price waits for
 * the tenant's currency. Row lays out one term with its value and, where it can be changed, a
 * button.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { momentInZone } from '@/core/dates/zonedMoment'
import { formatDollars } from '@/core/money/formatMoney'
import { appointmentMoment, startInstant } from '@/services/shared/bookingTimes'
import { useTenantCurrency } from '../shared/useTenantCurrency'
import type { BookingChoice } from './bookingChoice'

interface Props {
  slug: string
  choice: BookingChoice
  onEditService: () => void
  onEditProvider: () => void
  onEditTime: () => void
  onConfirm: () => void
}

/** What has been chosen, to be looked over before the checkout. */
export function BookingReviewCard({ slug, choice, onEditService, onEditProvider, onEditTime, onConfirm }: Props) {
  const { service, provider, slot } = choice
  // Where this is falsy the price stays blank, instead of standing there without its currency.
  const currency = useTenantCurrency(slug)
  const start = appointmentMoment(slot)
  // Minutes to milliseconds: 45 becomes 2,700,000. A service without a duration counts as 0, so
  // its end equals its start.
  const length = Number(service.duration ?? 0) * 60_000
  // The length is added to the instant and only then put into the slot's zone, so an end past
  // midnight or past a change of clocks still reads right. 45 minutes from 10:00 give 10:45.
  const end = momentInZone(new Date(Date.parse(startInstant(slot) ?? '') + length).toISOString(), slot.timezone)

  return (
    <Card sx={{ display: 'grid', gap: 2.5, maxWidth: 640, mx: 'auto', my: { xs: 2, md: 4 }, p: { xs: 2, sm: 4 } }}>
      <Typography variant="h4" component="h1">
        Review Your Booking
      </Typography>
      <Alert severity="info">Times are shown in {start?.zone}</Alert>
      <Box component="dl" sx={{ m: 0 }}>
        <Row label="Service:" onEdit={onEditService} edits="service">
          {service.name || 'N/A'}
        </Row>
        <Row label="Employee:" onEdit={onEditProvider} edits="employee">
          {provider.full_name || provider.name || 'N/A'}
        </Row>
        <Row label="Date:">{start?.longDate}</Row>
        <Row label="Time:" onEdit={onEditTime} edits="time">
          <bdi>
            {start?.clock} – {end?.clock}
          </bdi>
          <Typography variant="caption" component="div">
            (Local time: {start?.zone})
          </Typography>
        </Row>
        <Row label="Total Price">
          <strong>{currency && formatDollars(service.base_price ?? 0, currency)}</strong>
        </Row>
      </Box>
      <Button fullWidth variant="contained" size="large" onClick={onConfirm}>
        Confirm & Continue
      </Button>
    </Card>
  )
}

interface RowProps {
  label: string
  children: ReactNode
  onEdit?: () => void
  /** What the button changes, for those who do not see where it stands. */
  edits?: string
}

/**
 * Without `onEdit` there is no button, as for the date, which changes along with the time. Pass
 * `edits` with it, since the button's accessible name is made from it.
 */
const Row = ({ label, children, onEdit, edits }: RowProps) => (
  <Box
    sx={{
      display: 'grid',
      gridTemplateColumns: { sm: '130px 1fr' },
      alignItems: 'center',
      columnGap: 2,
      minHeight: 56,
      py: 1,
      borderBottom: 1,
      borderColor: 'divider',
    }}
  >
    <Box component="dt" sx={{ fontSize: '0.95rem' }}>
      <bdi>{label}</bdi>
    </Box>
    <Box component="dd" sx={{ display: 'flex', alignItems: 'center', gap: 2, m: 0 }}>
      <Box sx={{ flexGrow: 1, fontWeight: 600, overflowWrap: 'anywhere' }}>{children}</Box>
      {onEdit && (
        <Button size="small" aria-label={`Edit ${edits}`} onClick={onEdit}>
          Edit
        </Button>
      )}
    </Box>
  </Box>
)
