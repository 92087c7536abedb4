/*
 * Puts the leave settings page together and holds the two drafts on it, company settings and leave
 * policies. Both live here because a setup preset writes into both and the floating reminder saves
 * both. A preset only changes the drafts; the accrual panel gets the saved policies, so it does
 * not follow unsaved edits.
 */
import Stack from '@mui/material/Stack'
import useEventCallback from '@mui/utils/useEventCallback'
import { useDeferredValue } from 'react'
import { LeaveAccrualHistoryCard } from './accruals/LeaveAccrualHistoryCard'
import { LeaveAccrualPanel } from './accruals/LeaveAccrualPanel'
import { LeaveSettingsCard } from './company/LeaveSettingsCard'
import { type LeaveSetupPreset, withPresetPolicies } from './company/leaveSetupPresets'
import { SetupProfilePanel } from './company/SetupProfilePanel'
import { useCompanySettings } from './company/useCompanySettings'
import { announce } from './notices'
import { LeaveAllowancesPanel } from './policies/LeaveAllowancesPanel'
import { useLeavePolicies } from './policies/useLeavePolicies'
import { UnsavedLeaveChangesBar } from './UnsavedLeaveChangesBar'

/** Every key that is typed passes through here, so the heavy parts below are memoized. */
export function LeaveSettingsPage() {
  const settings = useCompanySettings()
  const policies = useLeavePolicies()
  // The first key is painted before the reminder that it calls up.
  const showsReminder = useDeferredValue(settings.editor.isDirty || policies.editor.isDirty)

  // The callback keeps one identity over all renders while still seeing the latest state, so
  // passing it down does not by itself make memoized children render again.
  const applyLeaveSetupPreset = useEventCallback((preset: LeaveSetupPreset) => {
    settings.setLeaveSetting(preset.settings)
    // The preset is laid over the policies as edited so far, not over the saved ones, so it works
    // on the current draft.
    policies.edit((edited) => withPresetPolicies(edited, preset))
    announce(`${preset.label} defaults applied. Use the floating Save bar to make them active.`, 'info')
  })

  return (
    <Stack useFlexGap spacing={2}>
      <LeaveSettingsCard settings={settings}>
        <SetupProfilePanel
          canApply={policies.editor.isLoaded && !policies.editor.isLoading}
          onApply={applyLeaveSetupPreset}
        />
      </LeaveSettingsCard>
      <LeaveAllowancesPanel policies={policies} />
      <LeaveAccrualPanel savedPolicies={policies.saved} />
      <LeaveAccrualHistoryCard />
      {showsReminder && <UnsavedLeaveChangesBar settings={settings.editor} policies={policies.editor} />}
    </Stack>
  )
}
