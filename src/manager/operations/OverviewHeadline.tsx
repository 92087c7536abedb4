/*
 * Shows the top of the overview: four clickable cards and, beneath them, a strip of chips that
 * puts key figures into words. statCardsOf maps the metrics to card data, the component adds icon,
 * hint and click handler, and insightsOf supplies the strip. A figure that is NaN comes out as a
 * dash, because the texts pass through the helpers of overviewMetrics.
 */
import GppMaybe from '@mui/icons-material/GppMaybeOutlined'
import Groups from '@mui/icons-material/GroupsOutlined'
import Payments from '@mui/icons-material/PaymentsOutlined'
import PendingActions from '@mui/icons-material/PendingActionsOutlined'
import Box from '@mui/material/Box'
import Card from '@mui/material/Card'
import { StatCard } from '@/core/ui/figures/StatCard'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { useManagerWorkspace } from '../shared/managerViews'
import { formatMetricNumber, insightsOf, type OverviewMetrics, toneOf } from './overviewMetrics'

/**
 * Turns { Break: 2 } into 'Break: 2', in the order the names are written. The resulting texts are
 * also used as keys, so the names within one card must differ.
 */
const named = (figures: Record<string, number>) =>
  Object.entries(figures).map(([name, value]) => `${name}: ${formatMetricNumber(value)}`)

/**
 * The tone need not follow the number on the card: readiness shows the approved share but is
 * coloured by the count still pending, so 1 approved and 2 pending read 33% in the warning tone.
 * Pending actions add leaves, pending swaps and accepted swaps; if one of these failed to load,
 * the sum is a dash while the other chips keep their numbers. The views double as React keys and
 * must stay distinct, and as const keeps them as literal types for openManagerView.
 */
const statCardsOf = (metrics: OverviewMetrics) =>
  [
    {
      label: 'Live Workforce',
      Icon: Groups,
      value: formatMetricNumber(metrics.clockedIn),
      subtitle: 'Clocked in now',
      tone: toneOf(metrics.missing, 'warning', 'info'),
      details: named({ Break: metrics.onBreak, Missing: metrics.missing, Scheduled: metrics.scheduled }),
      view: 'time-tracking',
    },
    {
      label: 'Compliance Alerts',
      Icon: GppMaybe,
      value: formatMetricNumber(metrics.complianceTotal),
      subtitle: 'Break, anomaly, overtime, and attendance signals',
      tone: toneOf(metrics.complianceTotal, 'error'),
      details: named({ Breaks: metrics.missedBreaks, 'OT risk': metrics.overtimeRisk, Anomalies: metrics.anomalies }),
      view: 'time-tracking-fraud',
    },
    {
      label: 'Payroll Readiness',
      Icon: Payments,
      value: formatMetricNumber(metrics.approvalPercent, '%'),
      subtitle: 'Approved payroll-ready time mix',
      tone: toneOf(metrics.unapproved, 'warning'),
      details: [
        ...named({ Pending: metrics.unapproved, Approved: metrics.approved }),
        formatMetricNumber(metrics.hours, ' h'),
      ],
      view: 'payroll',
    },
    {
      label: 'Pending Manager Actions',
      Icon: PendingActions,
      value: formatMetricNumber(metrics.pendingTotal),
      subtitle: 'Leave and scheduling items needing review',
      tone: toneOf(metrics.pendingTotal, 'warning', 'default'),
      details: named({ Leaves: metrics.pendingLeaves, Swaps: metrics.pendingSwaps, Approvals: metrics.acceptedSwaps }),
      view: 'leaves',
    },
  ] as const

/**
 * Below sm no columns are set, so the cards stack.
 */
const cardsSx = {
  display: 'grid',
  gap: 2,
  gridTemplateColumns: { sm: 'repeat(2, minmax(0, 1fr))', lg: 'repeat(4, minmax(0, 1fr))' },
}

/** The four figures that open the overview, and the same in words. */
export function OverviewHeadline({ metrics }: { metrics: OverviewMetrics }) {
  const { openManagerView } = useManagerWorkspace()
  return (
    <>
      <Box sx={cardsSx}>
        {statCardsOf(metrics).map(({ Icon, subtitle, details, view, ...card }) => (
          <StatCard
            key={view}
            {...card}
            icon={<Icon fontSize="small" />}
            hint={
              <>
                <Box sx={{ minHeight: { lg: '2lh' } }}>{subtitle}</Box>
                <Row sx={{ mt: 1, gap: 0.5 }}>
                  {details.map((detail) => (
                    <StatusChip key={detail} label={detail} />
                  ))}
                </Row>
              </>
            }
            onClick={() => openManagerView(view)}
          />
        ))}
      </Box>
      <Card variant="outlined" sx={{ px: 1.75, py: 1.25 }}>
        <Row>
          <Muted variant="overline" sx={{ marginInlineEnd: 1 }}>
            Insight strip
          </Muted>
          {insightsOf(metrics).map((insight) => (
            <StatusChip key={insight.label} {...insight} />
          ))}
        </Row>
      </Card>
    </>
  )
}
