import Stack from '@mui/material/Stack'
import { useHeldWhileFocused } from '../fields/editing/useHeldWhileFocused'
import { bindField } from '../schema_form/boundField'
import { withValues } from '../schemas/fieldValues'
import { formScopeOf, propsWriter } from '../sectionEdits'
import type { SectionEditorProps } from '../shared/sectionEditor'
import { BackgroundGroup, CardGroup, HeroShadowGroup, TypographyGroup } from './lookGroups'
import { OverlayGroup } from './OverlayGroup'
import { SpacingControls } from './SpacingControls'
import type { StyleGroupProps } from './StyleGroup'
import { backgroundImageField, styledProps } from './styleControls'

/** Which shadow builders are open; that belongs to the panel, not to a section. */
interface OpenBuilders {
  card: boolean
  hero: boolean
}

interface Props extends SectionEditorProps {
  openBuilders: OpenBuilders
  onOpenBuildersChange: (open: OpenBuilders) => void
}

/** The look of a section: a control for each style prop that it has, and its spacing. */
export function BlockStyleControls({ openBuilders, onOpenBuildersChange, ...editor }: Props) {
  const scope = formScopeOf(editor)
  const onUpdate = propsWriter(editor.onChange)
  const styledNow = styledProps(editor.section)
  // A prop that is emptied loses its control, but not under the hands of whoever types in it.
  const [styledBefore, focusHandlers] = useHeldWhileFocused(styledNow)
  const styled = [...styledBefore, ...styledNow]
  const imageField = backgroundImageField(editor.section.type, styled)

  const group: StyleGroupProps = {
    props: scope.props,
    shows: (name) => styled.includes(name),
    write: (name) => (value) => onUpdate((props) => withValues(props, { [name]: value })),
  }
  const builder = (name: keyof OpenBuilders) => ({
    isOpen: openBuilders[name],
    onOpenChange: (isOpen: boolean) => onOpenBuildersChange({ ...openBuilders, [name]: isOpen }),
  })

  return (
    <Stack spacing={2} useFlexGap {...focusHandlers}>
      <BackgroundGroup
        {...group}
        image={imageField && bindField({ values: scope.props, onUpdate, scope }, imageField)}
      />
      <TypographyGroup {...group} />
      <CardGroup {...group} builder={builder('card')} />
      <HeroShadowGroup {...group} builder={builder('hero')} />
      <OverlayGroup {...group} />
      <SpacingControls {...editor} />
    </Stack>
  )
}
