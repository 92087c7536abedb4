import { useEffect, useState } from 'react'
import { localStore } from '@/core/storage'

const STORAGE_KEY = 'layout_lab_dock_v1'

export interface DockState {
  mode: 'left' | 'right' | 'bottom' | 'float'
  w: number
  h: number
  x: number
  y: number
  open: boolean
}

interface Distance {
  x: number
  y: number
}

const within = (value: number, most: number) => Math.max(0, Math.min(value, most))
const rightmost = (width: number) => window.innerWidth - (width + 24)

/** Enough of the head stays in the window to drag it back. */
export const dragged = ({ x, y }: DockState, by: Distance) => ({
  x: within(x + by.x, window.innerWidth - 80),
  y: within(y + by.y, window.innerHeight - 80),
})

export const resized = ({ w, h }: DockState, by: Distance) => ({
  w: Math.max(300, w + by.x),
  h: Math.max(360, h + by.y),
})

/** The anchor may lie far down the page, where the panel could not be reached. */
export const beside = ({ w }: DockState, anchor: Pick<DOMRect, 'right' | 'top'>) => ({
  x: within(anchor.right + 12, rightmost(w)),
  y: Math.max(80, Math.min(anchor.top, window.innerHeight - 360)),
})

export function useDockState() {
  const [dock, setDock] = useState<DockState>(() => ({
    mode: 'right',
    w: 380,
    h: 560,
    x: rightmost(380),
    y: 96,
    open: true,
    ...localStore.getJson<Partial<DockState>>(STORAGE_KEY),
  }))
  useEffect(() => void localStore.set(STORAGE_KEY, JSON.stringify(dock)), [dock])
  return [dock, setDock] as const
}
