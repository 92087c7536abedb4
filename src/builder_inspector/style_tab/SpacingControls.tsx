/*
 * Offers three sliders for a section's vertical spacing. They write to two places: the inner
 * padding goes to `py` in the section's `sx`, while the space above and below goes to its `props`.
 * Each edit is handed on as a function of the current value, so it does not overwrite other
 * changes with an older copy.
 */
import { inspectorTexts } from '@/core/i18n/resources/en/manager.visualBuilder.inspector'
import { useTexts } from '@/core/i18n/useTexts'
import { numberOr } from '@/public_site/shared/sectionValues'
import { SliderField } from '../fields/SliderField'
import { recordOf, withValues } from '../schemas/fieldValues'
import { propsWriter, USUAL_PADDING_Y, withSx } from '../sectionEdits'
import type { SectionEditorProps } from '../shared/sectionEditor'

/**
 * The marks end at 128, though the slider goes on to 200. Each is a multiple of the slider's step
 * of 4.
 */
const PADDING_MARKS = [0, 16, 32, 64, 96, 128]
const UNIT_MARKS = [0, 2, 4, 6, 8, 10, 12]

/** `usual` is what the renderer leaves while the prop is absent: the page's rhythm above a section, nothing below. */
const SPACES = [
  { name: 'spaceAbove', usual: 6, hasTip: true },
  { name: 'spaceBelow', usual: 0, hasTip: false },
] as const

export function SpacingControls({ section, onChange }: SectionEditorProps) {
  const texts = useTexts(inspectorTexts).look
  // An absent `py` is shown as the usual padding; nothing is stored until the slider moves.
  const padding = numberOr(recordOf(section.sx).py, USUAL_PADDING_Y)
  return (
    <>
      <SliderField
        label={texts.padding}
        aside={`${padding}px`}
        max={200}
        step={4}
        marks={PADDING_MARKS}
        value={padding}
        onChange={(py) => onChange((current) => withSx(current, { py }))}
      />
      {SPACES.map(({ name, usual, hasTip }) => {
        // A section with neither prop shows 6u above and 0u below, while a stored `spaceAbove` of
        // 4 shows 4u.
        const units = numberOr(recordOf(section.props)[name], usual)
        return (
          <SliderField
            key={name}
            label={texts[name]}
            aside={`${units}u`}
            max={12}
            step={1}
            marks={UNIT_MARKS}
            value={units}
            onChange={(moved) => propsWriter(onChange)((props) => withValues(props, { [name]: moved }))}
            helperText={hasTip ? texts.unitTip : undefined}
          />
        )
      })}
    </>
  )
}
