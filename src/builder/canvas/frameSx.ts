// Frames stand on the site's own ground and in its theme, so their colors are their own.
const ACCENT = '#2563eb'
const INK = '#1f2937'

/**
 * Shared by the note and the buttons, so that both stay readable on whatever the section draws
 * beneath them.
 */
const toolSurface = {
  color: INK,
  backgroundColor: '#ffffff',
  borderRadius: '6px',
  boxShadow: '0 1px 3px rgba(15,23,42,0.3)',
  font: '600 12px/1.2 system-ui, sans-serif',
}

/**
 * Class names and data-prop values must match those set in CanvasSectionFrame and FrameControls.
 * The content is isolated, so a z-index inside a section cannot lift it above the tools and
 * handles that follow it. The toolbar lets the pointer through and only its buttons take it, so a
 * click between them still selects the frame. The name is the one button with aria-pressed, and
 * its auto margin pushes the others to the far side. On the handles, touchAction 'none' keeps a
 * touch drag from becoming a scroll.
 */
export const frameSx = {
  position: 'relative',
  overflow: 'hidden',
  isolation: 'isolate',
  borderRadius: '8px',
  outline: '1px dashed #94a3b8',
  cursor: 'pointer',
  transition: 'outline-color 0.2s, box-shadow 0.2s',
  '&[data-selected=true]': { outlineColor: ACCENT, boxShadow: '0 0 0 3px rgba(37,99,235,0.35)' },

  '& > .frame-content': { isolation: 'isolate' },
  '& > .frame-content .page-scope': { minHeight: 112 },
  // On the site this is the room to the section before, which a frame does not hold.
  '& > .frame-content .page-scope > div > section': { marginTop: 'var(--space-above)' },

  '& > .frame-note': {
    ...toolSurface,
    position: 'absolute',
    inset: '50% 0 auto',
    width: 'fit-content',
    mx: 'auto',
    p: 1,
  },

  '& > .frame-tools': { position: 'absolute', inset: '8px 8px auto', display: 'flex', gap: 0.5, pointerEvents: 'none' },
  '& > .frame-tools button': {
    ...toolSurface,
    display: 'grid',
    placeItems: 'center',
    minWidth: 28,
    height: 28,
    p: 0,
    border: 0,
    cursor: 'pointer',
    pointerEvents: 'auto',
    '&:hover': { color: ACCENT },
    '&:focus-visible': { outline: `2px solid ${ACCENT}`, outlineOffset: 1 },
    '&[aria-pressed]': { mr: 'auto', px: 1 },
    '&[aria-pressed=true]': { color: '#ffffff', backgroundColor: ACCENT },
    '& svg': { fontSize: 18 },
  },

  '& > .frame-handle': {
    position: 'absolute',
    touchAction: 'none',
    opacity: 0.4,
    '&:hover': { opacity: 1 },
    '&[data-prop=spaceAbove]': {
      inset: '0 12px auto',
      height: 8,
      borderTop: `2px dashed ${ACCENT}`,
      cursor: 'ns-resize',
    },
    '&[data-prop=spaceBelow]': {
      inset: 'auto 12px 0',
      height: 8,
      borderBottom: `2px dashed ${ACCENT}`,
      cursor: 'ns-resize',
    },
    '&[data-prop=gutterX]': {
      top: '25%',
      bottom: '25%',
      right: 4,
      width: 8,
      borderRight: `2px dashed ${ACCENT}`,
      cursor: 'ew-resize',
    },
  },
} as const
