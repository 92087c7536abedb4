/*
 * Shows one sales rep to an admin: contact line, chips, actions, payout form, figures and the
 * latest deals and customers. The id comes from the route and feeds a single profile query; its
 * answer fills both the page header and the body, which `Loaded` renders from the same query.
 */
import { useQuery } from '@tanstack/react-query'
import { useParams } from 'react-router'
import { humanizeCode, NO_VALUE } from '@/core/format'
import { Loaded } from '@/core/ui/Loaded'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { ConsolePage } from '@/platform_admin/shared/ConsolePage'
import { LineList } from '@/platform_admin/shared/Lines'
import { RepFigures } from '../deals/RepFigures'
import { RepChips } from './RepChips'
import { RepPayoutPanel } from './RepPayoutPanel'
import { RepProfileActions } from './RepProfileActions'
import { repContact } from './salesRep'
import { repProfileQuery } from './salesRepsApi'

/**
 * The page is keyed by `repId`, so going from one rep to another mounts it anew. Without the key,
 * the payout form or an open edit dialog could carry its state over to the next rep.
 */
export function AdminSalesRepProfile() {
  // The id is a string here; the payout panel needs a number and gets it through `Number(repId)`.
  const { repId = '' } = useParams()
  const profile = useQuery(repProfileQuery(repId))
  // Undefined until the profile has loaded, and the header copes with that: for id 7 the title
  // reads "Rep #7", with no subtitle or chips. The same title stands in for a rep whose name is
  // empty.
  const shown = profile.data?.rep

  return (
    <ConsolePage
      key={repId}
      title={shown?.full_name || `Rep #${repId}`}
      subtitle={shown && repContact(shown)}
      actions={shown && <RepChips rep={shown} />}
    >
      <Loaded query={profile} what="rep profile" rows={6}>
        {({ rep, kpis = {}, recent_deals = [], recent_customers = [] }) => (
          <>
            <RepProfileActions rep={rep} />
            <RepPayoutPanel repId={Number(repId)} />
            <RepFigures summary={kpis} />
            <AutoGrid min={320}>
              <SectionCard title="Recent deals">
                <LineList
                  entries={recent_deals.map(({ id, status, plan_key }) => ({
                    title: `Deal #${id} • ${humanizeCode(status)} • ${plan_key || NO_VALUE}`,
                  }))}
                  emptyText="No deals yet."
                />
              </SectionCard>
              <SectionCard title="Recent customers">
                <LineList
                  entries={recent_customers.map(({ name, slug }) => ({ title: `${name} • ${slug}` }))}
                  emptyText="No customers yet."
                />
              </SectionCard>
            </AutoGrid>
          </>
        )}
      </Loaded>
    </ConsolePage>
  )
}
