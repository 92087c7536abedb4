/*
 * Invites a new staff member by e-mail address and role. The form keeps the values and the action
 * checks and sends them; success refreshes both the team list and the signed-in user's own data,
 * then empties the form and closes it. Cancelling clears the failure but leaves the input.
 */
import { useForm } from 'react-hook-form'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FormSelect, FormText } from '@/core/ui/form/FormFields'
import { PLATFORM_TEAM_ROLES } from '../common/platformAdminUser'
import { adminUserQuery } from '../common/useAdminUser'
import { type NewTeamUser, teamApi, teamUsersQuery } from './teamApi'

interface Props {
  open: boolean
  /**
   * Decides whether the owner role is among the options; the other roles are offered either way.
   */
  canCreateOwners: boolean
  onClose: () => void
}

/** Stays mounted while closed, and so keeps what was typed. */
export function CreateTeamUserDialog({ open, canCreateOwners, onClose }: Props) {
  const form = useForm<NewTeamUser>({ defaultValues: { email: '', role: 'platform_support' } })
  const invitation = useAction({
    async mutationFn(user: NewTeamUser) {
      // A rough check for typing slips: "anna" is stopped here, while "anna@" passes and is left
      // to the server.
      if (!user.email.includes('@')) throw new UserError('Please enter a valid email.')
      await teamApi.invite(user)
    },
    invalidates: [teamUsersQuery, adminUserQuery],
    successText: 'Invite email sent.',
    onSuccess() {
      // The component stays mounted, so the last address and role would otherwise be waiting at
      // the next opening.
      form.reset()
      onClose()
    },
  })

  return (
    <FormDialog
      open={open}
      title="Create team user"
      maxWidth="xs"
      action={invitation}
      failureText="Failed to create user."
      submitLabel="Create"
      onSubmit={form.handleSubmit((user) => invitation.run(user))}
      onClose={() => {
        // Removes an old failure message, which would otherwise still be there when the dialog
        // opens again.
        invitation.reset()
        onClose()
      }}
    >
      <FormText autoFocus control={form.control} name="email" label="Email" />
      <FormSelect
        control={form.control}
        name="role"
        label="Role"
        options={PLATFORM_TEAM_ROLES.filter(({ value }) => canCreateOwners || value !== 'platform_owner')}
      />
    </FormDialog>
  )
}
