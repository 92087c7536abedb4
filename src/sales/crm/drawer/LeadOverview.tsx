/*
 * Shows a lead's core record in two read-outs, of which the first can switch into a form. Whether
 * it is being edited, the form control and the saving all live in the editor that the caller
 * passes in, so the overview itself keeps no state and merely picks fields or facts by the
 * editor's flag. The second read-out tells who touched the lead and when, and is never editable
 * here. Both take their zone and time writer from the same hook, so the zone named in a label is
 * the one its value is written in.
 */
import Button from '@mui/material/Button'
import { FormNumber, FormText } from '@/core/ui/form/FormFields'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Section } from '@/core/ui/layout/SectionCard'
import { FactList } from '@/platform_admin/shared/FactList'
import { DATE_TIME_INPUT } from '../../common/inputs'
import { LeadTextFields } from '../actions/LeadTextFields'
import { dotted, formatAge } from '../records/leadDisplay'
import type { SalesLead } from '../records/salesLead'
import { placeOf } from '../records/salesLead'
import type { LeadEditor } from './useLeadEditor'
import { useLeadWords } from './useLeadWords'

/**
 * The form element surrounds both modes because the Save button sits in the section's header, away
 * from the fields: as a submit button inside the form it still reaches the editor's submit. The
 * other button is no submit button, so switching between Edit and Cancel sends nothing. The
 * browser's own validation is off through noValidate.
 */
export function LeadOverview({ lead, editor }: { lead: SalesLead; editor: LeadEditor }) {
  const { zone, time } = useLeadWords()
  const { control, isEditing } = editor

  return (
    <form noValidate onSubmit={editor.submit}>
      <Section
        title="Lead overview"
        description="Inspect and update the core lead record without leaving the CRM page."
        actions={
          <>
            <Button variant="outlined" onClick={isEditing ? editor.cancel : editor.begin}>
              {isEditing ? 'Cancel' : 'Edit'}
            </Button>
            {isEditing && (
              <Button type="submit" variant="contained" loading={editor.isSaving}>
                Save
              </Button>
            )}
          </>
        }
      >
        {isEditing ? (
          <AutoGrid min={240}>
            <LeadTextFields control={control} />
            <FormNumber control={control} name="priority" label="Priority" />
            <FormText
              control={control}
              name="callback_at"
              label="Callback at"
              helperText={`In your time zone, ${zone}`}
              {...DATE_TIME_INPUT}
            />
          </AutoGrid>
        ) : (
          <FactList
            facts={{
              Contact: lead.contact_name,
              Phone: lead.phone,
              Email: lead.email,
              Website: lead.website,
              Industry: lead.industry,
              'City / Country': placeOf(lead),
              Source: lead.source,
              Priority: lead.priority ?? 0,
              [`Callback at (${zone})`]: time(lead.callback_at),
            }}
          />
        )}
      </Section>
    </form>
  )
}

export function LeadAttribution({ lead }: { lead: SalesLead }) {
  const { zone, time, rep } = useLeadWords()
  // Without a time the whole entry stays empty, even if a rep or an outcome is known; with one,
  // time, rep and outcome are joined in that order.
  const touch = (at?: string | null, repId?: number | null, outcome?: string | null) =>
    at && dotted(time(at), rep(repId), outcome)
  // An empty string falls through to the older field as well as null does. The age and the
  // timestamp below both use this one value, so they speak of the same moment.
  const assignedAt = lead.last_assignment_at || lead.assigned_at

  return (
    <Section
      title="Attribution and dispute state"
      description="These timestamps and ownership fields are the dispute-safe reference points for first touch, first meaningful outcome, and the latest reassignment trail."
    >
      <FactList
        facts={{
          'First contact': touch(lead.first_contact_at, lead.first_contact_rep_id),
          'First meaningful contact': touch(lead.first_meaningful_contact_at, lead.first_meaningful_contact_rep_id),
          'Last attempt': touch(lead.last_attempt_at, lead.last_attempt_rep_id, lead.last_attempt_outcome),
          'Current assignment age': formatAge(assignedAt),
          [`Last assignment (${zone})`]: time(assignedAt),
          [`Last reassignment (${zone})`]: time(lead.last_reassignment_at),
          'Last reassignment reason': lead.last_reassignment_reason,
        }}
      />
    </Section>
  )
}
