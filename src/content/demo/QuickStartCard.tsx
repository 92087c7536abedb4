/*
 * Lists the steps for trying the demo, with the login host and the one-time code filled in from
 * the configuration. The steps are built from the account on each render, and the card takes its
 * title from their number.
 */
import Typography from '@mui/material/Typography'
import { appOrigin } from '@/core/hosts/origins'
import { CheckListItem, PlainList } from '@/marketing/shared/blocks/CheckListItem'
import { MarketingCard } from '@/marketing/shared/blocks/MarketingCard'
import type { DemoAccount } from './demoSettings'

const stepsFor = ({ code }: DemoAccount) => [
  {
    title: `Login at ${new URL(appOrigin).host}/login`,
    note: 'Sign in as a manager, with the demo e-mail and password shown here.',
  },
  { title: `Use OTP code ${code}`, note: 'The demo mailbox is allow-listed, so this fixed code signs you in at once.' },
  {
    title: 'Explore manager workflows',
    note: 'Open Scheduling, Payroll, Websites and Analytics to see how their data connects.',
  },
  {
    title: 'Visit Settings → Zapier and Payroll → Preview',
    note: 'Trigger test events, inspect Zapier payload samples and see how a finalized payroll maps to QuickBooks and Xero.',
  },
]

/**
 * Needs a complete account, which the page guarantees by rendering the card only when there is
 * one.
 */
export function QuickStartCard({ account }: { account: DemoAccount }) {
  // The count in the title follows this list: four steps give "4-step quick start". Titles serve
  // as React keys, so they must differ from one another.
  const steps = stepsFor(account)
  return (
    <MarketingCard level="h2" title={`${steps.length}-step quick start`}>
      <PlainList sx={{ gap: 2 }}>
        {steps.map(({ title, note }, index) => (
          <CheckListItem
            key={title}
            text={
              <>
                <Typography variant="body2" sx={{ color: 'text.primary', fontWeight: 700 }}>
                  {index + 1}. {title}
                </Typography>
                {note}
              </>
            }
          />
        ))}
      </PlainList>
    </MarketingCard>
  )
}
