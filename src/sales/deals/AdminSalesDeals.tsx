/*
 * Lets an administrator create a deal for a rep, generate invite links and look through the
 * existing deals. The upper card holds the form and the outcome of both actions; the table below
 * starts an invitation from a deal's row. Both actions name the deals query as the one they
 * invalidate, which ties the table to what they change. The latest link is shown with the id of
 * the deal it was requested for.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useRef } from 'react'
import { useForm } from 'react-hook-form'
import { NO_VALUE } from '@/core/format'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormCode, FormText } from '@/core/ui/form/FormFields'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { ConsolePage } from '@/platform_admin/shared/ConsolePage'
import { Lines } from '@/platform_admin/shared/Lines'
import { useRepNames } from '../reps/salesRepsApi'
import { adminDealsApi, adminDealsQuery, type TypedDeal } from './adminDealsApi'
import { InviteLink } from './InviteLink'
import { PLAN_IS_FOR_TRACKING, type SalesDeal } from './salesDeal'

/**
 * The company stays a placeholder until the deal has produced a tenant. The rep's name is passed
 * in because the deal carries only an id.
 */
const dealLines = ({ id, status, company_id }: SalesDeal, rep: string) => (
  <Lines title={`Deal #${id}`} details={[`Rep: ${rep} • Status: ${status} • Company: ${company_id ?? NO_VALUE}`]} />
)

export function AdminSalesDeals() {
  const deals = useQuery(adminDealsQuery)
  const nameRep = useRepNames()
  const linkCard = useRef<HTMLDivElement>(null)
  // Both fields start as empty strings, which keeps the inputs controlled and is the state that
  // reset returns to.
  const form = useForm<TypedDeal>({ defaultValues: { sales_rep_id: '', plan_key: '' } })
  const creation = useAction({
    mutationFn: adminDealsApi.create,
    invalidates: [adminDealsQuery],
    // Clearing waits for success, so after a failure the typed values are still there for another
    // try.
    onSuccess: () => form.reset(),
  })
  // Scrolling hangs on the settled event rather than on success, because a failure is reported in
  // the same card and would otherwise stay out of view too.
  const invitation = useAction({
    mutationFn: adminDealsApi.inviteLink,
    invalidates: [adminDealsQuery],
    // The link is shown above the list, which may be long.
    onSettled: () => linkCard.current?.scrollIntoView({ block: 'center' }),
  })

  // Built on each render, since the cells depend on the current rep names and on whether an
  // invitation is pending.
  const columns: Column<SalesDeal>[] = [
    { label: 'Deal', cell: (deal) => dealLines(deal, nameRep(deal.sales_rep_id)) },
    {
      label: 'Invitation',
      isAction: true,
      // One action serves all the rows, so a pending request disables the button in each of them,
      // not just in the row that was clicked.
      cell: ({ id }) => (
        <Button size="small" variant="outlined" disabled={invitation.isPending} onClick={() => invitation.run(id)}>
          Generate invite link
        </Button>
      ),
    },
  ]

  return (
    <ConsolePage title="Sales Deals" help="admin:help">
      <SectionCard ref={linkCard}>
        <form onSubmit={form.handleSubmit((deal) => creation.run(deal))}>
          <FilterBar>
            <FormCode control={form.control} name="sales_rep_id" label="Sales Rep ID" />
            <FormText control={form.control} name="plan_key" label="Plan key" placeholder="starter, pro or business" />
            <Button type="submit" variant="contained" loading={creation.isPending}>
              Create
            </Button>
          </FilterBar>
        </form>
        <FailureAlert of={creation} fallback="Failed to create deal." />
        <Alert severity="info" role="note">
          {PLAN_IS_FOR_TRACKING}
        </Alert>
        <FailureAlert of={invitation} fallback="Failed to generate invite link." />
        {invitation.data && (
          <div role="status">
            <InviteLink dealId={invitation.variables} link={invitation.data} />
          </div>
        )}
      </SectionCard>
      <SectionCard>
        <DataTable label="Deals" columns={columns} rows={deals.data} query={deals} emptyText="No deals yet." />
      </SectionCard>
    </ConsolePage>
  )
}
