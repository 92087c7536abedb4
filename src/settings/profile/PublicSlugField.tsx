import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import CircularProgress from '@mui/material/CircularProgress'
import TextField from '@mui/material/TextField'
import { useQuery } from '@tanstack/react-query'
import { type RefObject, useEffect, useState } from 'react'
import { linkOrigin } from '@/core/hosts/origins'
import { Muted } from '@/core/ui/Muted'
import { checkSlugAvailability } from './slugAvailability'

interface Props {
  /** The saved one; also the field's `key`, so that it starts afresh with another. */
  slug: string
  /** Told what is typed. */
  typedSlug: RefObject<string>
  isBusy: boolean
  onSlugChange: (slug: string) => void
}

export function PublicSlugField({ slug, typedSlug, isBusy, onSlugChange }: Props) {
  const [typed, setTyped] = useState(slug)
  const [value, setValue] = useState(slug)
  // Each is a value of its own, so that what became of an earlier one never decides about another.
  const [checked, setChecked] = useState('')
  const [wanted, setWanted] = useState('')
  const check = useQuery({
    queryKey: ['slug-availability', checked],
    queryFn: () => checkSlugAvailability(checked),
    enabled: checked !== '',
  })
  const isNew = Boolean(value) && value !== slug
  const isChecked = checked === value
  const isFree = isChecked ? check.data : undefined

  function type(text: string) {
    setTyped(text)
    // Whoever types the business's name gets an address of it.
    typedSlug.current = text
      .normalize('NFD')
      .replace(/\p{M}/gu, '')
      .toLowerCase()
      .replace(/[^a-z0-9]+/g, '-')
      .replace(/^-|-$/g, '')
    setValue(typedSlug.current)
  }

  /** Leaving the field, and so also the press that leaves it. */
  function checkValue() {
    if (value) setTyped(value)
    if (!isNew) return
    if (isChecked && check.isError) void check.refetch()
    setChecked(value)
  }

  // The press waits for the verdict.
  useEffect(() => {
    if (!isFree || wanted !== value) return
    setWanted('')
    onSlugChange(value)
  }, [isFree, wanted, value, onSlugChange])

  const taken = wanted === value ? 'Please choose an available slug before saving.' : 'This slug is already taken.'
  const problem = (isFree === false && taken) || (isChecked && check.isError && 'Error checking slug.')
  const hint = (isFree && '✅ This slug is available!') || (typed && !value && 'Use the letters a–z and digits.')

  return (
    <>
      <Muted sx={{ overflowWrap: 'anywhere' }}>
        This sets your public booking link:{' '}
        <strong dir="ltr">
          {new URL(linkOrigin()).host}/
          <Box component="span" sx={{ color: 'primary.text' }}>
            {value || '<slug>'}
          </Box>
        </strong>
      </Muted>
      <TextField
        label="Company Slug"
        value={typed}
        onChange={({ target }) => type(target.value)}
        onBlur={checkValue}
        error={Boolean(problem)}
        helperText={problem || hint}
        slotProps={{
          htmlInput: { autoCapitalize: 'none', spellCheck: false },
          formHelperText: { role: 'status' },
          input: { endAdornment: check.isFetching && <CircularProgress size={18} aria-label="Checking the slug" /> },
        }}
      />
      <Button
        variant="contained"
        disabled={!isNew || isBusy}
        onClick={() => {
          checkValue()
          setWanted(value)
        }}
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
