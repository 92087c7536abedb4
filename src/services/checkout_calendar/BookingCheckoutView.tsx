import Refresh from '@mui/icons-material/Refresh'
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { Suspense, useDeferredValue, useMemo, useState } from 'react'
import { todayIn } from '@/core/dates/formatDate'
import { keptFresh, refreshFailure } from '@/core/http/keptFresh'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { calendarTexts } from '@/core/i18n/resources/en/kit.calendar'
import { checkoutTexts } from '@/core/i18n/resources/en/manager.checkout'
import { useTexts } from '@/core/i18n/useTexts'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { optionsOf } from '@/core/ui/form/SelectField'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { EVERYBODY, type StaffChoice } from '@/manager/shared/StaffFilter'
import { isChosen } from '../bookings/bookingRows'
import { StaffFields } from '../bookings/StaffFields'
import { bookingDepartmentId, bookingEmployeeId, type ManagerBooking } from '../shared/managerBooking'
import { managerBookingsQuery, type OfflinePayment } from '../shared/managerBookingsApi'
import { BookingsCalendar } from './BookingsCalendar'
import { CheckoutDialog } from './CheckoutDialog'
import { useCalendarPlace } from './useCalendarPlace'

/** All bookings ever made come in one list: every other minute would be a gigabyte a day. */
const REFRESH_MS = 600_000

const stackedSx = { display: 'grid', '& > *': { gridArea: '1 / 1', minWidth: 0 } }

/** The bookings of the chosen staff; for somebody who may only collect their own payments, their own. */
function useShownBookings({ departmentId, employeeId }: StaffChoice) {
  const { user, access } = useCurrentUser()
  const isSelfOnly = access.can_collect_payments_self && !access.is_manager && !access.can_manage_shifts
  const shownEmployeeId = isSelfOnly ? (user?.id ?? Number.NaN) : employeeId
  const query = useQuery({ ...managerBookingsQuery, ...keptFresh, refetchInterval: REFRESH_MS })
  const all = query.data?.bookings

  const bookings = useMemo(
    () =>
      (all ?? []).filter(
        (booking) =>
          isChosen(shownEmployeeId, bookingEmployeeId(booking)) && isChosen(departmentId, bookingDepartmentId(booking)),
      ),
    [all, departmentId, shownEmployeeId],
  )
  return { query, bookings, isSelfOnly }
}

export function BookingCheckoutView() {
  const texts = useTexts(checkoutTexts)
  const { view: viewLabel, views } = useReadyTexts(calendarTexts)
  const [staff, setStaff] = useState(EVERYBODY)
  const { view, date, setView, follow } = useCalendarPlace()
  const [clicked, setClicked] = useState<ManagerBooking>()
  // Held here, since a desk takes most offline payments of a day in the same way.
  const [offlineMethod, setOfflineMethod] = useState<OfflinePayment['method']>('cash')
  // The controls answer at once; the calendar follows.
  const shownView = useDeferredValue(view)
  const { query, bookings, isSelfOnly } = useShownBookings(useDeferredValue(staff))
  // As the list has it now, so that the dialog learns of a payment whose answer was lost.
  const opened = clicked && (bookings.find(({ id }) => id === clicked.id) ?? clicked)

  return (
    <WorkspacePageHero
      title={texts.title}
      subtitle={texts.subtitle}
      headerActions={
        <Button variant="outlined" startIcon={<Refresh />} disabled={query.isFetching} onClick={() => query.refetch()}>
          {query.isFetching ? texts.refreshing : texts.refresh}
        </Button>
      }
    >
      <Stack useFlexGap spacing={2}>
        <FailureAlert {...refreshFailure(query, texts.loadFailed)} />
        <FilterBar
          actions={
            <SegmentedControl
              label={viewLabel}
              options={optionsOf({ timeGridDay: views.day, timeGridWeek: views.week, dayGridMonth: views.month })}
              value={view}
              onChange={setView}
            />
          }
        >
          {isSelfOnly ? (
            <Alert severity="info">{texts.ownOnly}</Alert>
          ) : (
            <StaffFields value={staff} onChange={setStaff} />
          )}
        </FilterBar>
        <Box sx={stackedSx}>
          {query.isLoading && <LoadingRows label={texts.loading} rows={1} height={700} />}
          {/* Unseen while the bookings are on their way: its code and its grid are then ready when they come. */}
          <div style={{ visibility: query.isLoading ? 'hidden' : undefined }}>
            <BookingsCalendar
              // A page left open overnight opens at the new day.
              key={`${shownView} ${todayIn()}`}
              view={shownView}
              date={date}
              onMove={follow}
              bookings={bookings}
              onOpen={setClicked}
            />
          </div>
        </Box>
      </Stack>
      <Suspense>
        {opened && (
          <CheckoutDialog
            booking={opened}
            offlineMethod={offlineMethod}
            onMethodChange={setOfflineMethod}
            onClose={() => setClicked(undefined)}
          />
        )}
      </Suspense>
    </WorkspacePageHero>
  )
}
