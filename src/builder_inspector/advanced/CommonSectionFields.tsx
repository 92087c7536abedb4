/*
 * Edits a section's id, background, vertical padding and greatest width. The styles are written as
 * changes to the section's sx, while the id is first checked against those of the other sections
 * on the page.
 */
import Box from '@mui/material/Box'
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { inspectorTexts } from '@/core/i18n/resources/en/manager.visualBuilder.inspector'
import { useTexts } from '@/core/i18n/useTexts'
import { numberOr } from '@/public_site/shared/sectionValues'
import { readColor } from '../fields/css/readColor'
import { useGesture } from '../fields/editing/gesture'
import { FieldGroup } from '../fields/FieldGroup'
import { FieldRow } from '../fields/FieldRow'
import { NumberBox } from '../fields/NumberBox'
import { TextBox } from '../fields/TextBox'
import { recordOf, textOf, withValues } from '../schemas/fieldValues'
import type { Values } from '../schemas/sectionSchema'
import { USUAL_PADDING_Y, withSx } from '../sectionEdits'
import type { SectionEditorProps } from '../shared/sectionEditor'

/** What every section has beside its props: its id and its own styles. */
export function CommonSectionFields(editor: SectionEditorProps) {
  const sx = recordOf(editor.section.sx)
  const texts = useTexts(inspectorTexts).settings
  const gesture = useGesture()
  // Hands over a function instead of a finished section, so that the change is applied to the
  // section it is given and not to the one last rendered.
  const writeSx = (changes: Values) => editor.onChange((section) => withSx(section, changes))

  return (
    <FieldGroup label={texts.title}>
      <SectionIdField {...editor} />
      <TextField
        type="color"
        size="small"
        label={texts.background}
        value={readColor(textOf(sx.bgcolor || sx.backgroundColor))?.hex ?? '#ffffff'}
        onClick={gesture.end}
        onChange={({ target }) => gesture.during(() => writeSx({ bgcolor: target.value }))}
      />
      <FieldRow>
        <NumberBox label={texts.padding} value={numberOr(sx.py, USUAL_PADDING_Y)} onChange={(py) => writeSx({ py })} />
        <TextBox
          label={texts.maxWidth}
          value={textOf(sx.maxWidth ?? 'lg')}
          onChange={(maxWidth) => writeSx({ maxWidth })}
          helperText={texts.maxWidthExamples}
        />
      </FieldRow>
    </FieldGroup>
  )
}

function SectionIdField({ section, onChange, otherSectionIds = [] }: SectionEditorProps) {
  const [isTaken, setTaken] = useState(false)
  const texts = useTexts(inspectorTexts).settings

  function rename(id: string) {
    // With 'about' in use elsewhere, typing it writes 'a' up to 'abou' and refuses the last
    // letter, so the section keeps 'abou'. Letter case counts, and an empty id is free however
    // many sections lack one.
    const isFree = !id || !otherSectionIds.includes(id)
    setTaken(!isFree)
    // An emptied box writes undefined, not an empty string.
    if (isFree) onChange((current) => withValues(current, { id: id || undefined }))
  }

  // In React a blur bubbles, so leaving the text box inside clears the mark here.
  return (
    <Box onBlur={() => setTaken(false)}>
      <TextBox
        label={texts.id}
        value={textOf(section.id)}
        onChange={rename}
        error={isTaken}
        helperText={isTaken ? texts.idTaken : texts.idHint}
      />
    </Box>
  )
}
