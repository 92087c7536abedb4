/*
 * Edits the address of the business's public site, apart from the rest of the profile. Typing only
 * derives a slug; leaving the field or pressing the button makes that slug the key of an
 * availability query, and the button also records it as wanted. An effect hands the slug to
 * onSlugChange once the query finds that same value free, so a press made before the answer still
 * counts. The derived slug is also written to a ref that the caller shares.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import CircularProgress from '@mui/material/CircularProgress'
import TextField from '@mui/material/TextField'
import { useQuery } from '@tanstack/react-query'
import { type RefObject, useEffect, useState } from 'react'
import { linkOrigin } from '@/core/hosts/origins'
import { companyProfilePageTexts } from '@/core/i18n/resources/en/settings.companyProfile'
import { useTexts } from '@/core/i18n/useTexts'
import { latinDigits } from '@/core/latinDigits'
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
  const texts = useTexts(companyProfilePageTexts).slug
  // The text as it stands in the field, apart from the slug in `value`, so that typing is not
  // rewritten under the cursor: "Café Rosé" stays until the field is left, while `value` is
  // already "cafe-rose".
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
  // An emptied field is not new, which keeps the button disabled and the saved slug in place.
  const isNew = Boolean(value) && value !== slug
  const isChecked = checked === value
  // Undefined until there is an answer for the present value, hence the comparison with false
  // below: unknown is not taken.
  const isFree = isChecked ? check.data : undefined

  function type(text: string) {
    setTyped(text)
    // Whoever types the business's name gets an address of it.
    typedSlug.current = latinDigits(text)
      .normalize('NFD')
      .replace(/\p{M}/gu, '')
      .toLowerCase()
      .replace(/[^a-z0-9]+/g, '-')
      .replace(/^-|-$/g, '')
    setValue(typedSlug.current)
  }

  /** Leaving the field, and so also the press that leaves it. */
  function checkValue() {
    // Text without a usable character, such as "!!", has no slug and stays, so that the hint about
    // letters has something to refer to.
    if (value) setTyped(value)
    if (!isNew) return
    // Setting the same key again would start no request, so a failed check is repeated explicitly.
    if (isChecked && check.isError) void check.refetch()
    setChecked(value)
  }

  // The press waits for the verdict.
  useEffect(() => {
    if (!isFree || wanted !== value) return
    // Cleared before the call, so that a later run of the effect does not save the same slug
    // twice.
    setWanted('')
    onSlugChange(value)
  }, [isFree, wanted, value, onSlugChange])

  const taken = wanted === value ? texts.chooseAvailable : texts.taken
  const problem = (isFree === false && taken) || (isChecked && check.isError && texts.checkFailed)
  const hint = (isFree && texts.available) || (typed && !value && texts.letters)

  return (
    <>
      <Muted sx={{ overflowWrap: 'anywhere' }}>
        {texts.note}{' '}
        <strong dir="ltr">
          {new URL(linkOrigin()).host}/
          <Box component="span" sx={{ color: 'primary.text' }}>
            {value || `<${texts.placeholder}>`}
          </Box>
        </strong>
      </Muted>
      <TextField
        label={texts.label}
        value={typed}
        onChange={({ target }) => type(target.value)}
        onBlur={checkValue}
        error={Boolean(problem)}
        helperText={problem || hint}
        slotProps={{
          htmlInput: { autoCapitalize: 'none', spellCheck: false },
          formHelperText: { role: 'status' },
          input: { endAdornment: check.isFetching && <CircularProgress size={18} aria-label={texts.checking} /> },
        }}
      />
      <Button
        variant="contained"
        disabled={!isNew || isBusy}
        onClick={() => {
          // After the blur has begun a check this changes nothing, unless that check failed; then
          // the press repeats it.
          checkValue()
          setWanted(value)
        }}
        sx={{ alignSelf: 'start' }}
      >
        {slug ? texts.update : texts.set}
      </Button>
      {slug && value !== slug && <Alert severity="warning">{texts.oldLinks}</Alert>}
    </>
  )
}
