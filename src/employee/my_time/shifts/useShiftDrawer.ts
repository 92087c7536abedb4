import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useLocation, useNavigate, useSearchParams } from 'react-router'
import type { DateRange } from '@/core/dates/dateRange'
import { todayIn } from '@/core/dates/formatDate'
import { keptFresh } from '@/core/http/keptFresh'
import { myLeaveBalancesQuery } from '@/leave/shared/leaveBalancesApi'
import { mySwapsQuery, swapOptOutQuery } from '../../swaps/shiftSwapsApi'
import { myLeaveQuery } from '../leave/myLeaveApi'
import { daysAround } from './myShifts'
import { isAvailabilityHiddenQuery } from './myShiftsApi'

export type DrawerTab = 'shifts' | 'availability'
type DrawerSubTab = 'shifts' | 'leave-requests' | 'swaps'

/** A view of the drawer, as `open` names it in the page's address. */
export type DrawerPlace = 'availability' | DrawerSubTab

const PLACES: DrawerPlace[] = ['availability', 'shifts', 'leave-requests', 'swaps']

/** The address says whether the drawer is open, so that Back closes it. Its lists load with the page. */
export function useShiftDrawer() {
  const [address, setAddress] = useSearchParams()
  const { state } = useLocation()
  const navigate = useNavigate()
  const place = PLACES.find((one) => one === address.get('open'))
  const [subTab, setSubTab] = useState<DrawerSubTab>(place && place !== 'availability' ? place : 'shifts')
  const [chosenRange, setRange] = useState<DateRange>()
  const [swapFilter, setSwapFilter] = useState({ thisWeekOnly: false, showHistory: false })
  const policy = useQuery(isAvailabilityHiddenQuery)
  // A policy that cannot be read hides nothing.
  const offersAvailability = !policy.isPending && !policy.data

  return {
    /** Undefined while the drawer is closed. */
    tab: place && (place === 'availability' && offersAvailability ? place : ('shifts' as const)),
    // A second tap may come before the drawer does.
    open: (tab: DrawerTab) =>
      setAddress({ open: tab }, { replace: /open=/.test(document.URL), state: place ? state : { isOverPage: true } }),
    close: () => (state?.isOverPage ? navigate(-1) : setAddress({}, { replace: true })),
    offersAvailability,
    subTab,
    setSubTab,
    /** Follows the days while the page stays open, until another is chosen. */
    range: chosenRange ?? daysAround(todayIn()),
    setRange,
    swapFilter,
    setSwapFilter,
    leave: useQuery(myLeaveQuery),
    balances: useQuery({ ...myLeaveBalancesQuery(), ...keptFresh }),
    swaps: useQuery(mySwapsQuery(swapFilter.showHistory)),
    swapOptOut: useQuery(swapOptOutQuery),
  }
}

export type ShiftDrawer = ReturnType<typeof useShiftDrawer>
