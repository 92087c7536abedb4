import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import CircularProgress from '@mui/material/CircularProgress'
import TextField from '@mui/material/TextField'
import { useMutation } from '@tanstack/react-query'
import { useState } from 'react'
import { Muted } from '@/core/ui/Muted'
import { checkSlugAvailability } from './slugAvailability'

interface Props {
  /** The saved one; also the field's `key`, so that it starts afresh with another. */
  slug: string
  isBusy: boolean
  onSlugChange: (slug: string) => void
}

export function PublicSlugField({ slug, isBusy, onSlugChange }: Props) {
  const [value, setValue] = useState(slug)
  const [wasPressedInVain, setWasPressedInVain] = useState(false)
  // Typing resets it, so a late answer never decides about another value.
  const check = useMutation({ mutationFn: checkSlugAvailability })
  const isNew = Boolean(value) && value !== slug

  function type(text: string) {
    setValue(text)
    setWasPressedInVain(false)
    check.reset()
  }

  function checkValue() {
    // Asking again about a free slug would disable the button under the click that leaves the field.
    if (!isNew || check.data) return
    setWasPressedInVain(false)
    check.mutate(value)
  }

  const problem =
    (wasPressedInVain && 'Please choose an available slug before saving.') ||
    (check.isError && 'Error checking slug.') ||
    (check.data === false && 'This slug is already taken.')

  return (
    <>
      <Muted sx={{ overflowWrap: 'anywhere' }}>
        This sets your public booking link:{' '}
        <strong dir="ltr">
          {window.location.host}/
          <Box component="span" sx={{ color: 'primary.text' }}>
            {value || '<slug>'}
          </Box>
        </strong>
      </Muted>
      <TextField
        label="Company Slug"
        value={value}
        onChange={({ target }) => type(target.value)}
        onBlur={checkValue}
        error={Boolean(problem)}
        helperText={problem || (check.data && '✅ This slug is available!')}
        slotProps={{
          htmlInput: { autoCapitalize: 'none', spellCheck: false },
          formHelperText: { role: 'status' },
          input: { endAdornment: check.isPending && <CircularProgress size={18} aria-label="Checking the slug" /> },
        }}
      />
      <Button
        variant="contained"
        disabled={!isNew || check.isPending || isBusy}
        onClick={() => (check.data ? onSlugChange(value) : setWasPressedInVain(true))}
        sx={{ alignSelf: 'start' }}
      >
        {slug ? 'Update Slug' : 'Set Slug'}
      </Button>
      {slug && value !== slug && (
        <Alert severity="warning">
          Changing your slug will break all old links! Existing clients will not be able to access your company via the
          old URL.
        </Alert>
      )}
    </>
  )
}
