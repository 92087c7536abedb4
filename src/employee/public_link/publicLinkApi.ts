/*
 * Gathers the signed-in employee's booking link from the profile, with further requests for what
 * the profile leaves out, and changes its video setting or token. The optional, nested fields of
 * the answers are flattened into one PublicLink, so the page deals with no gaps.
 */
import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf, pathSegment } from '@/core/http/requestParts'

interface Identity {
  id?: number
  recruiter_id?: number
  company?: { slug?: string } | null
}

interface LinkSettings {
  allow_public_booking?: boolean
  public_meet_token?: string | null
  public_meet_include_video?: boolean | null
}

type SignedIn = Identity & LinkSettings & { profile?: Identity | null; company_slug?: string }

export interface PublicLink {
  id: number
  slug: string
  token: string
  isAllowed: boolean
  includesVideo: boolean
}

const employeePath = (id: number) => `/api/recruiters/${pathSegment(id)}`
const getOwn = <Body>(path: string) => bodyOf(apiClient.get<Body>(path, { noCompanyHeader: true }))

async function loadPublicLink(): Promise<PublicLink> {
  const me = await getOwn<SignedIn>('/auth/me')
  // The first id that is neither missing nor 0 wins, with the outer profile before the nested one.
  const id = me.id || me.recruiter_id || me.profile?.id || me.profile?.recruiter_id
  // The company is requested when the profile gives no slug. A failure there counts as no slug and
  // ends in the error below.
  const slug =
    me.company?.slug ||
    me.profile?.company?.slug ||
    me.company_slug ||
    (await getOwn<{ slug?: string }>('/api/company/me').catch(() => null))?.slug
  if (!id || !slug) throw new Error('The profile names no employee or no company.')

  // A failed lookup does not fail the page; the token becomes an empty string.
  const token =
    me.public_meet_token ||
    (await bodyOf(apiClient.get<LinkSettings>(employeePath(id))).catch(() => null))?.public_meet_token
  // Missing settings differ: booking counts as not allowed, while video counts as included. An
  // explicit false stays false under `??`.
  return {
    id,
    slug,
    token: token ?? '',
    isAllowed: Boolean(me.allow_public_booking),
    includesVideo: Boolean(me.public_meet_include_video ?? true),
  }
}

/** Not kept after the page is left: a replaced link must never be offered for copying. */
export const publicLinkQuery = queryOptions({ queryKey: ['own-public-link'], queryFn: loadPublicLink, gcTime: 0 })

export const saveVideoSetting = (id: number, includesVideo: boolean) =>
  apiClient.put(employeePath(id), { public_meet_include_video: includesVideo })

export async function rotateLink(id: number): Promise<string> {
  const { data } = await apiClient.post<LinkSettings | null>(`${employeePath(id)}/public-link/rotate`)
  return data?.public_meet_token ?? ''
}
