import { siteAddress } from '@/public_site/shared/siteAddress'
import type { ChosenSlot } from '../shared/slot_picker/AvailabilitySlotPicker'

/** What an embedded site's pages hand on in their addresses: that they are embedded, and in which look. */
export const embedLinkParams = ['embed', 'primary', 'text', 'h', 'b', 'link', 'hfont', 'bfont', 'cardbg'] as const

interface Visit {
  slug: string
  providerId: string
  serviceId: string
  /** The present page's query. */
  search: string
}

/** The booking page for a time that was chosen on a provider's page. */
export function slotAddress({ slug, providerId, serviceId, search }: Visit, slot: ChosenSlot): string {
  const present = new URLSearchParams(search)
  const query = new URLSearchParams()
  for (const name of embedLinkParams) if (present.get(name)) query.set(name, present.get(name) as string)
  const { date, start_time, timezone } = slot
  const choice = { employee_id: providerId, service_id: serviceId, date, start_time, timezone }
  for (const [name, value] of Object.entries(choice)) if (value) query.set(name, value)
  return `${siteAddress(slug).basePath}/book?${query}`
}
