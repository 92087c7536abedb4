/*
 * Gives the payments frame its screen, whose code stays behind a dynamic import.
 */
import { hosted } from '@/core/ui/hosted'
import { PaymentsHubFrame } from '@/manager/views/PaymentsHubFrame'

const payments = hosted('PaymentsManager', () => import('@/services/payments/PaymentsManager'))

export const PaymentsHubView = () => <PaymentsHubFrame payments={payments} />
