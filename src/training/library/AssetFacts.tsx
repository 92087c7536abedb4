/*
 * Lays out the facts of one asset as its description, a row of state chips, a row of descriptive
 * chips and a closing note that depends on the type. Links get a line about their tracking, hosted
 * videos a warning, and documents with a file the state of their scan. It holds no state:
 * everything is worked out from the asset at each render.
 */
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { ActiveChip, Description } from '../admin/recordParts'
import { assetTypeLabel, isDocument, isTracked, secondsToMinutes, type TrainingAsset } from '../content/asset'
import { ChipRow } from '../content/ChipRow'
import { Note } from '../content/Note'
import { ReadinessChip } from '../content/ReadinessChip'
import { detectVideoProvider } from '../content/videoLinks'
import { isFileBlocked, isScanInProgress, SCAN_RUNNING_NOTE, type ScannedFile } from '../files/scannedFile'
import { shorten } from '../shorten'

/**
 * Modes without an entry read "View only": a missing `tracking_mode` finds nothing here and falls
 * through to that text. The chip's colour comes from `isTracked` instead, so a new mode has to be
 * considered in both places.
 */
const TRACKING_LABELS: Record<string, string> = {
  tracked_embed: 'Tracked in Korvanta',
  hosted_future: 'Hosted video later',
}

/** What a library card says under its title. */
export function AssetFacts({ asset }: { asset: TrainingAsset }) {
  // Documents skip the detection, and the falsy result then drops the provider chip.
  const provider = isDocument(asset) ? '' : detectVideoProvider(asset.external_url)
  // Compared with null below, not tested for truth, so a length of 0 would still show as "0 min".
  const minutes = secondsToMinutes(asset.duration_seconds)
  return (
    <>
      <Description text={asset.description} />
      <ChipRow>
        <StatusChip color={isDocument(asset) ? 'info' : 'primary'} label={assetTypeLabel(asset.asset_type)} />
        <ActiveChip isActive={asset.is_active} />
        {asset.asset_type === 'video_link' && (
          <StatusChip
            color={isTracked(asset) ? 'success' : 'default'}
            label={TRACKING_LABELS[asset.tracking_mode ?? ''] ?? 'View only'}
          />
        )}
        {asset.asset_type === 'video_hosted' && <StatusChip color="warning" label="Disabled" />}
        <ReadinessChip asset={asset} />
      </ChipRow>
      <ChipRow>
        {asset.category && <StatusChip label={asset.category} />}
        {provider && <StatusChip label={provider} />}
        {minutes !== null && <StatusChip label={`${minutes} min`} />}
        {asset.file_name && <StatusChip label={shorten(asset.file_name, 34)} />}
      </ChipRow>
      {asset.asset_type === 'video_link' && <LinkFacts asset={asset} provider={provider} />}
      {asset.asset_type === 'video_hosted' && (
        <Note severity="warning">Hosted upload is not active yet. Use an external video link for now.</Note>
      )}
      {isDocument(asset) && asset.has_file && <ScanNote file={asset} />}
    </>
  )
}

/**
 * The visible text names only the provider; the full address is in the tooltip.
 */
const LinkFacts = ({ asset, provider }: { asset: TrainingAsset; provider: string }) => (
  <div>
    <Muted noWrap title={asset.external_url} sx={{ color: 'text.primary' }}>
      External link{provider && ` · ${provider}`}
    </Muted>
    <Muted variant="caption" component="p">
      {isTracked(asset)
        ? 'Employees watch this inside Korvanta; progress can be tracked.'
        : 'View-only link. Korvanta cannot verify watch completion for this provider.'}
    </Muted>
  </div>
)

/**
 * A blocked file is reported before the scan is looked at, so at most one note appears.
 */
function ScanNote({ file }: { file: ScannedFile }) {
  if (isFileBlocked(file))
    return <Note severity="error">Blocked by security scan. Replace this document before employees can access it.</Note>
  // When no scan is running this is `false`, which React renders as nothing.
  return isScanInProgress(file) && <Note>{SCAN_RUNNING_NOTE}</Note>
}
