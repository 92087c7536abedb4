/*
 * Lets the rep choose a status, a department and a pause reason, and shows below what the back end
 * currently holds. The fields read and change the desk's form, where unsaved edits lie over the
 * stored values, while the chips read the workspace's availability directly. The two can therefore
 * differ until the rep saves.
 */
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { formatInZone } from '@/core/dates/formatInZone'
import { resolveTimezone } from '@/core/dates/zones'
import { Chips } from '@/core/ui/Chips'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { prefixed } from '../../common/prefixed'
import { CHOSEN_STATUSES, registrationOf } from '../../inbound/inboundCall'
import type { InboundDesk } from './useInboundPhone'

export function AvailabilityCard({ desk }: { desk: InboundDesk }) {
  // Each field passes changeForm just its own value, and the desk merges it with the other edits.
  const { form, changeForm, isSaving } = desk
  const { availability, departments } = desk.workspace
  // The function itself is passed, so React calls it for the initial state and the zone stays the
  // same through later renders.
  const [zone] = useState(resolveTimezone)
  // The department key is also the visible text: a primary "support" reads "support (Primary)".
  // Missing departments give an empty list.
  const departmentOptions = (departments ?? []).map(({ department_key, is_primary }) => ({
    value: department_key,
    label: is_primary ? `${department_key} (Primary)` : department_key,
  }))

  // The pause reason can be edited only while the form says "paused"; for another status the desk
  // sends an empty reason, though the typed text stays in the form. Saving needs at least one
  // department mapping.
  return (
    <SectionCard title="Availability">
      <SelectField
        label="Status"
        value={form.status}
        options={optionsOf(CHOSEN_STATUSES)}
        onChange={(status) => changeForm({ status })}
      />
      <SelectField
        label="Department"
        value={form.department_key}
        options={departmentOptions}
        onChange={(department_key) => changeForm({ department_key })}
      />
      <TextField
        label="Pause reason"
        value={form.manual_pause_reason}
        disabled={form.status !== 'paused'}
        onChange={({ target }) => changeForm({ manual_pause_reason: target.value })}
      />
      <Row>
        <Button variant="contained" disabled={isSaving || !desk.hasMappings} onClick={desk.saveAvailability}>
          {isSaving ? 'Saving…' : 'Save availability'}
        </Button>
      </Row>
      <Chips
        chips={[
          `Current status: ${availability?.status || 'offline'}`,
          registrationOf(availability),
          prefixed('Last seen: ', formatInZone(availability?.last_seen_at, zone)),
        ]}
      />
    </SectionCard>
  )
}
