/*
 * Lets a manager choose what employees see of bookings and whether they may close slots. The
 * stored records stay in the query cache, and the edits are kept apart in `changes`; what the
 * switches show is the one laid over the other. Saving sends the edits and puts the answer into
 * the cache, after which the edits are dropped. Restoring defaults is itself an edit, so it takes
 * effect only when saved.
 */
import RestartAlt from '@mui/icons-material/RestartAlt'
import Button from '@mui/material/Button'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { settingsCommonTexts } from '@/core/i18n/resources/en/settings.common'
import { settingsHubTexts } from '@/core/i18n/resources/en/settings.hub'
import { visibilityTexts } from '@/core/i18n/resources/en/settings.visibility'
import { useTexts } from '@/core/i18n/useTexts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { hasChanges } from '@/core/ui/form/changedFields'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { IconAction } from '@/core/ui/IconAction'
import { Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { useUnsavedGuard } from '@/core/ui/useLeaveGuard'
import { defaultAvailabilityPermissions, defaultBookingVisibility } from './bookingVisibility'
import { VisibilityFlags } from './VisibilityFlags'
import { saveVisibility, type VisibilityChanges, visibilityQuery, withChanges } from './visibilityApi'

export function EmployeeBookingVisibilitySettings() {
  const texts = useTexts(visibilityTexts)
  const { saved, loadFailed } = useTexts(settingsHubTexts)
  const common = useTexts(settingsCommonTexts)
  const stored = useQuery(visibilityQuery)
  const queryClient = useQueryClient()
  // Holds just what was edited since the last save; an empty object means that the stored values
  // are shown as they are.
  const [changes, setChanges] = useState<VisibilityChanges>({})
  const saving = useAction({
    mutationFn: saveVisibility,
    isRepeatable: true,
    successText: saved,
    // The answer goes into the cache before the edits are dropped, so the switches don't fall back
    // to the old values.
    onSuccess(records, sent) {
      queryClient.setQueryData(visibilityQuery.queryKey, records)
      // Each edit makes a new object, so identity tells whether something was changed during the
      // save. If a switch was flipped after sending, `now` is no longer `sent` and the edits stay,
      // laid over the new records.
      setChanges((now) => (now === sent ? {} : now))
    },
  })
  const records = stored.data && withChanges(stored.data, changes)
  // Compares the records instead of asking whether `changes` is empty, because a switch turned on
  // and off again leaves an entry there with nothing to save.
  useUnsavedGuard(() => Boolean(stored.data && records && hasChanges(stored.data, records)))

  // Spread onto both the icon and the text button, so they act alike and are disabled together.
  const reset = {
    disabled: !records || saving.isPending,
    // Replaces all earlier edits with the full defaults; nothing is sent yet.
    onClick: () => setChanges({ visibility: defaultBookingVisibility, permissions: defaultAvailabilityPermissions }),
  }

  // `Loaded` gets the query with its data swapped for the merged records, so the switches follow
  // unsaved edits. Visibility flags are merged into the earlier ones, so a second flip keeps the
  // first.
  return (
    <SectionCard
      title={texts.title}
      description={texts.description}
      actions={
        <IconAction label={texts.restore} {...reset}>
          <RestartAlt />
        </IconAction>
      }
    >
      <Loaded query={{ ...stored, data: records }} failureText={loadFailed} words="fixed">
        {({ visibility, permissions }) => (
          <>
            <VisibilityFlags
              visibility={visibility}
              onChange={(flags) => setChanges({ ...changes, visibility: { ...changes.visibility, ...flags } })}
            />
            <SectionCard title={texts.permissions.title}>
              <SwitchField
                label={texts.permissions.closeSlots}
                helperText={texts.permissions.closeSlotsHelp}
                value={permissions.can_close_slots}
                onChange={(can_close_slots) => setChanges({ ...changes, permissions: { can_close_slots } })}
              />
            </SectionCard>
            <FailureAlert of={saving} fallback={common.saveFailed} />
            <Row>
              <Button variant="contained" disabled={saving.isPending} onClick={() => saving.run(changes)}>
                {saving.isPending ? common.saving : texts.save}
              </Button>
              <Button {...reset}>{texts.reset}</Button>
            </Row>
          </>
        )}
      </Loaded>
    </SectionCard>
  )
}
