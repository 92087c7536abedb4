/*
 * Reads a client's notifications and changes their state over HTTP. The two writing calls return
 * nothing, so a caller that wants to show the new state has to call list again.
 */
import { apiClient } from '@/core/http/apiClient'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { toList } from '@/core/toList'

export type NotificationFilter = 'all' | 'unread' | 'read' | 'archived'
export type NotificationAction = 'read' | 'archive' | 'delete'

export interface ClientNotification {
  id: number
  /** "unread", "read" or "archived". */
  status?: string | null
  type?: string | null
  message?: string | null
  url?: string | null
  sent_at?: string | null
}

export const notificationsApi = {
  async list(status: NotificationFilter): Promise<ClientNotification[]> {
    // "all" is sent as no status parameter; "unread" goes out as status=unread.
    const params = status === 'all' ? {} : { status }
    return toList(await bodyOf(apiClient.get<ClientNotification[] | null>('/notifications', { params })))
  },
  async act(id: number, action: NotificationAction) {
    const path = `/notifications/${pathSegment(id)}`
    // Delete has its own HTTP verb on the notification's path. The other actions end the path
    // instead: archiving 7 is a PATCH of /notifications/7/archive.
    if (action === 'delete') await apiClient.delete(path, { data: {} })
    else await apiClient.patch(`${path}/${action}`, {})
  },
  async markAllRead() {
    await apiClient.patch('/notifications/mark_all_read')
  },
}
