/*
 * Lays out the advanced booking figures as cards of bars and chips, taking everything from the one
 * `advanced` object and fetching nothing. Each part of that object may be absent, so lists fall
 * back to empty ones and single figures go through `figureOrDash`. Longer bar lists pass through
 * `BarsCard`, which pages them; plain figures become labelled chips through `rate`.
 */
import Typography from '@mui/material/Typography'
import { type Bar, BarList } from '@/core/ui/figures/BarList'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { Pager, usePaging } from '@/core/ui/table/Pager'
import { type Figure, figureOrDash, money, percent } from '../shared/analyticsFormats'
import { countChips, FigureChips } from '../shared/Chips'
import { PersonRows } from '../workforce/PersonRows'
import type { AdvancedAnalytics } from './bookingAnalytics'

/**
 * The raw value is handed over, not a zero in its place, so a missing rate need not look like a
 * real 0%.
 */
const rate = (label: string, value: Figure) => `${label}: ${figureOrDash(value, percent)}`

interface BarsProps {
  title: string
  description?: string
  bars: Bar[]
  /**
   * The value at which a bar is full. It is set by the caller for the whole list, so the scale
   * stays the same from one page to the next.
   */
  max: number
  emptyText: string
}

/**
 * Shows ten bars at a time. The remaining props, `max` and `emptyText`, go to `BarList` unchanged.
 */
function BarsCard({ title, description, bars, ...list }: BarsProps) {
  const { shown, paging } = usePaging(bars, 10)
  return (
    <SectionCard title={title} description={description}>
      <BarList {...list} label={title} bars={shown} />
      <Pager {...paging} />
    </SectionCard>
  )
}

function AttachmentCard({
  title,
  rows = [],
}: {
  title: string
  /**
   * One row type serves both tables: a row names either a service or a provider, and the label
   * takes whichever is there, the service first.
   */
  rows?: { service?: string; provider?: string; avg_addons_per_booking?: Figure }[]
}) {
  const bars = rows.map(({ service, provider, avg_addons_per_booking }) => {
    // A missing average counts as 0, so that `toFixed` has a number to work on and the text reads
    // 0.00.
    const value = avg_addons_per_booking ?? 0
    return { label: service ?? provider, value, text: `Avg add-ons: ${value.toFixed(2)}` }
  })
  // The scale ends at the first row's average but never below 1, so the rows are expected highest
  // first. A first value of 2.5 gives a scale to 2.5; with 0.4 the scale ends at 1 and the bar
  // fills two fifths. An empty list gives 1.
  return <BarsCard title={title} bars={bars} max={Math.max(1, bars[0]?.value ?? 0)} emptyText="No data." />
}

export function AdvancedAnalyticsTab({ advanced }: { advanced: AdvancedAnalytics }) {
  const {
    rebook,
    schedule_stability: stability,
    refund_rate: refunds,
    card_on_file: cards,
    service_attachment,
  } = advanced
  // Undefined when either `cards` or its `off_session` part is missing; the counts of attempts
  // then show 0, and the success rate is left to `figureOrDash`.
  const charges = cards?.off_session
  // Turns the map of window names to counts into bars, in the order in which the object lists its
  // keys.
  const cancellations = Object.entries(advanced.cancellation_window_distribution ?? {}).map(([label, value]) => ({
    label,
    value,
  }))
  // The reliability bars are fractions of 1 and follow the current no-show rate alone; the
  // previous rate appears only as a chip. Cancellations are measured against their total, so each
  // bar shows a share: with counts of 3 and 1 the total is 4, and the first bar fills three
  // quarters. In the chip lists, an item is either plain text or a pair of text and colour.
  return (
    <>
      <BarsCard
        title="Show-up Reliability by Provider"
        description="Current vs previous no-show rates"
        max={1}
        emptyText="No provider data."
        bars={(advanced.showup_reliability_by_provider ?? []).map((row) => ({
          label: row.provider,
          value: row.no_show_rate ?? 0,
          text: (
            <FigureChips items={[rate('Now', row.no_show_rate), [rate('Prev', row.prev_no_show_rate), 'primary']]} />
          ),
          tone: 'warning',
        }))}
      />
      <AutoGrid min={420}>
        <SectionCard title="Rebook Rates">
          <FigureChips
            items={[rate('30d', rebook?.rate_30d), rate('60d', rebook?.rate_60d), rate('90d', rebook?.rate_90d)]}
          />
        </SectionCard>
        <SectionCard title="Average Rebook Interval">
          <Typography variant="h5" component="p">
            {figureOrDash(rebook?.avg_interval_days, (days) => `${days} days`)}
          </Typography>
        </SectionCard>
        <BarsCard
          title="Cancellation Window Distribution"
          bars={cancellations}
          max={cancellations.reduce((total, { value }) => total + value, 0)}
          emptyText="No cancellations in range."
        />
        <SectionCard title="Schedule Stability & Refund Rate">
          <FigureChips
            items={[
              rate('Cancellation Rate', stability?.cancellation_rate),
              rate('Reschedule Rate', stability?.reschedule_rate),
              [rate('Refunds (count)', refunds?.by_count), 'primary'],
              [rate('Refunds ($)', refunds?.by_amount), 'primary'],
            ]}
          />
        </SectionCard>
        <SectionCard title="Channel Mix of Bookings" description="Source breakdown across the selected range">
          <FigureChips items={countChips(advanced.channel_mix)} emptyText="No bookings in range." />
        </SectionCard>
        <SectionCard title="Card-on-File & Off-session Performance">
          <FigureChips
            items={[
              rate('Card-on-File Adoption', cards?.adoption_rate),
              [rate('Off-session Success', charges?.success_rate), 'primary'],
            ]}
          />
          <Muted>{`Attempts: ${charges?.attempts ?? 0} · Succeeded: ${charges?.succeeded ?? 0} · Failed: ${charges?.failed ?? 0}`}</Muted>
        </SectionCard>
      </AutoGrid>
      <SectionCard title="Price Sensitivity by Coupon">
        <PersonRows
          emptyText="No coupon usage."
          rows={(advanced.price_sensitivity_by_coupon ?? []).map((row) => ({
            name: row.coupon_code,
            figure: (
              <FigureChips
                items={[
                  `Bookings: ${row.bookings ?? 0}`,
                  [`Avg Rev: ${money(row.avg_revenue)}`, 'primary'],
                  rate('Rebook 90d', row.rebook_90d_rate),
                ]}
              />
            ),
          }))}
        />
      </SectionCard>
      <AutoGrid min={420}>
        <AttachmentCard title="Service Attachment (by Service)" rows={service_attachment?.by_service} />
        <AttachmentCard title="Service Attachment (by Provider)" rows={service_attachment?.by_provider} />
      </AutoGrid>
      <SectionCard title="Client RFM Segmentation">
        <FigureChips
          items={(advanced.rfm ?? []).map(({ segment, clients }) => `${segment}: ${clients}`)}
          emptyText="No client cohorts yet."
        />
      </SectionCard>
    </>
  )
}
