/*
 * Shows a status as a coloured chip, with "checked_in" reading "checked in", and renders nothing
 * when the status is empty or missing.
 */
import { StatusChip } from '@/core/ui/StatusChip'
import { bookingStatusChipColor } from '../../common/paymentStatus'

interface Props {
  status?: string | null
  isUpperCase?: boolean
}

export const BookingStatusChip = ({ status, isUpperCase = false }: Props) =>
  status ? (
    <StatusChip
      label={status.replaceAll('_', ' ')}
      color={bookingStatusChipColor(status)}
      textTransform={isUpperCase ? 'uppercase' : 'capitalize'}
    />
  ) : null
