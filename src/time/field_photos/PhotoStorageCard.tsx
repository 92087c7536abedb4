/*
 * Turns the photo list's latest answer into a card with a usage text, count chips and a progress
 * bar. It keeps no state of its own, and while there is no answer the figures fall back to zeros
 * and defaults. The percentage is worked out once and feeds both the chip and the bar.
 */
import LinearProgress from '@mui/material/LinearProgress'
import { Chips } from '@/core/ui/Chips'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { isPhotoBlocked, isScanInProgress } from '../shared/photos/photoSessions'
import { formatPhotoSize } from '../shared/photos/photoTexts'
import type { PhotoStorage } from './managerPhotosApi'
import type { PhotoBrowser } from './usePhotoBrowser'

/**
 * Also used when the summary reports 0 days, because the fallback is taken for every falsy value.
 */
const DEFAULT_RETENTION_DAYS = 90

/**
 * A missing or zero quota gives 0 instead of a division by zero. The cap keeps the bar within its
 * range: 250 of 200 bytes would be 125, and becomes 100.
 */
const storageUsedPercent = ({ storage_used_bytes: used, storage_quota_bytes: quota }: PhotoStorage) =>
  quota ? Math.min(100, Math.round(((used ?? 0) * 100) / quota)) : 0

/** "Photos" counts every page; the other counts are those of the page that is shown. */
export function PhotoStorageCard({ list: { answer, photos, sessions } }: Pick<PhotoBrowser, 'list'>) {
  const storage = answer?.summary ?? {}
  const percent = storageUsedPercent(storage)
  const used = `${formatPhotoSize(storage.storage_used_bytes)} of ${formatPhotoSize(storage.storage_quota_bytes)} used`
  return (
    <SectionCard
      title="Photo storage"
      description={`${used} · Photos are stored for ${storage.retention_days || DEFAULT_RETENTION_DAYS} days.`}
      actions={
        <Chips
          chips={[
            { label: `Storage used: ${percent}%`, color: 'primary' },
            { label: `Sessions: ${sessions.length}`, color: 'info' },
            { label: `Photos: ${answer?.pagination?.total ?? 0}` },
            { label: `Security check: ${photos.filter(isScanInProgress).length}`, color: 'warning' },
            { label: `Blocked: ${photos.filter(isPhotoBlocked).length}`, color: 'error' },
          ]}
        />
      }
    >
      <LinearProgress aria-label="Storage used" variant="determinate" value={percent} sx={{ borderRadius: 2 }} />
    </SectionCard>
  )
}
