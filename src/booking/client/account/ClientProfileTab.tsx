import Alert from '@mui/material/Alert'
import Avatar from '@mui/material/Avatar'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { type ClientAccount, profileApi } from './profileApi'

/** The client's own name and telephone number. */
export function ClientProfileTab({ slug }: { slug: string }) {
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

function ProfileForm({ slug, initial }: { slug: string; initial: ClientAccount }) {
  const [name, setName] = useState(initial.name ?? '')
  const [phone, setPhone] = useState(initial.phone ?? '')
  const saving = useAction({ mutationFn: profileApi.saveAccount })
  return (
    <Box
      component="form"
      onSubmit={(event) => {
        event.preventDefault()
        saving.run({ name, phone })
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
      {saving.isSuccess && <Alert severity="success">Profile updated!</Alert>}
      <TextField
        label="Full Name"
        required
        autoComplete="name"
        value={name}
        onChange={({ target }) => setName(target.value)}
      />
      <TextField label="Email" type="email" disabled value={initial.email ?? ''} />
      <TextField
        label="Phone"
        type="tel"
        autoComplete="tel"
        value={phone}
        onChange={({ target }) => setPhone(target.value)}
      />
      <Button type="submit" variant="contained" size="large" loading={saving.isPending}>
        Save Changes
      </Button>
    </Box>
  )
}
