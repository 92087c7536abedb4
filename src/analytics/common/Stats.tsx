import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'

export type Stat = [label: string, value: string | number | null | undefined, hint?: string]

/** Figures as cards; a count that is missing is 0. */
export const Stats = ({ items }: { items: readonly Stat[] }) => (
  <StatGrid min={270}>
    {items.map(([label, value, hint]) => (
      <StatCard key={label} label={label} value={value ?? 0} hint={hint} />
    ))}
  </StatGrid>
)
