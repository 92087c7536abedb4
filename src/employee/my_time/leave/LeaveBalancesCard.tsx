/*
 * Shows the employee's leave balances as a grid of cards, one for each balance in the summary. The
 * query belongs to the caller; this code only renders its result and refetches it on demand. Each
 * card takes its tint from the balance's status tone, and its chips and date line from the
 * eligibility and accrual fields.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { alpha, type Theme } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import type { UseQueryResult } from '@tanstack/react-query'
import { formatDate } from '@/core/dates/formatDate'
import { NO_VALUE } from '@/core/format'
import { Loaded } from '@/core/ui/Loaded'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import {
  balancePolicyCaption,
  balanceStatusTone,
  type LeaveBalance,
  type LeaveBalanceSummary,
} from '@/leave/shared/leaveBalances'
import { formatLeaveHours } from '@/leave/shared/leaveNumbers'
import { RecordCard } from '../../frame/RecordCard'
import { HourTiles } from './HourTiles'

/**
 * Returns a function of the theme, because the palette's colours are known only there. The
 * 'default' tone has no palette entry to read `main` from, so it must be left out of the tinting;
 * any other tone has to name a palette colour.
 */
const statusCardStyle =
  (tone: ReturnType<typeof balanceStatusTone>) =>
  ({ palette }: Theme) => ({
    alignContent: 'start',
    ...(tone !== 'default' && {
      borderColor: alpha(palette[tone].main, 0.5),
      bgcolor: alpha(palette[tone].main, 0.04),
    }),
  })

/**
 * Puts the next accrual into one chip label, with the date printed as it comes.
 */
function accrualLabel({ next_expected_accrual_hours: hours, next_expected_accrual_date: date }: LeaveBalance) {
  // Null, missing or 0 hours end here, even when a date is known.
  if (!hours) return 'No scheduled accrual shown'
  // The filter drops a missing date together with its separator: hours and "2024-05-01" are joined
  // by " · ", hours alone stand without it.
  return [`Next accrual +${formatLeaveHours(hours)}`, date].filter(Boolean).join(' · ')
}

/**
 * eligible_now drives both the chip and the choice between the two date lines; without an
 * eligibility date neither line appears.
 */
function BalanceCard({ balance }: { balance: LeaveBalance }) {
  const { label, balance_managed, days_equivalent, eligible_now, eligibility_date } = balance
  // The null test has to come before Number(), which would turn null into 0 and show "0.00d" for
  // an unknown figure. A value of 2.5 shows as "2.50d".
  const tiles = [
    { label: 'Remaining hours', value: formatLeaveHours(balance.balance_hours) },
    { label: 'Days equivalent', value: days_equivalent === null ? NO_VALUE : `${Number(days_equivalent).toFixed(2)}d` },
  ]
  return (
    <RecordCard aria-label={`${label} balance`} sx={statusCardStyle(balanceStatusTone(balance))}>
      <div>
        <Row justify="between">
          <Typography sx={{ fontWeight: 700 }}>{label}</Typography>
          <StatusChip color={balance_managed ? 'info' : 'default'} label={balance_managed ? 'Tracked' : 'Manual'} />
        </Row>
        <Muted variant="caption" component="div">
          {balancePolicyCaption(balance)}
        </Muted>
      </div>
      <HourTiles tiles={tiles} />
      <Row>
        <StatusChip
          color={eligible_now ? 'success' : 'warning'}
          label={eligible_now ? 'Eligible now' : 'Eligibility pending'}
        />
        <StatusChip color={balance.next_expected_accrual_hours ? 'primary' : 'default'} label={accrualLabel(balance)} />
      </Row>
      {eligibility_date && eligible_now && (
        <Muted variant="caption">Eligibility date: {formatDate(eligibility_date)}.</Muted>
      )}
      {eligibility_date && !eligible_now && (
        <Typography variant="caption" sx={{ color: 'warning.text', fontWeight: 700 }}>
          You become eligible on {formatDate(eligibility_date)}.
        </Typography>
      )}
    </RecordCard>
  )
}

/**
 * The button shows its loading state during any fetch of this query, not just one started here.
 * leave_type is the key of the cards, so the summary must name each type only once.
 */
export const LeaveBalancesCard = ({ balances }: { balances: UseQueryResult<LeaveBalanceSummary> }) => (
  <Section
    title="My leave balances"
    description="A self-serve view of your current paid leave balance, eligibility, and expected accrual signals. Payroll calculations stay separate."
    actions={
      <Button variant="outlined" loading={balances.isFetching} onClick={() => balances.refetch()}>
        Refresh
      </Button>
    }
  >
    <Alert role="note" severity="info">
      Before requesting paid leave, check whether the leave type is balance-managed and whether you are eligible on the
      leave start date.
    </Alert>
    <Loaded query={balances} what="your leave balances">
      {(summary) => (
        <AutoGrid min={245} sx={{ gap: 1.5 }}>
          {summary.balances.map((balance) => (
            <BalanceCard key={balance.leave_type} balance={balance} />
          ))}
        </AutoGrid>
      )}
    </Loaded>
  </Section>
)
