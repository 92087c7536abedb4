/*
 * Draws two independent blocks: a bar list of tips for each recipient, and two cards with coupon
 * and client counts. The tips come as a query that Loaded waits for, while the summary is a plain
 * value that may not be there yet. So either block can show without the other.
 */
import { BarList } from '@/core/ui/figures/BarList'
import { type Load, Loaded } from '@/core/ui/Loaded'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { employeeName } from '@/manager/shared/employee'
import { money } from '../shared/analyticsFormats'
import { FigureChips } from '../shared/Chips'
import type { AnalyticsSummary, TipsSummary } from './bookingAnalytics'

export function TipsAndClientsTab({
  tips,
  summary,
}: {
  tips: Load<TipsSummary>
  /**
   * While this is undefined both cards are left out, with no placeholder in their place.
   */
  summary: AnalyticsSummary | undefined
}) {
  // A bar takes recruiter_name, then recruiter, then what employeeName makes of the row; `||` also
  // skips an empty name. A row without tip_total stays in the list with a value of 0.
  return (
    <>
      <SectionCard
        title="Tip Leaderboard (Payroll Ready)"
        description="Aggregate tips by recipient in the selected range"
      >
        <Loaded query={tips} what="tips">
          {({ tips_by_recipient = [] }) => (
            <BarList
              label="Tips by recipient"
              format={money}
              emptyText="No tips in range."
              bars={tips_by_recipient.map((row) => ({
                label: row.recruiter_name || row.recruiter || employeeName(row, 'Unknown'),
                value: row.tip_total ?? 0,
                hint: `Tips: ${row.tip_count ?? 0}`,
              }))}
            />
          )}
        </Loaded>
      </SectionCard>
      {summary && (
        <AutoGrid min={320}>
          <SectionCard title="Coupon Effectiveness">
            <FigureChips
              items={[
                `Uses: ${summary.coupon?.uses ?? 0}`,
                [`Discount (est): ${money(summary.coupon?.discount_total_estimate)}`, 'primary'],
              ]}
            />
          </SectionCard>
          <SectionCard title="Clients">
            <FigureChips
              items={[`New: ${summary.clients?.new ?? 0}`, `Returning: ${summary.clients?.returning ?? 0}`]}
            />
          </SectionCard>
        </AutoGrid>
      )}
    </>
  )
}
