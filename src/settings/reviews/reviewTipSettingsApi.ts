/*
 * Loads and saves the review and tip settings at one path, and resolves to the form's shape both
 * times.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import {
  googleFieldsOf,
  type ReviewTipForm,
  reviewTipBody,
  reviewTipFormOf,
  type StoredReviewTipSettings,
} from './reviewTipSettings'

const PATH = '/admin/review-tip-settings'

export const reviewTipSettingsQuery = queryOptions({
  queryKey: ['review-tip-settings'],
  // An empty answer is read as a record without fields, which gives the form its defaults.
  queryFn: async () => reviewTipFormOf((await apiClient.get<StoredReviewTipSettings | null>(PATH)).data || {}),
})

/** Resolves to the form of what is stored now. */
export async function saveReviewTipSettings(form: ReviewTipForm): Promise<ReviewTipForm> {
  // Also the base of the result, so rounded and limited numbers show after saving.
  const body = reviewTipBody(form)
  const { data } = await apiClient.post<{ settings?: StoredReviewTipSettings } | null>(PATH, body)
  return { ...reviewTipFormOf(body), ...googleFieldsOf(data?.settings ?? {}) }
}
