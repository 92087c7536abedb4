/*
 * Lets a rep create a deal from a plan, a name and an email. The form passes its values to the
 * creation action, which has the deals list read again on success and otherwise shows a refusal in
 * words. The link of the latest invitation comes from the parent and is displayed below the notes.
 */
import InfoOutlinedIcon from '@mui/icons-material/InfoOutlined'
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useForm } from 'react-hook-form'
import { errorBody } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormSelect, FormText } from '@/core/ui/form/FormFields'
import { optionsOf } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { openGuide } from '@/platform_admin/shared/ConsolePage'
import { InviteLink } from '../../deals/InviteLink'
import { DEAL_PLANS, PLAN_IS_FOR_TRACKING } from '../../deals/salesDeal'
import type { NewDeal } from './earningsApi'
import { repDealsApi, repDealsQuery } from './earningsApi'

/**
 * Keyed by the error code in the answer's body. A code without an entry gets the general failure
 * text, so a new refusal needs a line here to be explained.
 */
const REFUSALS: Record<string, string> = {
  plan_key_invalid: 'Please select a valid plan: Starter, Pro, or Business.',
  already_acquired: 'This company is already acquired by another rep.',
  already_yours: 'This company is already yours. You can create a reactivation follow-up.',
}

/**
 * Pairs a link with its deal, so that it can be shown outside that deal's card.
 */
export interface DealLink {
  id: number
  link: string
}

export function NewDealCard({ latest }: { latest: DealLink | undefined }) {
  // No plan is preselected: a rep who forgets it gets the refusal for plan_key_invalid instead of
  // a deal with an unintended plan.
  const { control, handleSubmit, reset } = useForm<NewDeal>({
    defaultValues: { plan_key: '', prospect_name: '', prospect_email: '' },
  })
  const creation = useAction({
    mutationFn: repDealsApi.create,
    invalidates: [repDealsQuery],
    // The list's filters may hide it.
    successText: 'Deal created.',
    // Clears the fields after success alone, so a refused deal can be corrected without typing it
    // again.
    onSuccess: () => reset(),
  })
  // Worked out on each render. Without an error, or with one that carries no code, the lookup
  // finds nothing and the alert's fallback applies.
  const refusal = REFUSALS[errorBody(creation.error).error ?? '']

  return (
    <SectionCard>
      <AutoGrid component="form" min={200} onSubmit={handleSubmit((deal) => creation.run(deal))}>
        <FormSelect control={control} name="plan_key" label="Plan" options={optionsOf(DEAL_PLANS)} />
        <FormText control={control} name="prospect_name" label="Prospect name" />
        <FormText control={control} name="prospect_email" label="Prospect email" />
        <Button type="submit" variant="contained" loading={creation.isPending}>
          Create Deal
        </Button>
      </AutoGrid>
      <FailureAlert of={creation} fallback={refusal ?? 'Failed to create deal.'} words="fixed" />
      <Muted variant="caption" component="p">
        <InfoOutlinedIcon fontSize="inherit" sx={{ verticalAlign: 'middle' }} /> Plan selection is for tracking only.
        Final billing and commission are based on Stripe payments and may differ due to discounts or promotions.{' '}
        <Button size="small" onClick={() => openGuide('sales:help')}>
          Learn more
        </Button>
      </Muted>
      <Alert severity="info" role="note">
        {PLAN_IS_FOR_TRACKING}
      </Alert>
      {latest?.link && <InviteLink dealId={latest.id} link={latest.link} />}
    </SectionCard>
  )
}
