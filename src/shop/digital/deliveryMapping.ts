/*
 * Holds the rules for what a product releases: reading a server answer into a complete mapping,
 * turning it back into a request body, and changing its links. The link helpers return new arrays
 * instead of altering the ones they get, so form state can be passed to them directly. They also
 * look after the primary mark: the first link gets it, and it moves on when its link is removed.
 * Joining concurrent edits ends by setting that mark afresh.
 */
import { joinEdits } from '@/core/merge/joinEdits'
import { optionsOf } from '@/core/ui/form/SelectField'
import type { DigitalAsset } from './digitalAsset'

export const digitalDeliveryModeOptions = optionsOf({
  none: 'None',
  r2_hosted: 'Hosted file',
  external_link: 'External link',
  license_only: 'License only',
  r2_hosted_with_license: 'Hosted file + license',
  external_link_with_license: 'External link + license',
})

export const accessCodeVisibilityOptions = optionsOf({
  none: 'Hide code',
  hint: 'Show hint only',
  full: 'Show full code',
})

/**
 * Goes by the text of the mode, so `license_only` and `r2_hosted_with_license` both count. A new
 * licensed mode must have "license" in its key.
 */
export const needsLicense = (mode: string | undefined) => Boolean(mode?.includes('license'))

/** Whether there is something to open behind it. */
const isReady = ({ storage_mode, external_url, has_hosted_file }: DigitalAsset) =>
  storage_mode === 'license_only' || Boolean(external_url || has_hosted_file)

/** Whether a buyer gets all that is promised, be it only a license key. */
export const isDeliverable = ({ digital_delivery_mode: mode, links }: DigitalDeliveryMapping, assets: DigitalAsset[]) =>
  mode !== 'none' &&
  (links.length > 0 || needsLicense(mode)) &&
  links.every(({ digital_asset_id }) => assets.some((asset) => asset.id === digital_asset_id && isReady(asset)))

interface AssetLink {
  digital_asset_id: number
  sort_order: number
  /** The one that is released by default. */
  is_primary: boolean
}

/** What is released to the buyer of a product, and under which rules. */
export interface DigitalDeliveryMapping {
  digital_delivery_mode: string
  digital_requires_payment: boolean
  digital_access_expires_enabled: boolean
  digital_access_days: number | null
  digital_max_downloads: number | null
  digital_access_policy: { access_code_visibility: string; instructions: string | null }
  links: AssetLink[]
}

export interface MappingAnswer extends Partial<Omit<DigitalDeliveryMapping, 'links' | 'digital_access_policy'>> {
  digital_access_policy?: Partial<DigitalDeliveryMapping['digital_access_policy']> | null
  /** A link may name its asset by `id`. */
  links?: (Partial<AssetLink> & { id?: number })[] | null
}

/**
 * Fills each gap, so that the form never meets a missing field. Payment counts as required unless
 * the answer says exactly `false`. Links `[{ id: 7 }, { digital_asset_id: 9, sort_order: 5 }]`
 * become asset 7 at order 0, its position, and asset 9 at order 5.
 */
export const readDeliveryMapping = (answer: MappingAnswer | null): DigitalDeliveryMapping => ({
  digital_delivery_mode: answer?.digital_delivery_mode || 'none',
  digital_requires_payment: answer?.digital_requires_payment !== false,
  digital_access_expires_enabled: Boolean(answer?.digital_access_expires_enabled),
  digital_access_days: answer?.digital_access_days ?? null,
  digital_max_downloads: answer?.digital_max_downloads ?? null,
  digital_access_policy: {
    access_code_visibility: answer?.digital_access_policy?.access_code_visibility || 'none',
    instructions: answer?.digital_access_policy?.instructions || null,
  },
  links: (answer?.links ?? []).map((link, position) => ({
    digital_asset_id: Number(link.id ?? link.digital_asset_id),
    sort_order: typeof link.sort_order === 'number' ? link.sort_order : position,
    is_primary: Boolean(link.is_primary),
  })),
})

/**
 * Repeats the primary link's asset in a field of its own, which is null when no link is primary.
 * Emptied instructions go out as null, the same form in which they are read.
 */
export const deliveryMappingBody = ({ digital_access_policy: policy, ...mapping }: DigitalDeliveryMapping) => ({
  ...mapping,
  digital_access_policy: { ...policy, instructions: policy.instructions || null },
  digital_asset_v2_id: mapping.links.find(({ is_primary }) => is_primary)?.digital_asset_id ?? null,
})

export const withPrimary = (links: AssetLink[], assetId: number | undefined) =>
  links.map((link) => ({ ...link, is_primary: link.digital_asset_id === assetId }))

/**
 * Does not look for an existing link, so call it only for an asset that is not linked yet. The
 * first link gets order 0 and becomes primary.
 */
export const withLink = (links: AssetLink[], assetId: number) => [
  ...links,
  { digital_asset_id: assetId, sort_order: links.length, is_primary: !links.length },
]

export function withoutLink(links: AssetLink[], assetId: number) {
  const kept = links.filter(({ digital_asset_id }) => digital_asset_id !== assetId)
  const [first] = kept
  // With links 7 (primary), 9 and 12, removing 7 makes 9 primary, while removing 12 leaves 7 as it
  // was. An emptied list has no `first` and is returned as it is.
  return first && !kept.some(({ is_primary }) => is_primary) ? withPrimary(kept, first.digital_asset_id) : kept
}

/** The mapping as it is stored by now, with only what was edited laid over it: two people may link two assets. */
export async function joinMappings(...sides: Parameters<typeof joinEdits<DigitalDeliveryMapping>>) {
  const { links, ...mapping } = await joinEdits(...sides)
  // Two people may each have marked another asset, so the join can yield two primaries or none.
  // The first marked link wins, or else the first link; an empty list stays empty.
  const primary = links.find(({ is_primary }) => is_primary) ?? links[0]
  return { ...mapping, links: withPrimary(links, primary?.digital_asset_id) }
}
