/** How far the panel lies from its resting place, in px. */
export interface PanelOffset {
  x: number
  y: number
}

type Edges = Pick<DOMRect, 'left' | 'right' | 'top' | 'bottom'>

const MARGIN = 12

/** The start edge wins, so that a panel larger than the window comes to rest. */
const shiftInside = (start: number, end: number, size: number) =>
  Math.round(Math.max(MARGIN - start, Math.min(0, size - MARGIN - end)))

/** The offset at which a panel with these edges lies inside the window; the same one when it does. */
export function keepInWindow(offset: PanelOffset, box: Edges, width: number, height: number): PanelOffset {
  const isOutOfSight =
    box.right < MARGIN || box.left > width - MARGIN || box.bottom < MARGIN || box.top > height - MARGIN
  const { x, y } = isOutOfSight
    ? { x: 0, y: 0 }
    : { x: offset.x + shiftInside(box.left, box.right, width), y: offset.y + shiftInside(box.top, box.bottom, height) }
  return x === offset.x && y === offset.y ? offset : { x, y }
}
