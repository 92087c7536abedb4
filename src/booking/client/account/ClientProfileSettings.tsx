/*
 * Loads the signed-in client's profile for one slug and puts it in an editable form. The query
 * supplies the starting values and appears as a form once they have arrived. From then on
 * useProfileForm holds the edits and the saving.
 */
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { CodeField } from '@/core/ui/form/CodeField'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { useClientSlug } from '../clientSite'
import { type ClientProfile, profileApi } from './profileApi'
import { useProfileForm } from './useProfileForm'

/**
 * Field name, label and browser autofill token, in the order shown. The field name must be a key
 * of the profile, as it is used both to read and to write the form.
 */
const FIELDS = [
  ['first_name', 'First Name', 'given-name'],
  ['last_name', 'Last Name', 'family-name'],
  ['email', 'Email', 'email'],
  ['phone', 'Phone', 'tel'],
] as const

/** The profile record of whoever is signed in. */
export function ClientProfileSettings({ slugOverride }: { slugOverride?: string }) {
  const slug = useClientSlug(slugOverride)
  // The slug is part of the key here and is also the key of the form, so a change of slug loads
  // another record and discards the edits made to the former one.
  const profile = useQuery({ queryKey: ['client-profile', slug], queryFn: () => profileApi.profile(slug) })
  return (
    <Card sx={{ display: 'grid', gap: 3, maxWidth: 640, p: { xs: 2.5, sm: 4 } }}>
      <Typography component="h1" variant="h4">
        Profile Settings
      </Typography>
      {profile.isLoading && <LoadingRows label="Loading your profile" rows={4} height={56} />}
      <FailureAlert
        site={slug}
        of={profile}
        fallback="We couldn't load your profile details just now."
        onRetry={profile.refetch}
      />
      {profile.data && <SettingsForm key={slug} slug={slug} initial={profile.data} />}
    </Card>
  )
}

function SettingsForm({ slug, initial }: { slug: string; initial: ClientProfile }) {
  const { form, setForm, saving } = useProfileForm({
    initial,
    // Reads straight from the API and not from the query cache, so it gives the record as the
    // server has it at that moment.
    readLatest: () => profileApi.profile(slug),
    save: (profile) => profileApi.saveProfile(slug, profile),
    successText: 'Profile updated.',
  })
  return (
    <form
      onSubmit={(event) => {
        // Without this the browser would submit the form itself and reload the page.
        event.preventDefault()
        saving.run(form)
      }}
      style={{ display: 'grid', gap: 20 }}
    >
      <FailureAlert site={slug} of={saving} fallback="We couldn't save your changes. Please try again." />
      {FIELDS.map(([field, label, autoComplete]) => {
        // Builds on the current form and not on the rendered one, so quick successive edits do not
        // overwrite each other.
        const change = (value: string) => setForm((current) => ({ ...current, [field]: value }))
        // A null value becomes empty text, which keeps the input controlled. The email cannot be
        // edited, but it stays in the form and is passed along when saving.
        const shared = { label, autoComplete, disabled: field === 'email', value: form[field] ?? '' }
        // CodeField hands over the new text itself, whereas TextField hands over an event, so the
        // two need different handlers.
        if (field === 'phone') return <CodeField key={field} {...shared} onChange={change} />
        return <TextField key={field} {...shared} onChange={({ target }) => change(target.value)} />
      })}
      <Button type="submit" variant="contained" size="large" disabled={saving.isPending}>
        {saving.isPending ? 'Saving...' : 'Save Changes'}
      </Button>
    </form>
  )
}
