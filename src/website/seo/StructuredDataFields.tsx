/*
 * Lets a business be described to search engines through a short form or as raw JSON-LD. Both live
 * in the form state under `structured`, and two switches there choose what is shown: one includes
 * the data at all, the other picks raw text over the form. Hiding a part does not clear its
 * values, so switching back finds them again.
 */
import Alert from '@mui/material/Alert'
import Stack from '@mui/material/Stack'
import { useController, useWatch } from 'react-hook-form'
import { seoTexts } from '@/core/i18n/resources/en/management.domainSettings.seo'
import { seoCardTexts } from '@/core/i18n/resources/en/management.website.seo'
import { useTexts } from '@/core/i18n/useTexts'
import { LocalBusinessFields } from './LocalBusinessFields'
import { fitsForm } from './localBusiness'
import { HintedField, HintedSwitch } from './seoControls'
import { canonicalOf } from './seoLinks'
import { filledRawText, parseJson } from './structuredData'
import type { SeoEditor } from './useSeoForm'

/**
 * Only a placeholder in the empty field; it never becomes a value.
 */
const SAMPLE = JSON.stringify({ '@context': 'https://schema.org' }, null, 2)
const codeSx = { '& textarea': { fontFamily: 'ui-monospace, monospace', fontSize: 13 } }

export function StructuredDataFields(editor: SeoEditor) {
  const { fields, errors } = useTexts(seoTexts)
  const texts = useTexts(seoCardTexts).structuredData
  const { control, getValues, setValue, clearErrors } = editor.form
  const [isEnabled, isRaw] = useWatch({ control, name: ['structured.isEnabled', 'structured.isRaw'] })
  // Bound even while the raw field is hidden, because the warning below has to read the text then,
  // too.
  const { field: raw, fieldState } = useController({ control, name: 'structured.rawText' })
  const reason = fieldState.error?.message
  // Warns in form mode when the raw text says something the form cannot write back.
  // `{"name":"Acme","openingHours":"Mo 09:00-17:00"}` does, since no field holds the hours;
  // `{"name":"Acme"}` does not. Blank text is left out first, as `fitsForm` is false for whatever
  // is not a record.
  const holdsMoreThanForm = !isRaw && raw.value.trim() !== '' && !fitsForm(parseJson(raw.value).value)

  // Each change to the raw text goes through here, so `filledRawText` is given the business and
  // the canonical address as they are now. An earlier error goes too, since it was about the old
  // text.
  function setRawText(text: string) {
    const values = getValues()
    raw.onChange(filledRawText(text, values.structured.business, canonicalOf(values, editor.site).url))
    clearErrors(raw.name)
  }
  // Turning raw on sends the present text through `setRawText` once, as typing would. Turning it
  // off leaves the text alone, which is what `holdsMoreThanForm` then judges.
  function switchRaw(isOn: boolean) {
    setValue('structured.isRaw', isOn)
    if (isOn) setRawText(raw.value)
  }

  return (
    <Stack useFlexGap spacing={2}>
      <div>
        <HintedSwitch
          label={texts.include}
          hint={texts.includeHint}
          value={isEnabled}
          onChange={(isOn) => setValue('structured.isEnabled', isOn)}
        />
        {isEnabled && <HintedSwitch label={texts.raw} hint={texts.rawHint} value={isRaw} onChange={switchRaw} />}
      </div>
      {isEnabled && holdsMoreThanForm && <Alert severity="warning">{texts.holdsMore}</Alert>}
      {isEnabled && !isRaw && <LocalBusinessFields {...editor} />}
      {isEnabled && isRaw && (
        <HintedField
          label={fields.structuredData}
          hint={texts.paste}
          placeholder={SAMPLE}
          value={raw.value}
          onChange={({ target }) => setRawText(target.value)}
          inputRef={raw.ref}
          error={Boolean(reason)}
          helperText={
            reason ? (
              <>
                <span>{errors.invalidStructuredData}</span> {reason}
              </>
            ) : (
              texts.helperText
            )
          }
          multiline
          minRows={6}
          maxRows={24}
          isCode
          sx={codeSx}
        />
      )}
    </Stack>
  )
}
