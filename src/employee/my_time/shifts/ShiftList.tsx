/*
 * Shows the employee's shifts for the chosen range as paged cards, followed by the days of leave
 * and the leave balances. The range, leave and balances come from the drawer's hook, while the
 * shifts, the user's id and the photo summaries are queried here. The shift query comes first in
 * this chain: its result yields both the leave days and the ids for which photos are asked. Each
 * card then gets its own slice of leave and photos, and its action is passed up together with the
 * shift.
 */
import Divider from '@mui/material/Divider'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { type ReactNode, useMemo } from 'react'
import { todayIn } from '@/core/dates/formatDate'
import { refreshFailure } from '@/core/http/keptFresh'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { Pager, usePaging } from '@/core/ui/table/Pager'
import type { Shift } from '@/scheduling/shared/shift'
import { RecordCard } from '../../frame/RecordCard'
import { workspaceUserQuery } from '../../shared/useWorkspaceAccess'
import { LeaveBalancesCard } from '../leave/LeaveBalancesCard'
import { formatLeaveDay, isLeaveFrom, isOnLeave, leaveChipOf, leaveDaysOf } from '../leave/leaveDays'
import { canUploadShiftPhotos } from '../photos/shiftPhotos'
import { photoSummariesQuery } from '../photos/shiftPhotosApi'
import { isOwnShift, isPlanned } from './myShifts'
import { myShiftsQuery } from './myShiftsApi'
import { NoShifts } from './NoShifts'
import { type ShiftAction, ShiftCard } from './ShiftCard'
import type { ShiftDrawer } from './useShiftDrawer'

const PAGE_SIZE = 14
/**
 * Limits how many shifts one summary request names. With pages of 14, thirty ids cover the first
 * two pages and two cards of the third.
 */
const MOST_PHOTO_SUMMARIES = 30

/**
 * Each instance holds its own page number, so shifts and leave are paged apart. The render
 * function is handed straight to map and therefore has to set the key on the element it returns.
 */
function PagedCards<Item>({ items, children }: { items: readonly Item[]; children: (item: Item) => ReactNode }) {
  const { shown, paging } = usePaging(items, PAGE_SIZE)
  return (
    <>
      {shown.map(children)}
      <Pager {...paging} onPageSizeChange={undefined} />
    </>
  )
}

interface Props {
  drawer: ShiftDrawer
  onAction: (action: ShiftAction, shift: Shift) => void
}

/** The shifts of the drawer's range, the days of leave, and the balances. */
export function ShiftList({ drawer: { range, setRange, leave, balances }, onAction }: Props) {
  // A range with one end still empty sends no request.
  const query = useQuery({ ...myShiftsQuery(range), enabled: Boolean(range.from && range.to) })
  const { data } = query
  const userId = useQuery(workspaceUserQuery()).data?.id
  // Takes the unfiltered shifts, so those that isPlanned drops below, such as one replaced by
  // leave, still reach leaveDaysOf.
  const leaveDays = useMemo(() => leaveDaysOf(leave.data?.blocks ?? [], data ?? []), [leave.data, data])
  const shifts = data?.filter(isPlanned) ?? []
  // While the user's id is unknown, isOwnShift accepts each shift, so this list can shrink once
  // the id arrives.
  const ownIds = shifts.filter((shift) => isOwnShift(shift, userId)).map(({ id }) => id)
  const photos = useQuery(photoSummariesQuery(ownIds.slice(0, MOST_PHOTO_SUMMARIES)))
  const today = todayIn()

  const failure = <FailureAlert {...refreshFailure(query, 'Failed to fetch your shifts.')} words="fixed" />
  // Without data, the failure stands alone in place of the list; with data from an earlier fetch
  // it goes above the cards, which stay usable. isLoading is false for a disabled query, so an
  // incomplete range shows no endless loading rows.
  if (!data) return query.isLoading ? <LoadingRows label="Loading your shifts" height={120} rows={3} /> : failure

  // Leave alone is enough to count as content; NoShifts takes the place of the balances when there
  // is neither.
  const isEmpty = !shifts.length && !leaveDays.length
  // Another range begins at the first page again.
  const listKey = [range.from, range.to].join()
  return (
    <>
      {failure}
      <FailureAlert of={leave} fallback="Leave could not be loaded." words="fixed" onRetry={leave.refetch} />
      {isEmpty && <NoShifts onRangeChange={setRange} />}
      <PagedCards key={listKey} items={shifts}>
        {(shift) => (
          <ShiftCard
            key={shift.id}
            shift={shift}
            isToday={shift.date === today}
            leaveDays={leaveDays.filter((day) => isLeaveFrom(shift, day))}
            photos={photos.data?.[shift.id]}
            takesPhotos={canUploadShiftPhotos(shift, today, userId)}
            onAction={(action) => onAction(action, shift)}
          />
        )}
      </PagedCards>
      {leaveDays.length > 0 && (
        <>
          <Divider />
          <Section title="Leave">
            <PagedCards key={listKey} items={leaveDays}>
              {(day) => (
                <RecordCard key={day.id}>
                  <Row justify="between">
                    <div>
                      <Muted>{formatLeaveDay(day, today)}</Muted>
                      <Typography sx={{ fontWeight: 700 }}>{isOnLeave(day) ? 'On Leave' : 'Leave request'}</Typography>
                    </div>
                    <StatusChip {...leaveChipOf(day)} />
                  </Row>
                </RecordCard>
              )}
            </PagedCards>
          </Section>
        </>
      )}
      {!isEmpty && (
        <>
          <Divider />
          <LeaveBalancesCard balances={balances} />
        </>
      )}
    </>
  )
}
