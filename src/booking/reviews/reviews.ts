/*
 * Fetches and submits reviews and turns ratings into numbers and text. The public list is
 * requested with noAuth, while eligibility and submission carry the client's bearer token. Gaps in
 * the eligibility answer are filled here, so components get a complete ReviewEligibility.
 */
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { clientToken } from '@/core/session/storedSession'
import { toList } from '@/core/toList'
import { publicPath } from '../shared/publicPath'

/** What a client has said about the tenant, as visitors read it. */
export interface PublicReview {
  id: number
  /** 0 to 5; halves occur. */
  rating?: number | null
  comment?: string | null
  client_first?: string | null
  service?: string | null
  provider?: string | null
  source?: string | null
  /** How long ago, in words. */
  ago?: string | null
  created_at?: string | null
}

/** A visit that the signed-in client may review. */
export interface ReviewableVisit {
  appointment_id: number
  service?: string | null
  provider?: string | null
  date?: string | null
}

export interface ReviewEligibility {
  window_days: number
  eligible: ReviewableVisit[]
  /** Says why there is nothing to review. */
  message: string
}

interface NewReview {
  appointment_id: number | string
  rating: number
  comment: string
}

type EligibilityAnswer = { window_days?: number | null; eligible?: ReviewableVisit[]; message?: string | null } | null

/**
 * Only the slug passes through pathSegment; the steps are joined as they are, so they should be
 * fixed parts of a path. A plain slug "acme" with "feedback" and "review" gives
 * "/client/acme/feedback/review".
 */
function clientPath(slug: string, ...steps: string[]) {
  return ['/client', pathSegment(slug), ...steps].join('/')
}
/**
 * A function, so that each request reads the token current at that moment.
 */
const asClient = () => ({ headers: { Authorization: `Bearer ${clientToken()}` } })

export const reviewsApi = {
  async list(slug: string, limit?: number): Promise<PublicReview[]> {
    const options = { params: { limit }, noAuth: true, noCompanyHeader: true }
    return listIn(await bodyOf(apiClient.get(publicPath(slug, 'reviews'), options)), 'reviews', 'items')
  },
  async eligibility(slug: string): Promise<ReviewEligibility> {
    const body = await bodyOf(apiClient.get<EligibilityAnswer>(clientPath(slug, 'reviews', 'eligibility'), asClient()))
    // A null body is handled like one with all fields missing. A window of 0 is kept, since ??
    // replaces only null and undefined.
    return {
      window_days: body?.window_days ?? 14,
      eligible: toList(body?.eligible),
      message: body?.message ?? '',
    }
  },
  async submit(slug: string, review: NewReview) {
    await apiClient.post(clientPath(slug, 'feedback', 'review'), review, asClient())
  },
}

/**
 * Number(undefined) is NaN and becomes 0, Number(null) is 0 already, and a numeric string such as
 * "4.5" counts as 4.5.
 */
const starsOf = ({ rating }: PublicReview) => (Number.isFinite(Number(rating)) ? Number(rating) : 0)

export const ratingText = (review: PublicReview): string => starsOf(review).toFixed(1)

/**
 * The check for an empty list avoids 0 / 0, which would be NaN. Ratings of 5 and 4 give 4.5.
 */
export const averageRating = (reviews: PublicReview[]): number =>
  reviews.length ? reviews.reduce((sum, review) => sum + starsOf(review), 0) / reviews.length : 0
