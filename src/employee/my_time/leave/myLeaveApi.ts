// The employee's own leave requests and their supporting documents.
import { queryOptions } from '@tanstack/react-query'
import { formOf } from '@/core/files/upload'
import { apiClient } from '@/core/http/apiClient'
import { UserError } from '@/core/http/errorMessage'
import { keptFresh } from '@/core/http/keptFresh'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { allLeaveBalanceQueries } from '@/leave/shared/leaveBalancesApi'
import { type LeaveRequest, type LeaveRequestRow, normalizeLeaveRequest } from '@/leave/shared/leaveRequest'
import type { LeaveRequestSubmission } from '@/leave/shared/leaveRequestForm'
import { allMyShiftQueries } from '../shifts/myShiftsApi'
import { withDeadline } from '../timeClockApi'
import { type LeaveAnswer, readMyLeave } from './myLeave'

const REQUESTS = '/employee/leave-requests'

const requestPath = (id: LeaveRequest['id']) => `${REQUESTS}/${pathSegment(id)}`

export const leaveAttachmentPath = (id: LeaveRequest['id']) => `${requestPath(id)}/attachment`

/** Back ends of different ages list leave at different addresses. */
export const myLeaveQuery = queryOptions({
  queryKey: ['my-leave'],
  // Goes on to the next address after any failure of the one before, and fails only if the last
  // one does. The reader then brings the different shapes into one.
  queryFn() {
    // One for all three: on a dead line each would wait in turn.
    const deadline = withDeadline()
    const getLeave = (path: string) => bodyOf(apiClient.get<LeaveAnswer>(path, deadline))
    return getLeave(REQUESTS)
      .catch(() => getLeave('/leave/all'))
      .catch(() => getLeave('/my-availability'))
      .then(readMyLeave)
  },
  ...keptFresh,
})

/** What a new or a withdrawn request changes, for `invalidates`. */
export const afterLeaveChange = [myLeaveQuery, allMyShiftQueries, allLeaveBalanceQueries]

type RequestAnswer = { request?: LeaveRequestRow | null } | null

/**
 * Makes null of an empty answer as well as of one without a request, so callers have a single case
 * to handle.
 */
const requestIn = (answer: RequestAnswer) => (answer?.request ? normalizeLeaveRequest(answer.request) : null)

/**
 * The document card writes into this cache entry after an upload or a removal, so what it holds
 * must stay a normalized request or null.
 */
export const leaveDetailsQuery = (id: LeaveRequest['id']) =>
  queryOptions({
    queryKey: ['my-leave-request', id],
    queryFn: () => bodyOf(apiClient.get<RequestAnswer>(requestPath(id))).then(requestIn),
    enabled: id !== undefined,
  })

/**
 * The submission names its own endpoint, so this function does not choose between kinds of
 * request.
 */
export async function submitLeaveRequest({ endpoint, payload }: LeaveRequestSubmission) {
  const answer = await bodyOf(apiClient.post<(RequestAnswer & { error?: string }) | null>(endpoint, payload))
  // A refusal can come inside an answer that counts as a success for HTTP. Throwing makes it a
  // failure for the caller, with the server's own text.
  if (answer?.error) throw new UserError(answer.error)
  return requestIn(answer)
}

/**
 * Gives the client's response as it is, unlike the two calls below, which read a request out of
 * it.
 */
export const withdrawLeaveRequest = (id: LeaveRequest['id']) => apiClient.post(`${requestPath(id)}/withdraw`, {})

/**
 * The file is sent as the form field "file". The result is the request as the server now has it,
 * or null if the answer holds none.
 */
export const uploadLeaveAttachment = (id: LeaveRequest['id'], file: File) =>
  bodyOf(apiClient.post<RequestAnswer>(leaveAttachmentPath(id), formOf({ file }))).then(requestIn)

/**
 * Uses the same address as the upload; only the HTTP method tells them apart.
 */
export const removeLeaveAttachment = (id: LeaveRequest['id']) =>
  bodyOf(apiClient.delete<RequestAnswer>(leaveAttachmentPath(id))).then(requestIn)
