// The three general guides, each with the button that opens it.
import { memo } from 'react'
import { HelpButton } from '@/core/ui/dialogs/HelpDrawer'
import { Note } from '../settingsParts'
import { BALANCE_POLICY_GUIDE } from './balancePolicyGuide'
import { LeaveGuide } from './LeaveGuide'
import { MANAGER_SETUP_GUIDE } from './managerSetupGuide'
import { SETTINGS_GUIDE } from './settingsGuide'

/**
 * It takes no props, so memo keeps it from rendering again with its parent. HelpButton receives
 * the button's label and the drawer's content together, which is why no open state is kept here.
 * The topics are data in SETTINGS_GUIDE, so their wording is edited there.
 */
export const LeaveSettingsGuideDrawer = memo(() => (
  <HelpButton
    label="Explain settings"
    variant="outlined"
    width={520}
    title="Leave Settings Guide"
    subtitle="Operational guide for configuring company time-off, balance, Smart Shift, and payroll-readiness controls."
    closeLabel="Close leave settings guide"
  >
    <Note>
      These settings help shape leave workflows. They do not change payroll formulas, and existing approved leave keeps
      its stored values.
    </Note>
    <LeaveGuide topics={SETTINGS_GUIDE} />
  </HelpButton>
))

/**
 * The topics stand between two notes, one on payroll and one on the values being only suggestions.
 * This is the one contained button among the three guides; the other two are outlined.
 */
export const ManagerSetupGuideDrawer = memo(() => (
  <HelpButton
    label="Manager setup guide"
    variant="contained"
    width={680}
    title="Manager setup guide"
    subtitle="Practical guidance for choosing balance rules, shortage handling, and accrual defaults by leave type."
    closeLabel="Close manager setup guide"
  >
    <Note>
      Use this guide as a manager-friendly starting point. These recommendations do not change payroll formulas, and
      every setting remains editable.
    </Note>
    <LeaveGuide topics={MANAGER_SETUP_GUIDE} />
    <Note>
      These are recommended starting values, not hard rules. Managers can still adjust every setting to match the
      company's real leave policy.
    </Note>
  </HelpButton>
))

/**
 * Has no note around its topics because the first topic of BALANCE_POLICY_GUIDE carries the
 * payroll statement itself.
 */
export const LeaveBalancePolicyGuideDrawer = memo(() => (
  <HelpButton
    label="Field guide"
    variant="outlined"
    width={620}
    title="Leave balance policy guide"
    subtitle="Understand balance-managed leave, shortage handling, accrual setup, and recommended starting values."
    closeLabel="Close leave balance policy guide"
  >
    <LeaveGuide topics={BALANCE_POLICY_GUIDE} />
  </HelpButton>
))
