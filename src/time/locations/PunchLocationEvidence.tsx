/*
 * Shows what was recorded about the location of one punch: chips for the permission state and a
 * slow capture, and, when there is a position, a map link, the coordinates and the accuracy. A
 * denied permission is evidence too, so a record without a position can still be shown.
 */
import { Chips } from '@/core/ui/Chips'
import { ExternalLink } from '@/core/ui/ExternalLink'
import { Muted } from '@/core/ui/Muted'
import { Caption, Lines } from '../entries/table/cellParts'
import type { StoredPunchLocation } from '../shared/punchLocations'

/**
 * The comparison is strict: 5000 ms gets no chip, 5001 does. A missing delay becomes 0 or NaN, and
 * neither is greater.
 */
const SLOW_CAPTURE_MS = 5000

const mapSearch = ({ lat, lng }: StoredPunchLocation) =>
  `https://www.openstreetmap.org/search?query=${encodeURIComponent(`${lat},${lng}`)}`

/**
 * A captured position wins over the permission state, so "denied" turns the chip to "warning" just
 * when there is no position.
 */
function stateColor({ has_location, permission_state }: StoredPunchLocation) {
  if (has_location) return 'success'
  return permission_state === 'denied' ? 'warning' : 'default'
}

interface Props {
  /** Whose punch it is, for the link's name. */
  punch: string
  location?: StoredPunchLocation | null
}

export function PunchLocationEvidence({ punch, location }: Props) {
  // Past this line location is not null, and it has a position, a permission state or both.
  if (!location?.has_location && !location?.permission_state) return <Muted>No evidence</Muted>
  const { has_location, permission_state, lat, lng, accuracy_m, capture_delay_ms } = location
  return (
    <Lines>
      <Chips
        chips={[
          { label: permission_state || 'unknown', color: stateColor(location) },
          Number(capture_delay_ms) > SLOW_CAPTURE_MS && { label: 'Slow location', color: 'warning' },
        ]}
      >
        {has_location && (
          <ExternalLink href={mapSearch(location)} aria-label={`Open map: ${punch}`}>
            Open map
          </ExternalLink>
        )}
      </Chips>
      {has_location && <div>{`${Number(lat).toFixed(6)}, ${Number(lng).toFixed(6)}`}</div>}
      <Caption>{accuracy_m !== null && accuracy_m !== undefined && `Accuracy: ${Math.round(accuracy_m)}m`}</Caption>
    </Lines>
  )
}
