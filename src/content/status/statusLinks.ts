/*
 * Builds, once at load, the mail and feed links that the hero and the contact card of the status
 * page share.
 */
import { marketingOrigin, normalizeOrigin } from '@/core/hosts/origins'
import { buildSettings } from '@/core/settings'
import { mailbox } from '@/marketing/shared/companyDetails'

export const subscribeCta = { label: 'Subscribe for alerts', href: `mailto:${mailbox('status')}` }

export const feedCta = {
  label: 'RSS feed',
  href: `${normalizeOrigin(buildSettings.statusOrigin, marketingOrigin)}/rss`,
}
