/*
 * Shows a settings card for the time tracking policy: switches, a punch location mode and several
 * fields for minutes. `readClockInPolicy` completes the stored policy before the card gets it, and
 * `savePolicy` tidies the minutes before they are sent. The fields are a component of their own,
 * which watches the form to tie the injury-free switch and a note to the attestations switch.
 */
import Alert from '@mui/material/Alert'
import { useQuery } from '@tanstack/react-query'
import { type Control, useWatch } from 'react-hook-form'
import { settingsCommonTexts } from '@/core/i18n/resources/en/settings.common'
import { timeTrackingSettingsTexts } from '@/core/i18n/resources/en/settings.timeTracking'
import { useTexts } from '@/core/i18n/useTexts'
import { FormNumber, FormSelect, FormSwitch } from '@/core/ui/form/FormFields'
import { optionsOf } from '@/core/ui/form/SelectField'
import { SettingsCard } from '@/core/ui/form/SettingsCard'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import {
  saveTimeTrackingPolicy,
  type TimeTrackingPolicy,
  timeTrackingPolicyQuery,
} from '@/time/shared/timeTrackingPolicy'
import { clockInPolicyBody, clockInPolicyFields, readClockInPolicy } from './clockInPolicy'

/**
 * Resolves to the tidied policy rather than the typed one, so the card gets what was sent: -5
 * typed as minutes comes back as 0.
 */
async function savePolicy(typed: TimeTrackingPolicy) {
  const policy = clockInPolicyBody(typed)
  await saveTimeTrackingPolicy(policy)
  return policy
}

export function TimeTrackingPolicyPanel() {
  const texts = useTexts(timeTrackingSettingsTexts)
  const common = useTexts(settingsCommonTexts)
  // The defaults are filled in for this panel's view alone; the cached entry keeps the stored
  // shape for other users of the query.
  const policy = useQuery({ ...timeTrackingPolicyQuery, select: readClockInPolicy })
  return (
    <SettingsCard
      title={texts.title}
      description={texts.description}
      query={policy}
      loadFailureText={texts.loadFailed}
      retryLabel={texts.retry}
      save={{ mutationFn: savePolicy, successText: texts.saved }}
      storedValues={(sent) => sent}
      saveFailureText={texts.saveFailed}
      saveLabel={texts.save}
      busyLabel={common.saving}
    >
      {({ control }) => <PolicyFields control={control} />}
    </SettingsCard>
  )
}

/**
 * Stands apart from the panel because `useWatch` needs the `control` that the card hands to its
 * render function, and a hook belongs in a component, not in such a callback.
 */
function PolicyFields({ control }: { control: Control<TimeTrackingPolicy> }) {
  const { switches, attestationNote, location, fields } = useTexts(timeTrackingSettingsTexts)
  // This is the form's present value, not the stored one, so the note and the injury-free switch
  // react before anything is saved.
  const asksAttestations = useWatch({ control, name: 'enable_shift_attestations' })
  return (
    <>
      <Row sx={{ columnGap: 2 }}>
        <FormSwitch control={control} name="enable_time_tracking" label={switches.clock} />
        <FormSwitch control={control} name="require_manager_approval" label={switches.approval} />
        <FormSwitch control={control} name="enable_shift_attestations" label={switches.attestations} />
        <FormSwitch
          control={control}
          name="require_injury_free_attestation"
          label={switches.injuryFree}
          disabled={!asksAttestations}
        />
      </Row>
      {asksAttestations && <Alert severity="info">{attestationNote}</Alert>}
      <AutoGrid min={400}>
        <FormSelect
          control={control}
          name="punch_location_mode"
          label={location.label}
          helperText={location.helper}
          options={optionsOf(location.modes)}
        />
        {clockInPolicyFields.map((name) => (
          <FormNumber
            key={name}
            control={control}
            name={name}
            label={fields[name].label}
            helperText={fields[name].helper}
            sx={{ maxWidth: 400 }}
          />
        ))}
      </AutoGrid>
    </>
  )
}
