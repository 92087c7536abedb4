/*
 * Shows a rep the lead that is locked to them, with the steps that leave it or ring it. The card
 * keeps no state: the lead comes from the loaded queue, while the steps and their pending flags
 * come from the `work` object that the outcome form gets too. A submission running in the form
 * therefore greys out Skip and Next here, and so does a call. After a step the queue is loaded
 * again and the card is drawn from the new lead, or from null.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { formatInZone } from '@/core/dates/formatInZone'
import { resolveTimezone } from '@/core/dates/zones'
import { firstClickOnly } from '@/core/ui/firstClickOnly'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { FactList } from '@/platform_admin/shared/FactList'
import { prefixed } from '../../common/prefixed'
import { placeOf } from '../../crm/records/salesLead'
import { describeBridgeBlockReason } from '../../softphone/callBlockReasons'
import type { RepLead } from './repQueue'
import { isProtectedLead } from './repQueue'
import type { LeadQueue } from './useLeadQueue'

export function CurrentLeadCard({ lead, work }: { lead: RepLead | null; work: LeadQueue }) {
  const { next, skipLead, device, isSubmitting, isCalling } = work
  // Null gives false, so the protected row and the call button stay away when there is no lead.
  // For a protected lead the facts show `phone_masked`, or "No phone available" when that is null
  // or empty; `lead.phone` is not read.
  const isProtected = isProtectedLead(lead)
  // False while the device status is loading, so the bridge button does not appear for a moment to
  // a rep who calls from the browser. Once loading has ended without data, `undefined !==
  // 'twilio_browser'` holds and the bridge is offered.
  const usesBridge = !device.isLoading && device.data?.call_flow !== 'twilio_browser'

  return (
    <SectionCard
      title="Current Lead"
      description="One lead at a time. Move forward only after you submit or skip the current lead."
      actions={
        <>
          <Button
            variant="outlined"
            disabled={!lead || isSubmitting || isCalling}
            onClick={firstClickOnly(() => lead && skipLead(lead))}
          >
            Skip
          </Button>
          <Button variant="contained" disabled={next.isPending || isSubmitting || isCalling} onClick={() => next.run()}>
            {next.isPending ? 'Loading…' : 'Next Lead'}
          </Button>
        </>
      }
    >
      {!lead && (
        <Alert severity="info">
          No lead is currently locked for you. Take the next available lead when you are ready.
        </Alert>
      )}
      {isProtected && (
        <Row sx={{ flexWrap: { sm: 'nowrap' } }}>
          <StatusChip color="primary" label="Twilio-protected" />
          <Muted>
            Phone number is protected. Use the approved Twilio calling workflow for this lead when the call controls are
            available.
          </Muted>
        </Row>
      )}
      {lead && (
        <FactList
          facts={{
            Company: lead.company_name,
            Contact: lead.contact_name,
            Phone: isProtected ? lead.phone_masked || 'No phone available' : lead.phone,
            Email: lead.email,
            Website: lead.website,
            'City / Country': placeOf(lead),
            Source: lead.source,
            'Last outcome': lead.last_outcome,
            'Callback at': formatInZone(lead.callback_at, resolveTimezone()),
            'Linked sales deal': prefixed('Deal #', lead.sales_deal_id),
          }}
        />
      )}
      {lead && isProtected && usesBridge && (
        <Row>
          <Button
            variant="contained"
            color="success"
            disabled={!lead.can_call_via_twilio || isCalling}
            onClick={firstClickOnly(() => work.bridgeCall.run(lead.id))}
          >
            {isCalling ? 'Starting call…' : 'Call via Twilio'}
          </Button>
          {!lead.can_call_via_twilio && (
            <Muted variant="caption">{describeBridgeBlockReason(lead.call_disabled_reason)}</Muted>
          )}
        </Row>
      )}
    </SectionCard>
  )
}
