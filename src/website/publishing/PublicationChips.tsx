import { readTimestamp } from '@/core/dates/formatInZone'
import { localizedTime } from '@/core/i18n/localizedTime'
import { websiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { useTexts } from '@/core/i18n/useTexts'
import { StatusChip } from '@/core/ui/StatusChip'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'

/** Whether the draft waits to be published, and when the site last was; of a site that is off line, that it is. */
export function PublicationChips({ settings }: { settings?: SiteSettings }) {
  const { labels } = useTexts(websiteManagerTexts)
  const isOffline = settings?.is_live === false
  const publishedAt = settings?.branding_published_at
  return (
    <>
      {Boolean(settings?.has_unpublished_changes) && <StatusChip color="warning" label={labels.draftPending} />}
      {isOffline && <StatusChip color="warning" label={labels.unpublished} />}
      {!isOffline && publishedAt && readTimestamp(publishedAt) && (
        <StatusChip label={`${labels.publishedAt} ${localizedTime(publishedAt)}`} />
      )}
    </>
  )
}
