import { useNavigate } from 'react-router'
import { useAction } from '@/core/http/useAction'
import { bookingsTexts } from '@/core/i18n/resources/en/manager.bookings'
import { useTexts } from '@/core/i18n/useTexts'
import { notify } from '@/core/ui/notify'
import { RowMenu } from '@/core/ui/table/RowMenu'
import type { CompanyProfile } from '@/settings/shared/companyProfile'
import { bookingStatusCode, type ManagerBooking } from '../shared/managerBooking'
import { type BookingAction, managerBookingsApi, managerBookingsQuery } from '../shared/managerBookingsApi'
import { signalSlotsRefresh } from '../shared/slotsRefresh'
import type { BookingRow } from './bookingRows'
import { chargeAddress, noShowFeeAddress, refundAddress } from './paymentsAddress'

export interface BookingDialog {
  kind: 'edit' | 'reassign' | 'payments' | 'collect'
  booking: ManagerBooking
}

/** What every row's menu needs of its table. */
export interface RowContext {
  chargesReady: boolean
  profile: CompanyProfile | undefined
  onOpen: (dialog: BookingDialog) => void
}

export function BookingRowActions({ row, chargesReady, profile, onOpen }: RowContext & { row: BookingRow }) {
  const { menu, done, columns } = useTexts(bookingsTexts)
  const navigate = useNavigate()
  const { booking, paymentStatus, hasCardOnFile } = row
  const status = bookingStatusCode(booking.status)
  const statusChange = useAction({
    mutationFn: (action: BookingAction) => managerBookingsApi.runAction(booking.id, action),
    invalidates: [managerBookingsQuery],
    successText: (_answer, action) => done[DONE_TEXTS[action]],
    onSuccess: signalSlotsRefresh,
    onError: () => notify(done.failed, { variant: 'error' }),
  })

  const runs = (label: string, action: BookingAction) => ({
    label,
    disabled: statusChange.isPending,
    onClick: () => void statusChange.run(action),
  })
  const opens = (label: string, kind: BookingDialog['kind']) => ({ label, onClick: () => onOpen({ kind, booking }) })
  const charges = (label: string, address: string) =>
    hasCardOnFile && { label, disabled: !chargesReady, onClick: () => void navigate(address) }

  return (
    <RowMenu
      label={`${columns.actions} #${booking.id}`}
      actions={[
        opens(menu.edit, 'edit'),
        { ...runs(menu.cancel, 'cancel'), isDangerous: true },
        status === 'no_show' ? runs(menu.markShow, 'mark-show') : runs(menu.markNoShow, 'no-show'),
        !['completed', 'cancelled', 'no_show'].includes(status) && runs(menu.markCompleted, 'complete'),
        opens(menu.reassign, 'reassign'),
        { label: menu.refund, onClick: () => void navigate(refundAddress(booking)) },
        opens(menu.payments, 'payments'),
        status === 'completed' && paymentStatus !== 'paid' && opens('Collect payment', 'collect'),
        charges(menu.chargeSavedCard, chargeAddress(booking)),
        charges(menu.chargeNoShowFee, noShowFeeAddress(booking, profile, menu.noShowFeeNote)),
      ]}
    />
  )
}

const DONE_TEXTS = { cancel: 'cancelled', 'no-show': 'noShow', 'mark-show': 'show', complete: 'completed' } as const
