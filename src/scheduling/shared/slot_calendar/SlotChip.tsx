/*
 * Draws a day's slots as chips and the small tags that explain their colors. The colors travel as
 * CSS custom properties: `slotLook` works out a tone's fill, line and ink, `slotVariables` puts
 * them into an element's inline style, and the static style rules read them through `var()`. A
 * `SlotChip` has no style rules of its own, so it has to stand inside a `SlotChipList`, whose
 * selectors match its `li` and class names. A `KindChip` brings its own rules and can stand
 * anywhere.
 */
import Close from '@mui/icons-material/Close'
import { styled, useTheme } from '@mui/material/styles'
import type { ReactNode } from 'react'
import { Row } from '@/core/ui/layout/Row'
import { type SlotTone, slotLook, slotVariables } from './slotLook'

/** Holds a day's chips. They are plain elements under one set of rules, since a day may have many. */
export const SlotChipList = styled('ul')(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  gap: theme.spacing(1),
  margin: 0,
  padding: 0,
  listStyle: 'none',
  '& li': {
    display: 'flex',
    alignItems: 'center',
    maxWidth: '100%',
    border: '1px solid var(--slot-line)',
    borderInlineStart: '4px solid var(--slot-stripe)',
    borderRadius: 8,
    fontSize: '0.8125rem',
    fontVariantNumeric: 'tabular-nums',
  },
  '& .slot-filled': { background: 'var(--slot-fill)', fontWeight: 600 },
  '& .slot-label, & .slot-delete': {
    display: 'flex',
    alignItems: 'center',
    boxSizing: 'border-box',
    minHeight: 34,
    padding: '4px 8px',
    border: 0,
    borderRadius: 6,
    background: 'none',
    color: 'inherit',
    font: 'inherit',
    textAlign: 'start',
  },
  '& .slot-delete': { color: theme.palette.text.secondary },
  '& button:enabled': { cursor: 'pointer', '&:hover': { background: theme.palette.action.hover } },
  '& button:disabled': { opacity: 0.5 },
}))

/**
 * Without `onClick` the label is a plain span rather than a button, and without `onDelete` there
 * is no delete button, so a chip with neither and no `children` is just text.
 */
interface Props {
  label: string
  tooltip?: string
  tone: SlotTone
  /**
   * A CSS color for the thick edge at the inline start. Left out, `slotVariables` falls back to
   * the tone's line color.
   */
  stripe?: string
  isBooked?: boolean
  onClick?: () => void
  onDelete?: () => void
  /** While one slot is being deleted, no other can be. */
  isDeleting?: boolean
  /** Further controls, at the chip's end. */
  children?: ReactNode
}

/** One slot of a `SlotChipList`: filled when it is booked, outlined while it is free. */
export function SlotChip({ label, tooltip, tone, stripe, isBooked, onClick, onDelete, isDeleting, children }: Props) {
  // Set on the `li` itself, so chips of different tones can share the list's one set of rules.
  const style = slotVariables(slotLook(useTheme(), tone), stripe)
  return (
    <li className={isBooked ? 'slot-filled' : undefined} title={tooltip} style={style}>
      {onClick ? (
        <button type="button" className="slot-label" onClick={onClick}>
          {label}
        </button>
      ) : (
        <span className="slot-label">{label}</span>
      )}
      {onDelete && (
        <button
          type="button"
          className="slot-delete"
          aria-label={`Delete ${label}`}
          disabled={isDeleting}
          onClick={onDelete}
        >
          <Close fontSize="inherit" />
        </button>
      )}
      {children}
    </li>
  )
}

/**
 * The legend uses `label` as the React key, so no two kinds in one legend may share it.
 */
interface SlotKind {
  label: string
  tone: SlotTone
}

/**
 * Has no colors until `slotVariables` is set as its style. The ink is the shade worked out to be
 * readable on this fill.
 */
const Tag = styled('span')({
  padding: '2px 10px',
  borderRadius: 12,
  background: 'var(--slot-fill)',
  color: 'var(--slot-ink)',
  fontSize: '0.75rem',
  fontWeight: 600,
  whiteSpace: 'nowrap',
})

/**
 * Passes no stripe, as `Tag` draws no border.
 */
export const KindChip = ({ label, tone }: SlotKind) => (
  <Tag style={slotVariables(slotLook(useTheme(), tone))}>{label}</Tag>
)

export const SlotLegend = ({ kinds }: { kinds: readonly SlotKind[] }) => (
  <Row role="group" aria-label="Legend" sx={{ gap: 0.75 }}>
    {kinds.map((kind) => (
      <KindChip key={kind.label} {...kind} />
    ))}
  </Row>
)
