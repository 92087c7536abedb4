/*
 * Lays out the leave allowance settings: guides and notes, a card per leave type, a preview of the
 * effect on employees, and the save and reload buttons. The policies live outside, in the object
 * passed in; edits flow up from a card through `setPolicyFields` and return as a new `edited`. The
 * cards show the edited policies, while the preview is given the saved ones.
 */
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { EntitlementPreviewBox } from '../entitlements/EntitlementPreviewBox'
import { LeaveBalancePolicyGuideDrawer, ManagerSetupGuideDrawer } from '../guides/GuideDrawers'
import { EditorBody, Note, ReloadButton, SaveButton } from '../settingsParts'
import { LeavePolicyCard } from './LeavePolicyCard'
import { policyOf } from './policySets'
import type { EditedPolicies } from './useLeavePolicies'

export const LeaveAllowancesPanel = ({
  policies: { editor, edited, saved, setPolicyFields },
}: {
  policies: EditedPolicies
}) => (
  <SectionCard
    title="Leave allowances & balance rules"
    description="Configure company allowances, employee balance behavior, and advanced mechanics by leave type without changing payroll formulas."
  >
    <EditorBody editor={editor} what="leave allowances">
      <Row justify="between">
        <Muted sx={{ flex: '1 1 300px' }}>
          Set company allowance policies first, then keep advanced balance mechanics available for stricter teams.
        </Muted>
        <ManagerSetupGuideDrawer />
        <LeaveBalancePolicyGuideDrawer />
      </Row>
      <Note>
        Policy setup does not automatically give every employee a balance. Use Preview employee impact, then apply
        eligible rows when you want ledger-backed opening or front-load entries. Monthly and biweekly accrual policies
        are previewed here; actual accrual posting uses the Accrual preview / manual posting workflow.
      </Note>
      <AutoGrid min={330} sx={{ alignItems: 'start' }}>
        {edited?.balance.policies.map((balance) => {
          // The balance list drives the loop, and the entitlement is looked up by leave type
          // rather than by position, so the two lists need not share an order.
          const entitlement = policyOf(edited.entitlement, balance.leave_type)
          // Keyed by leave type, so that a card stays with its type if the list changes.
          const key = balance.leave_type
          // Without a matching entitlement no card is drawn, since the card needs both policies.
          // `setPolicyFields` is handed over unwrapped: an arrow function here would be new on
          // each render and defeat the card's `memo`.
          return entitlement && <LeavePolicyCard key={key} {...{ balance, entitlement }} onChange={setPolicyFields} />
        })}
      </AutoGrid>
      <EntitlementPreviewBox savedPolicies={saved} />
      <Row>
        <SaveButton editor={editor} label="Save allowances & rules" cleanLabel="No policy changes to save" />
        <ReloadButton editor={editor} />
      </Row>
    </EditorBody>
  </SectionCard>
)
