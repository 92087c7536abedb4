import Stack from '@mui/material/Stack'
import { type ComponentType, lazy, Suspense, useId } from 'react'
import { FieldCaption } from '../fields/FieldCaption'
import { TextBox } from '../fields/TextBox'
import { EditorPlaceholder } from './EditorPlaceholder'
import { RICH_TEXT_PAUSE_MS, type RichTextProps } from './richTextProps'

/** Stands in when the editor's code cannot be loaded, which must not take the builder and its draft down. */
const HtmlSourceBox = ({ label, value, onChange }: RichTextProps) => (
  <TextBox hidesLabel label={label} value={value} onChange={onChange} minRows={2} delayMs={RICH_TEXT_PAUSE_MS} />
)

const RichTextEditor = lazy<ComponentType<RichTextProps>>(() =>
  import('./RichTextEditor').then(
    (module) => ({ default: module.RichTextEditor }),
    () => ({ default: HtmlSourceBox }),
  ),
)

/** A text with markup. The editor is a large library, and loads with the first such field. */
export function RichTextFieldControl(props: RichTextProps) {
  const captionId = useId()
  return (
    <Stack role="group" aria-labelledby={captionId} spacing={0.5} useFlexGap>
      <FieldCaption id={captionId}>{props.label}</FieldCaption>
      <Suspense fallback={<EditorPlaceholder isInline={props.isInline} />}>
        <RichTextEditor {...props} />
      </Suspense>
    </Stack>
  )
}
