import DialogContentText from '@mui/material/DialogContentText'
import { serviceTexts } from '@/core/i18n/resources/en/manager.service'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { type Load, Loaded } from '@/core/ui/Loaded'
import { isComing, type ManagerBooking } from '../shared/managerBooking'
import type { ManagerBookings } from '../shared/managerBookingsApi'

export type IsMeant = (booking: ManagerBooking) => boolean

/** How many visits hang on what is about to be deleted. */
export function ComingVisits({ query, isMeant }: { query: Load<ManagerBookings>; isMeant: IsMeant }) {
  const { deletion: texts } = useTexts(serviceTexts)
  return (
    <Loaded query={query} what="bookings" rows={1}>
      {({ bookings }) => {
        const count = bookings.filter((booking) => isMeant(booking) && isComing(booking)).length
        return <DialogContentText>{count ? fill(texts.visits, { count }) : texts.noVisits}</DialogContentText>
      }}
    </Loaded>
  )
}
