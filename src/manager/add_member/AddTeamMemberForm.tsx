/*
 * Lays out the form for a new staff account and reports how saving went. State and saving live in
 * useNewMemberForm; its control goes to the field groups, which read and write the values by name.
 * Submitting passes through that hook's checks, and what comes back is either a failure, shown
 * above the buttons, or the added member, shown in a sign-in hint. The browser's own validation is
 * switched off with noValidate, so that the messages come from the form's checks.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import { appOrigin } from '@/core/hosts/origins'
import { LOGIN_ROLE_OPTIONS } from '@/core/session/roles'
import { ExternalLink } from '@/core/ui/ExternalLink'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormSwitch } from '@/core/ui/form/FormFields'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { AddMemberHelp } from './AddMemberHelp'
import { AddressFields, IdentityFields, PasswordFields } from './MemberFields'
import type { NewMember } from './newMember'
import { useNewMemberForm } from './useNewMemberForm'

/** Creates a staff account that can sign in at once; its access is granted afterwards, in the employee list. */
export function AddTeamMemberForm() {
  // The added member is the copy that was submitted, so the hint can still show name and address
  // after the fields have been emptied.
  const { control, failure, added, isSaving, submit, reset } = useNewMemberForm()
  return (
    <Stack useFlexGap spacing={2.5}>
      <AddMemberHelp />
      <Stack component="form" noValidate useFlexGap spacing={2.5} onSubmit={submit}>
        <IdentityFields control={control} />
        <Divider />
        <Section title="Location & contact details">
          <AddressFields control={control} />
        </Section>
        <Divider />
        <PasswordFields control={control} />
        <FormSwitch
          control={control}
          name="agreed_to_terms"
          checkbox
          required
          label={
            <>
              I confirm this user agrees to the{' '}
              <ExternalLink href="/user-agreement">Korvanta User Agreement</ExternalLink>.
            </>
          }
        />
        <FailureAlert error={failure} fallback="Failed to add recruiter." />
        {added && <SignInHint member={added} />}
        <Row>
          <Button type="submit" variant="contained" disabled={isSaving}>
            {isSaving ? 'Adding…' : 'Add team member'}
          </Button>
          <Button onClick={reset}>Reset form</Button>
        </Row>
      </Stack>
    </Stack>
  )
}

/**
 * Gets the values as they were typed, not as they were sent, which is why name and address are
 * trimmed again here.
 */
function SignInHint({ member: { first_name, email, role } }: { member: NewMember }) {
  // The login page has its own names for the roles: "manager" is shown as "Business Owner" there.
  // A role that is missing from the list would leave the quotation marks empty.
  const shownRole = LOGIN_ROLE_OPTIONS.find(({ apiValue }) => apiValue === role)?.label
  return (
    <Alert severity="success">
      {first_name.trim()} can sign in now at {appOrigin}/login: as “{shownRole}”, with {email.trim()} and the password
      that you set.
    </Alert>
  )
}
