import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { type ReviewTipForm, reviewTipBody, reviewTipFormOf, type StoredReviewTipSettings } from './reviewTipSettings'

const PATH = '/admin/review-tip-settings'

export const reviewTipSettingsQuery = queryOptions({
  queryKey: ['review-tip-settings'],
  queryFn: async () => reviewTipFormOf((await apiClient.get<StoredReviewTipSettings | null>(PATH)).data || {}),
})

export async function saveReviewTipSettings(form: ReviewTipForm): Promise<StoredReviewTipSettings> {
  const { data } = await apiClient.post<{ settings?: StoredReviewTipSettings } | null>(PATH, reviewTipBody(form))
  return data?.settings ?? {}
}
