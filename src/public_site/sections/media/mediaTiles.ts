/*
 * Turns the loosely typed settings of a media grid into values ready for styling and for the
 * lightbox. tileLook combines tileColumns and parseRatio with the gap, border and corners, and
 * lightboxRules handles the switches. Unusable input falls back to a default or to undefined and
 * does not throw.
 */
import { isRecord } from '@/core/isRecord'
import { cssLength, cssValue } from '@/core/safety/css'
import { numberOr } from '../parts/stored'

/** The settings of a picture or video grid. Those of tiles and lightbox may stand in a record or beside the others. */
export interface MediaGridSettings {
  /**
   * A single number, or a record with xs, sm and md.
   */
  columns?: unknown
  columnsXs?: unknown
  columnsSm?: unknown
  columnsMd?: unknown
  gap?: unknown
  tile?: unknown
  tileAspectRatio?: unknown
  tileBorderRadius?: unknown
  tileBorder?: unknown
  tileHoverLift?: unknown
  lightbox?: unknown
  lightboxEnabled?: unknown
  lightboxLoop?: unknown
  lightboxShowArrows?: unknown
  lightboxCloseOnBackdrop?: unknown
}

/** How many tiles stand side by side from each screen width up. */
export function tileColumns({ columns, columnsXs, columnsSm, columnsMd }: MediaGridSettings) {
  // Zero and false count as set here; count later passes over what is not positive.
  const isSet = (value: unknown) => value !== undefined && value !== null && value !== ''
  // The single settings per size are looked at only when columns is unset, and any one of them is
  // enough to form a record.
  const stored = isSet(columns)
    ? columns
    : [columnsXs, columnsSm, columnsMd].some(isSet) && { xs: columnsXs, sm: columnsSm, md: columnsMd }
  // Takes the first positive number, so callers list their fallbacks in order of preference.
  const count = (...values: unknown[]) => values.map((value) => numberOr(value, 0)).find((value) => value > 0) ?? 1
  if (isRecord(stored)) {
    const { xs, sm, md } = stored
    // Sizes inherit upward: { md: 5 } gives 2, 2, 5 and { xs: 2 } gives 2, 2, 2.
    return { xs: count(xs, 2), sm: count(sm, xs, 2), md: count(md, sm, xs, 3) }
  }
  // A plain number holds for wide screens; medium ones show two at most and phones one, so 4 gives
  // 1, 2, 4.
  const md = count(stored, 3)
  return { xs: 1, sm: Math.min(2, md), md }
}

/** Width divided by height, written as a number or as in "4/3"; undefined when it is neither. */
export function parseRatio(value: unknown): number | undefined {
  const parts = String(value ?? '')
    .split('/')
    .map((part) => numberOr(part, Number.NaN))
  // A missing second part means a height of 1, so '0.8' is 0.8.
  const [width = Number.NaN, height = 1] = parts
  const ratio = width / height
  // '4/0' divides to Infinity and 'abc' to NaN; both fail the finite check.
  return parts.length <= 2 && Number.isFinite(ratio) && ratio > 0 ? ratio : undefined
}

export function tileLook(settings: MediaGridSettings) {
  // A tile record is taken whole, so single settings beside it are ignored even for names it
  // lacks.
  const tile = isRecord(settings.tile)
    ? settings.tile
    : {
        aspectRatio: settings.tileAspectRatio,
        borderRadius: settings.tileBorderRadius,
        border: settings.tileBorder,
        hoverLift: settings.tileHoverLift,
      }
  // Numbers and numeric texts become pixels first ('24' is '24px'), then other CSS such as '1rem'
  // passes, then the default.
  const gap = cssLength(numberOr(settings.gap, Number.NaN)) ?? cssValue(settings.gap) ?? '16px'
  // Taking a full gap off each tile leaves room for the gaps between them: three tiles with 16px
  // gaps lose 48px but need 32px, so the row does not wrap early. The element using this width
  // must sit under one that sets --tile-gap.
  const width = (columns: number) => `calc(${(100 / columns).toFixed(4)}% - var(--tile-gap))`
  const { xs, sm, md } = tileColumns(settings)
  return {
    gap,
    width: { xs: width(xs), sm: width(sm), md: width(md) },
    ratio: parseRatio(tile.aspectRatio),
    // A bare number counts in the theme's corner radius.
    borderRadius: cssValue(tile.borderRadius) ?? numberOr(tile.borderRadius, 3),
    border: cssValue(tile.border) ?? '1px solid rgba(148,163,184,0.25)',
    isLifted: Boolean(tile.hoverLift),
  }
}

export function lightboxRules(settings: MediaGridSettings) {
  // As with tiles, a lightbox record hides the single lightbox settings completely.
  const { enabled, loop, showArrows, closeOnBackdrop } = isRecord(settings.lightbox)
    ? settings.lightbox
    : {
        enabled: settings.lightboxEnabled,
        loop: settings.lightboxLoop,
        showArrows: settings.lightboxShowArrows,
        closeOnBackdrop: settings.lightboxCloseOnBackdrop,
      }
  // The lightbox must be switched on with exactly true, while its other rules hold until set to
  // exactly false.
  return {
    isEnabled: enabled === true,
    loops: loop !== false,
    hasArrows: showArrows !== false,
    closesOnBackdrop: closeOnBackdrop !== false,
  }
}
