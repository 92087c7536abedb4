/*
 * Shows the signed-in client's account and lets the name and telephone number be changed. The
 * account passes through one function that cuts it down to those two fields, both for the starting
 * values and for later readings, so the form is compared with and saved as the same shape. The
 * email is displayed from the loaded account and never enters the form.
 */
import Alert from '@mui/material/Alert'
import Avatar from '@mui/material/Avatar'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { CodeField } from '@/core/ui/form/CodeField'
import { hasChanges } from '@/core/ui/form/changedFields'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { type ClientAccount, profileApi } from './profileApi'
import { useProfileForm } from './useProfileForm'

/** The client's own name and telephone number. */
export function ClientProfileTab({ slug }: { slug: string }) {
  // The key has no slug, because the account request takes none. The failure is shown only while
  // there is no data, so a failed reload does not put an alert above a form that is already
  // usable.
  const account = useQuery({ queryKey: ['client-account'], queryFn: profileApi.account })
  return (
    <Card sx={{ maxWidth: 560, mx: 'auto', p: { xs: 2.5, sm: 4 } }}>
      {account.isLoading && <LoadingRows label="Loading your profile" rows={4} height={56} />}
      {!account.data && (
        <FailureAlert site={slug} of={account} fallback="Could not load profile" onRetry={account.refetch} />
      )}
      {account.data && <ProfileForm slug={slug} initial={account.data} />}
    </Card>
  )
}

/**
 * Drops the other fields and turns null into empty text: { name: null, phone: "123", email: "x" }
 * gives { name: "", phone: "123" }.
 */
const editable = ({ name, phone }: ClientAccount) => ({ name: name ?? '', phone: phone ?? '' })

/**
 * The avatar letter comes from the loaded name, not from what is being typed: " ana" gives "A",
 * while a null or blank name falls back to "C". The success message compares the saved answer with
 * the form, so it disappears as soon as the client edits again.
 */
function ProfileForm({ slug, initial }: { slug: string; initial: ClientAccount }) {
  const { form, setForm, saving } = useProfileForm({
    initial: editable(initial),
    // Must go through editable too, or nulls and extra fields from the server would look like
    // differences.
    readLatest: async () => editable(await profileApi.account()),
    save: profileApi.saveAccount,
  })
  return (
    <Box
      component="form"
      onSubmit={(event) => {
        event.preventDefault()
        // Sends both fields, changed or not. The browser stops the submit before this point while
        // the required name is empty.
        saving.run(form)
      }}
      sx={{ display: 'grid', gap: 2.5 }}
    >
      <Box sx={{ display: 'flex', alignItems: 'center', gap: 2 }}>
        <Avatar aria-hidden sx={{ width: 56, height: 56, color: 'primary.contrastText', bgcolor: 'primary.fill' }}>
          {(initial.name?.trim()[0] ?? 'C').toUpperCase()}
        </Avatar>
        <Typography component="h1" variant="h5">
          My Profile
        </Typography>
      </Box>
      <FailureAlert site={slug} of={saving} fallback="Update failed" />
      {saving.data && !hasChanges(saving.data, form) && <Alert severity="success">Profile updated!</Alert>}
      <TextField
        label="Full Name"
        required
        autoComplete="name"
        value={form.name}
        onChange={({ target }) => setForm((current) => ({ ...current, name: target.value }))}
      />
      <TextField label="Email" type="email" disabled value={initial.email ?? ''} />
      <CodeField
        label="Phone"
        type="tel"
        autoComplete="tel"
        value={form.phone}
        onChange={(phone) => setForm((current) => ({ ...current, phone }))}
      />
      <Button type="submit" variant="contained" size="large" loading={saving.isPending}>
        Save Changes
      </Button>
    </Box>
  )
}
