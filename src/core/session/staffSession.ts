import { localStore } from '../storage'
import { sessionToken } from './storedSession'

/** Where a tab keeps the state of its staff telemetry, in session storage. */
export const TELEMETRY_KEYS = {
  sessionId: 'staff_telemetry_session_id',
  tokenSignature: 'staff_telemetry_token_sig',
  okCount: 'staff_telemetry_ping_ok_count',
  failCount: 'staff_telemetry_ping_fail_count',
} as const

const STAFF_ROLES = ['manager', 'recruiter', 'employee', 'owner']

export const isStaffSession = () =>
  Boolean(sessionToken()) && STAFF_ROLES.includes(localStore.get('role')?.toLowerCase() ?? '')
