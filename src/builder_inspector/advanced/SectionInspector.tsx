import Alert from '@mui/material/Alert'
import Divider from '@mui/material/Divider'
import Stack from '@mui/material/Stack'
import { inspectorTexts } from '@/core/i18n/resources/en/manager.visualBuilder.inspector'
import { useTexts } from '@/core/i18n/useTexts'
import { Heading, UnderHeading } from '@/core/ui/layout/Heading'
import { Muted } from '@/core/ui/Muted'
import { formKeyOf, formScopeOf, propsWriter } from '../sectionEdits'
import type { SectionEditorProps } from '../shared/sectionEditor'
import { BasicRows } from './BasicRows'
import { basicForms } from './basicForms'
import { CommonSectionFields } from './CommonSectionFields'
import { RawPropsEditor } from './RawPropsEditor'

/** The advanced editor, which can edit a section of any type: a short form for some, the settings and raw props of all. */
export function SectionInspector({ editor }: { editor: SectionEditorProps | null }) {
  const texts = useTexts(inspectorTexts)
  if (!editor) return <Muted>{texts.selectSection}</Muted>
  const { section, onChange } = editor
  const form = basicForms.get(section.type)
  const scope = formScopeOf(editor)
  const record = { values: scope.props, onUpdate: propsWriter(onChange), scope }
  // The settings are not keyed by the section, since they edit the id that the key is made of.
  const settings = <CommonSectionFields {...editor} />
  const rawProps = <RawPropsEditor key={formKeyOf(section)} record={record} />

  return (
    <Stack spacing={2} useFlexGap>
      <Heading variant="subtitle1" sx={{ fontWeight: 700 }}>
        {form?.title ?? section.type}
      </Heading>
      {form ? (
        <>
          <UnderHeading>
            <BasicRows key={formKeyOf(section)} rows={form.rows} record={record} />
          </UnderHeading>
          <Divider />
          {rawProps}
          <Divider />
          {settings}
        </>
      ) : (
        <>
          <Alert severity="info">
            {texts.unknown.title} {texts.unknown.hint}
          </Alert>
          {settings}
          <Divider />
          {rawProps}
        </>
      )}
    </Stack>
  )
}
