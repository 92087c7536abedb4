/*
 * Tells how many bookings pass the caller's test and are still to come. The query goes through
 * Loaded, which hands its data to the function that counts and picks the text.
 */
import DialogContentText from '@mui/material/DialogContentText'
import { catalogTexts } from '@/core/i18n/resources/en/manager.catalog'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { type Load, Loaded } from '@/core/ui/Loaded'
import { isComing, type ManagerBooking } from '../shared/managerBooking'
import type { ManagerBookings } from '../shared/managerBookingsApi'

export type IsMeant = (booking: ManagerBooking) => boolean

/** How many visits hang on what is about to be deleted. */
export function ComingVisits({ query, isMeant }: { query: Load<ManagerBookings>; isMeant: IsMeant }) {
  const { bookings: what, bookingsFailed, visits, noVisits } = useTexts(catalogTexts)
  return (
    <Loaded query={query} what={what} failureText={bookingsFailed} rows={1}>
      {({ bookings }) => {
        // Both tests must hold. Of five bookings with three meant and one of those past, two
        // count; 0 is falsy and gives noVisits.
        const count = bookings.filter((booking) => isMeant(booking) && isComing(booking)).length
        return <DialogContentText>{count ? fill(visits, { count }) : noVisits}</DialogContentText>
      }}
    </Loaded>
  )
}
