/*
 * Shows the bookings of a company in a searchable table and holds the state that its parts share.
 * The query's bookings are first turned into rows with translated statuses, then filtered by staff
 * and search text, and given to the table. A row's menu reports a dialog through onOpen, which is
 * stored here, and the matching dialog is rendered below the table with the newest version of that
 * booking.
 */
import LinearProgress from '@mui/material/LinearProgress'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { Suspense, useDeferredValue, useMemo, useState } from 'react'
import { useSearchParams } from 'react-router'
import { errorStatus } from '@/core/http/errorMessage'
import { bookingsTexts } from '@/core/i18n/resources/en/manager.bookings'
import { paymentStatusTexts } from '@/core/i18n/resources/en/manager.bookings.paymentStatus'
import { bookingStatusTexts } from '@/core/i18n/resources/en/manager.bookings.status'
import { useTexts } from '@/core/i18n/useTexts'
import { SearchField } from '@/core/ui/form/SearchField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { lazyDialog } from '@/core/ui/lazyDialog'
import { DataTable } from '@/core/ui/table/DataTable'
import { EVERYBODY } from '@/manager/shared/StaffFilter'
import { companyProfileQuery } from '@/settings/shared/companyProfile'
import { ConnectBanner } from '../shared/ConnectBanner'
import { bookingRowTint } from '../shared/managerBooking'
import { managerBookingsQuery } from '../shared/managerBookingsApi'
import { useStripeConnectStatus } from '../shared/stripeConnectStatus'
import type { BookingDialog } from './BookingRowActions'
import { filterBookingRows, PAGE_SIZES, storedPageSize, storePageSize, toBookingRow } from './bookingRows'
import { StaffFields } from './StaffFields'
import { useBookingColumns } from './useBookingColumns'

// The list is there sooner without the date pickers and card forms.
const BookingRowDialog = lazyDialog(async () => (await import('./BookingRowDialog')).BookingRowDialog)

/** All of a tenant's bookings, with what can be done to each. The hub's dialog gives it its title. */
export function ManagerBookings() {
  const texts = useTexts(bookingsTexts)
  const statuses = useTexts(bookingStatusTexts)
  const payments = useTexts(paymentStatusTexts)
  const query = useQuery(managerBookingsQuery)
  const profile = useQuery(companyProfileQuery).data
  const { chargesReady } = useStripeConnectStatus()
  // A missing, non-numeric or zero parameter becomes null, the value for no particular employee.
  // It merely sets the initial filter; a later change of the address does not overwrite what the
  // user has picked.
  const askedEmployee = Number(useSearchParams()[0].get('employee')) || null
  const [staff, setStaff] = useState({ ...EVERYBODY, employeeId: askedEmployee })
  const [search, setSearch] = useState('')
  const [includeArchived, setIncludeArchived] = useState(false)
  // Undefined means that no dialog is open. The booking kept here dates from the click and serves
  // as a fallback when the list no longer contains its id.
  const [dialog, setDialog] = useState<BookingDialog>()
  const columns = useBookingColumns({ chargesReady, profile, onOpen: setDialog })

  const bookings = query.data?.bookings
  // As the list has it now, so that the dialog learns of a change whose answer was lost.
  const opened = dialog && (bookings?.find(({ id }) => id === dialog.booking.id) ?? dialog.booking)
  const failedWith = errorStatus(query.error)
  // Building the rows is kept apart from filtering them, so typing in the search field does not
  // translate the whole list again. The result stays undefined until the bookings have loaded,
  // which is different from an empty list.
  const all = useMemo(
    () => bookings?.map((booking) => toBookingRow(booking, statuses, payments)),
    [bookings, statuses, payments],
  )
  // The fields answer at once; the table follows.
  const searched = useDeferredValue(search)
  // Deferred like the search text. The table's filters receive these same deferred values, so they
  // change together with the rows and not ahead of them.
  const shownStaff = useDeferredValue(staff)
  const rows = useMemo(
    () => all && filterBookingRows(all, shownStaff, searched, payments),
    [all, shownStaff, searched, payments],
  )

  // The flag itself goes to StaffFields, while the refetch reads the bookings again and brings up
  // the progress bar through isRefetching.
  function showArchived(isOn: boolean) {
    setIncludeArchived(isOn)
    void query.refetch()
  }

  // The card around the table is positioned so that the progress bar can lie over it without
  // shifting the rows. Suspense has no fallback: during the first load of the dialog module
  // nothing is shown in its place and the table stays usable. Closing a dialog clears the stored
  // state, which removes the component and the values typed into it.
  return (
    <Stack useFlexGap spacing={2}>
      <ConnectBanner />
      <SectionCard title={texts.filters.title}>
        <FilterBar>
          <SearchField value={search} onChange={setSearch} />
          <StaffFields includeArchived={includeArchived} value={staff} onChange={setStaff} />
          <SwitchField label={texts.filters.showArchived} value={includeArchived} onChange={showArchived} />
        </FilterBar>
      </SectionCard>
      <SectionCard sx={{ position: 'relative' }}>
        {query.isRefetching && <LinearProgress aria-label={texts.title} sx={{ position: 'absolute', inset: 0 }} />}
        <DataTable
          label={texts.title}
          {...{ columns, rows, query }}
          failureText={failedWith ? `${texts.loadFailed} (${failedWith})` : texts.loadFailed}
          emptyText={texts.empty}
          rowColor={({ booking }) => bookingRowTint(booking.status)}
          pageSize={storedPageSize()}
          filters={[shownStaff, searched]}
          pager={{ pageSizes: PAGE_SIZES, pageSizeLabel: texts.rowsPerPage, onPageSizeChange: storePageSize }}
        />
      </SectionCard>
      <Suspense>
        {opened && <BookingRowDialog kind={dialog.kind} booking={opened} onClose={() => setDialog(undefined)} />}
      </Suspense>
    </Stack>
  )
}
