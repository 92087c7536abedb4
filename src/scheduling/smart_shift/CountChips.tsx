import type { ReactNode } from 'react'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'

/** A label, its count, and the tone that it takes while the count is above 0. */
export type Count = [label: string, count: number | undefined, tone?: StatusColor]

export const CountChips = ({ counts, children }: { counts: Count[]; children?: ReactNode }) => (
  <Row>
    {counts.map(([label, count = 0, tone]) => (
      <StatusChip key={label} label={`${label}: ${count}`} color={count ? tone : 'default'} />
    ))}
    {children}
  </Row>
)
