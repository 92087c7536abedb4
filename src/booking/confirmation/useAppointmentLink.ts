import { useParams, useSearchParams } from 'react-router'
import { useTenantSlug } from '@/core/session/tenantSlug'
import type { AppointmentLink } from './appointmentLinkApi'

/** The appointment that the page's address names; what it does not name is empty. */
export function useAppointmentLink(slugOverride?: string): AppointmentLink {
  const { bookingId, appointmentId = '' } = useParams()
  const [query] = useSearchParams()
  const token = query.get('token') || query.get('t') || ''
  return { slug: useTenantSlug(slugOverride), bookingId: bookingId ?? appointmentId, token }
}

export const isCompleteLink = ({ slug, bookingId, token }: AppointmentLink): boolean =>
  Boolean(slug && bookingId && token)
