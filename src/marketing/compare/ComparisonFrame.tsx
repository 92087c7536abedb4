/*
 * Gives its children a marketing section with a fixed width and two faint background shapes.
 */
import type { ReactNode } from 'react'
import type { Blob } from '../shared/blocks/FloatingBlob'
import { MarketingSection } from '../shared/blocks/MarketingSection'

/**
 * Declared outside the component, so that each render passes the same array.
 */
const blobs: Blob[] = [
  { color: '#0ea5e9', size: 1040, opacity: 0.1, duration: 32, sx: { top: -220, left: -200 } },
  { color: '#34d399', size: 960, opacity: 0.08, duration: 30, sx: { bottom: -260, right: -220 } },
]

/** The column of the comparison pages and their hubs. */
export const ComparisonFrame = ({ children }: { children: ReactNode }) => (
  <MarketingSection blobs={blobs} width={1100}>
    {children}
  </MarketingSection>
)
