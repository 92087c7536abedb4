import { queryOptions, useQuery, useQueryClient } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { type InterviewSlot, upcomingSlots } from './interviewSlot'

interface OpenSlots {
  slots: InterviewSlot[]
  /** The zone of the slots that name none. */
  timezone: string
}

export interface BookingCancellation {
  candidate_name: string
  candidate_email: string
  invitation_token: string
}

type RecruiterId = number | string

const NO_SLOTS: InterviewSlot[] = []
const asGuest = { noAuth: true, noCompanyHeader: true }

export const interviewApi = {
  /** An employee's open slots that have not begun, earliest first. */
  async openSlots(recruiterId: RecruiterId): Promise<OpenSlots> {
    const { data } = await apiClient.get<{ available_slots?: InterviewSlot[]; timezone?: string }>(
      `/public/availability/${pathSegment(recruiterId)}`,
      asGuest,
    )
    const timezone = data.timezone || 'UTC'
    return { slots: upcomingSlots(data.available_slots ?? [], timezone), timezone }
  },
  /** The signed-in employee's own, past and booked ones too. */
  async mySlots(): Promise<InterviewSlot[]> {
    const { data } = await apiClient.get<{ available_slots?: InterviewSlot[] }>('/my-availability')
    return data.available_slots ?? []
  },
  book: (form: FormData) => bodyOf(apiClient.post<{ message?: string }>('/public/book-slot', form, asGuest)),
  cancel: (body: BookingCancellation) => bodyOf(apiClient.post<{ message?: string }>('/public/cancel-booking', body)),
}

/** The open slots of an employee; nothing is asked without one. */
export function useOpenSlots(recruiterId?: RecruiterId | null) {
  const queryClient = useQueryClient()
  const query = queryOptions({
    queryKey: ['interview-slots', recruiterId],
    queryFn: () => interviewApi.openSlots(recruiterId ?? ''),
    enabled: Boolean(recruiterId),
  })
  const { data, error, isLoading, refetch } = useQuery(query)
  return {
    slots: data?.slots ?? NO_SLOTS,
    timezone: data?.timezone ?? 'UTC',
    error,
    isLoading,
    reload: refetch,
    /** Takes a slot that has just been booked off the list. */
    remove(id: InterviewSlot['id']) {
      queryClient.setQueryData(
        query.queryKey,
        (open) => open && { ...open, slots: open.slots.filter((slot) => slot.id !== id) },
      )
    },
  }
}
