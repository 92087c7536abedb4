/*
 * Shows one deal of the rep with two ways to invite the prospect: making a link to pass on, or
 * having the invitation mailed. Either action reports its link to the parent through onLink, and
 * the link comes back as a prop that enables copying. Both also invalidate the deals query, so
 * counts and dates on the card are read again.
 */
import Button from '@mui/material/Button'
import Tooltip from '@mui/material/Tooltip'
import { formatDateTime } from '@/core/dates/formatDate'
import { NO_VALUE } from '@/core/format'
import { useAction } from '@/core/http/useAction'
import { ask } from '@/core/ui/ask'
import { Chips } from '@/core/ui/Chips'
import { CopyButton } from '@/core/ui/CopyButton'
import { copyText } from '@/core/ui/copyText'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { firstClickOnly } from '@/core/ui/firstClickOnly'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { Lines } from '@/platform_admin/shared/Lines'
import { showBanner } from '../../common/banner'
import type { SalesDeal } from '../../deals/salesDeal'
import { repDealsApi, repDealsQuery } from './earningsApi'

/**
 * The link is not part of the deal: the parent keeps it, and an empty one disables the copy button
 * and hides the hint below it.
 */
interface Props {
  deal: SalesDeal
  link: string
  onLink: (link: string) => void
}

export function DealCard({ deal, link, onLink }: Props) {
  const linking = useAction({
    mutationFn: repDealsApi.inviteLink,
    invalidates: [repDealsQuery],
    // The parent gets the link first, so it can be copied by hand if the clipboard refuses.
    // copyText announces success itself; its failure text is left empty because the link exists
    // all the same, and the banner says so instead.
    async onSuccess(made) {
      onLink(made)
      if (made && !(await copyText(made, { copied: 'Invite link created and copied.', failed: '' })))
        showBanner('success', 'Invite link created.')
    },
  })
  const mailing = useAction({
    mutationFn: repDealsApi.sendInviteEmail,
    invalidates: [repDealsQuery],
    successText: 'Invite email sent.',
    onSuccess: (sent) => onLink(sent),
  })

  // A deal with company 7 and a type other than reactivation asks first; the same company with a
  // reactivation, or a deal without a company, is mailed at once.
  async function invite() {
    // A reactivation is meant for somebody who has an account.
    const isCustomer = deal.company_id && deal.deal_type !== 'reactivation'
    const text = `${deal.prospect_name || deal.prospect_email} has signed up already. Invite them once more?`
    // The dialog is reached only for customers, because || stops at a true first operand.
    // Declining it leaves the mailing untouched.
    if (!isCustomer || (await ask({ title: 'Already a customer', text, confirmLabel: 'Send invitation' })))
      mailing.run(deal)
  }

  return (
    <SectionCard
      title={`Deal #${deal.id}`}
      actions={
        <Chips
          chips={[
            !deal.prospect_email && { label: 'Missing email', color: 'warning' },
            deal.deal_type === 'reactivation' && { label: 'Reactivation', color: 'warning' },
          ]}
        />
      }
    >
      <Lines
        title={`Prospect: ${deal.prospect_name || NO_VALUE} • ${deal.prospect_email || NO_VALUE}`}
        details={[
          `Status: ${deal.status} • Company: ${deal.company_id ?? NO_VALUE}`,
          `Invite sent: ${deal.invite_sent_count ?? 0} • ${formatDateTime(deal.invite_sent_at)}`,
        ]}
      />
      <Row>
        <Button size="small" variant="outlined" loading={linking.isPending} onClick={() => linking.run(deal)}>
          Generate invite link
        </Button>
        <Button size="small" variant="outlined" loading={mailing.isPending} onClick={firstClickOnly(invite)}>
          Send invite email
        </Button>
        <Tooltip title={link ? '' : 'Generate invite link first'} describeChild>
          <span>
            <CopyButton
              label="Copy invite link"
              text={link}
              disabled={!link}
              copiedText="Invite link copied."
              failureText=""
            />
          </span>
        </Tooltip>
      </Row>
      <FailureAlert of={linking} fallback="Failed to generate invite link." />
      <FailureAlert of={mailing} fallback="Failed to send invite email." words="fixed" />
      {link && <Muted variant="caption">Send this link to the customer by email.</Muted>}
    </SectionCard>
  )
}
