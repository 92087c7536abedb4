import { safeMediaUrl } from '@/core/safety/links'
import type { CatalogImage } from '@/services/shared/catalog'

type Id = number | string

/** A service as visitors of the tenant's site see it. */
export interface PublicService {
  id: number
  name: string
  description?: string | null
  /** Minutes. */
  duration?: number | null
  /** Major units of the tenant's currency. */
  base_price?: number | null
  category?: string | null
  images?: CatalogImage[] | null
  /** A prepaid package's credits may pay for it. */
  allow_packages?: boolean | null
  is_active?: boolean | null
}

/** Somebody who performs services; the back end's "artist". */
export interface PublicProvider {
  id: Id
  full_name?: string | null
  name?: string | null
  bio?: string | null
  profile_image_url?: string | null
  timezone?: string | null
  /** Whether the provider has a public page for meetings. */
  allow_public_booking?: boolean | null
  public_meet_token?: string | null
  company?: { slug?: string | null } | null
  role?: string | null
  specialties?: string[] | null
  public_video_url?: string | null
}

export const providerName = (provider: PublicProvider | null | undefined): string =>
  provider?.full_name || provider?.name || 'Provider'

/** The address of a record's first picture; empty when it has none that may be shown. */
export function firstPicture(images: CatalogImage[] | null | undefined): string {
  const [image] = images ?? []
  return safeMediaUrl(image?.url_public || image?.url || image?.source)
}
