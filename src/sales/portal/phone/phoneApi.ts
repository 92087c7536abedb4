import { queryOptions } from '@tanstack/react-query'
import { fieldsOf } from '../../common/answers'
import type {
  CHOSEN_STATUSES,
  InboundAvailabilityStatus,
  InboundCall,
  InboundRepAvailability,
} from '../../inbound/inboundCall'
import type { InboundMapping } from '../../inbound/inboundRouting'
import { salesRepApi } from '../salesRepApi'

export interface RepPhoneWorkspace {
  availability?: InboundRepAvailability | null
  /** The rep's active mappings. */
  departments?: InboundMapping[]
  current_inbound_session?: InboundCall | null
  /** What this page has just saved: during a call the back end keeps it to itself. */
  saved_status?: keyof typeof CHOSEN_STATUSES | undefined
}

export interface AvailabilityUpdate {
  status: InboundAvailabilityStatus
  department_key?: string | null
  manual_pause_reason?: string | null
  device_registered: boolean
}

export const phoneWorkspaceQuery = queryOptions({
  queryKey: ['sales-rep', 'phone'],
  queryFn: () => fieldsOf<RepPhoneWorkspace>(salesRepApi.get('/phone/workspace')),
})

/** `token` serves where the stored one is gone: a phone signs off after "Logout", or while its page closes. */
export async function updatePhoneAvailability(
  update: AvailabilityUpdate,
  token: string | null,
): Promise<InboundRepAvailability> {
  const body = {
    ...update,
    department_key: update.department_key || undefined,
    manual_pause_reason: update.manual_pause_reason || undefined,
  }
  const options = { keepalive: true, headers: { Authorization: token && `Bearer ${token}` } }
  return {
    status: 'offline',
    ...(await fieldsOf<InboundRepAvailability>(salesRepApi.post('/phone/availability', body, options))),
  }
}
