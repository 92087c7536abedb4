import Box from '@mui/material/Box'
import TextField from '@mui/material/TextField'
import { useState } from 'react'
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
  const gesture = useGesture()
  const writeSx = (changes: Values) => editor.onChange((section) => withSx(section, changes))

  return (
    <FieldGroup label="Section settings">
      <SectionIdField {...editor} />
      <TextField
        type="color"
        size="small"
        label="Background color"
        value={readColor(textOf(sx.bgcolor || sx.backgroundColor))?.hex ?? '#ffffff'}
        onClick={gesture.end}
        onChange={({ target }) => gesture.during(() => writeSx({ bgcolor: target.value }))}
      />
      <FieldRow>
        <NumberBox label="Padding Y (px)" value={numberOr(sx.py, USUAL_PADDING_Y)} onChange={(py) => writeSx({ py })} />
        <TextBox
          label="Max width"
          value={textOf(sx.maxWidth ?? 'lg')}
          onChange={(maxWidth) => writeSx({ maxWidth })}
          helperText="e.g. sm | md | lg | 1200px"
        />
      </FieldRow>
    </FieldGroup>
  )
}

function SectionIdField({ section, onChange, otherSectionIds = [] }: SectionEditorProps) {
  const [isTaken, setTaken] = useState(false)

  function rename(id: string) {
    const isFree = !id || !otherSectionIds.includes(id)
    setTaken(!isFree)
    if (isFree) onChange((current) => withValues(current, { id: id || undefined }))
  }

  return (
    <Box onBlur={() => setTaken(false)}>
      <TextBox
        label="Section ID (optional)"
        value={textOf(section.id)}
        onChange={rename}
        error={isTaken}
        helperText={isTaken ? 'Another section of this page has this ID.' : 'Used for anchors / deep-links'}
      />
    </Box>
  )
}
