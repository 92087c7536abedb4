/*
 * Shows its children in a drawer docked to an edge or in a window that can be dragged by its head
 * and resized by its corner. Mode, place, size and whether it is open live in one dock state, and
 * every change is merged into that. A gesture remembers the dock state at the press and computes
 * each new state from there. A change of the signal opens the panel again after it was closed.
 */
import Close from '@mui/icons-material/Close'
import Float from '@mui/icons-material/PictureInPictureAlt'
import Bottom from '@mui/icons-material/VerticalAlignBottom'
import Sidebar from '@mui/icons-material/ViewSidebarOutlined'
import Box from '@mui/material/Box'
import Drawer from '@mui/material/Drawer'
import Paper from '@mui/material/Paper'
import Portal from '@mui/material/Portal'
import Typography from '@mui/material/Typography'
import { type PointerEvent, type ReactNode, type RefObject, useEffect, useRef } from 'react'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { optionsOf } from '@/core/ui/form/SelectField'
import { IconAction } from '@/core/ui/IconAction'
import { beside, type DockState, dragged, resized, useDockState } from './dockState'

/**
 * The keys are the dock modes, and all but `float` also serve as the drawer's `anchor`. The left
 * icon is the right one mirrored.
 */
const MODES = optionsOf({
  left: <Sidebar fontSize="small" titleAccess="Dock left" sx={{ scale: '-1 1' }} />,
  right: <Sidebar fontSize="small" titleAccess="Dock right" />,
  bottom: <Bottom fontSize="small" titleAccess="Dock bottom" />,
  float: <Float fontSize="small" titleAccess="Float" />,
})

const headSx = {
  display: 'flex',
  alignItems: 'center',
  gap: 1,
  px: 1.5,
  py: 1,
  borderBottom: 1,
  borderColor: 'divider',
}
/**
 * Without `touchAction: 'none'` the browser would take a touch drag for scrolling and cancel the
 * pointer.
 */
const cornerSx = {
  position: 'absolute',
  insetInlineEnd: 0,
  bottom: 0,
  width: 16,
  height: 16,
  cursor: 'nwse-resize',
  touchAction: 'none',
}

interface Props {
  title: string
  /** Opens the panel at first, and whenever it changes. */
  forceOpenSignal: unknown
  /** What a floating panel is placed beside when it is opened so. */
  anchorRef: RefObject<Element | null>
  children: ReactNode
}

/** A panel at an edge of the window, or floating over it. The browser remembers where. */
export function DockablePanel({ title, forceOpenSignal, anchorRef, children }: Props) {
  const [dock, setDock] = useDockState()
  // Null between gestures. Nothing drawn depends on it, so a ref spares a render.
  const press = useRef<{ from: DockState; x: number; y: number }>(null)
  // Merges into the held state, not the rendered one, so several changes before a render add up.
  const change = (changes: Partial<DockState>) => setDock((held) => ({ ...held, ...changes }))
  const close = () => change({ open: false })

  // biome-ignore lint/correctness/useExhaustiveDependencies: the signal's only use is to run this again
  useEffect(() => {
    // Effects also run after the first render, so the panel opens then even if the browser
    // remembers it as closed. Only a floating panel with an anchor on screen is placed anew;
    // otherwise the spread adds nothing and the remembered place stays.
    const anchor = anchorRef.current?.getBoundingClientRect()
    setDock((held) => ({ ...held, open: true, ...(held.mode === 'float' && anchor && beside(held, anchor)) }))
  }, [forceOpenSignal])

  /** Makes an element a handle: it holds the pointer from a press until its release, wherever that goes. */
  const handle = (follow: typeof dragged | typeof resized) => ({
    onPointerDown(event: PointerEvent) {
      // The head contains buttons. Capturing the pointer would take the release away from them,
      // and their clicks would be lost.
      if ((event.target as Element).closest('button')) return
      event.preventDefault()
      event.currentTarget.setPointerCapture(event.pointerId)
      press.current = { from: dock, x: event.clientX, y: event.clientY }
    },
    onPointerMove({ clientX, clientY }: PointerEvent) {
      // Distances are measured from the press, not from the last move, so errors can't pile up.
      // With a press at x 300, moves to 310 and 325 give 10 and 25, both applied to the same
      // starting state.
      if (press.current)
        change(follow(press.current.from, { x: clientX - press.current.x, y: clientY - press.current.y }))
    },
    // Comes after a release and after a cancelled pointer alike, so one handler ends the gesture
    // either way. Until it clears the press, every move counts as dragging.
    onLostPointerCapture() {
      press.current = null
    },
  })

  // Has to stay below the hooks, which must run in each render. A closed panel unmounts its
  // children, so state they hold themselves starts afresh on reopening.
  if (!dock.open) return null
  const { mode, w, h, x, y } = dock
  const body = (
    <>
      <Box
        sx={headSx}
        {...(mode === 'float' && { ...handle(dragged), style: { cursor: 'move', touchAction: 'none' } })}
      >
        <Typography component="h2" variant="subtitle1" sx={{ flex: 1, userSelect: 'none' }}>
          {title}
        </Typography>
        <SegmentedControl
          label="Panel position"
          options={MODES}
          value={mode}
          onChange={(next) => change({ mode: next })}
        />
        <IconAction label="Close" onClick={close}>
          <Close fontSize="small" />
        </IconAction>
      </Box>
      <Box sx={{ flex: 1, overflow: 'auto', p: 2 }}>{children}</Box>
    </>
  )
  const sheet = { role: 'dialog', 'aria-label': title }

  if (mode !== 'float') {
    // A bottom drawer uses the remembered height, a side drawer the width. The cap keeps a size
    // from a larger window within the present one.
    const size = mode === 'bottom' ? { height: h, maxHeight: '100%' } : { width: w, maxWidth: '100%' }
    return (
      <Drawer
        open
        anchor={mode}
        onClose={close}
        sx={{ zIndex: 'modal' }}
        slotProps={{ paper: { ...sheet, 'aria-modal': true, style: size, sx: { borderRadius: 0 } } }}
      >
        {body}
      </Drawer>
    )
  }
  // The portal takes the window out of its parents, whose overflow or transforms could clip or
  // shift it. Place and size are inline styles because they change with each pointer move, and
  // `sx` would generate a new class each time. Unlike the drawer it isn't marked as modal, as the
  // page beside it stays usable.
  return (
    <Portal>
      <Paper
        {...sheet}
        elevation={8}
        style={{ left: x, top: y, width: w, height: h }}
        sx={{ position: 'fixed', zIndex: 'modal', display: 'flex', flexDirection: 'column', overflow: 'hidden' }}
      >
        {body}
        <Box sx={cornerSx} {...handle(resized)} />
      </Paper>
    </Portal>
  )
}
