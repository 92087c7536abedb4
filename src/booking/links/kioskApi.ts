import { apiClient, noCompanyHeaderConfig } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'

const guest = noCompanyHeaderConfig({ noAuth: true })
const PATIENCE_MS = 10_000

export const kioskApi = {
  /** The address of the payment page; empty when the back end gives none that may be opened. */
  async start(token: string, tip_cents: number): Promise<string> {
    const answer = await bodyOf(
      apiClient.post<{ url?: string } | null>('/api/kiosk/checkout-session', { token, tip_cents }, guest),
    )
    return /^https?:\/\//i.test(answer?.url ?? '') ? (answer?.url as string) : ''
  },

  /** Whether the payment is confirmed. An answer that does not come must not hold up the next question. */
  async isPaid(token: string): Promise<boolean> {
    const signal = AbortSignal.timeout(PATIENCE_MS)
    const answer = await bodyOf(
      apiClient.get<{ paid?: boolean } | null>('/api/kiosk/status', { ...guest, params: { token }, signal }),
    )
    return answer?.paid === true
  },
}
