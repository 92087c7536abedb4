import { useLayoutEffect } from 'react'

/** Stands beside the screen: the page that the build wrote gives way in the very frame in which the living one is there. */
export function TakeOver() {
  useLayoutEffect(() => document.getElementById('prerendered')?.remove(), [])
  return null
}
