/*
 * Edits the parts of a page style that are written as raw CSS: the secondary background, as a
 * gradient or other CSS text, and the shadows of cards and hero headings. Values come out of the
 * style and go back through the bindings of `styleFields`, so typing, picking an example and
 * applying the quick gradient end in the same setter. The half-built gradient and the open or
 * closed shadow builders live in `state`, which the caller owns, and reach the page style only
 * through an explicit edit.
 */
import Button from '@mui/material/Button'
import { pageStyleTexts } from '@/core/i18n/resources/en/manager.visualBuilder.pageStyle'
import { useTexts } from '@/core/i18n/useTexts'
import { normalizeHexColor } from '@/public_site/shared/colorOpacity'
import { ColorField } from '../fields/ColorField'
import { FieldGroup } from '../fields/FieldGroup'
import { SelectField } from '../fields/SelectField'
import { ShadowBuilder } from '../fields/ShadowBuilder'
import { SliderField } from '../fields/SliderField'
import { TextBox } from '../fields/TextBox'
import { Columns, PanelGroup } from '../style_parts/PanelGroup'
import { PanelStack } from '../style_parts/PanelStack'
import { gradientExamples } from './pageStyleRules'
import { type StyleProps, styleFields } from './styleFields'
import type { AdvancedState } from './useAdvancedState'

/**
 * Each name serves three times: as the style field that is written, as the key of its texts and as
 * its key in `state.openBuilders`. A new entry needs all three.
 */
const shadowFields = [
  { field: 'cardShadow', shadowType: 'box' },
  { field: 'heroHeadingShadow', shadowType: 'text' },
] as const

export function AdvancedStyleFields({ state, ...props }: StyleProps & { state: AdvancedState }) {
  const texts = useTexts(pageStyleTexts)
  const { text } = styleFields(props)
  // One binding for three controls: the text box shows and edits it, while the examples and the
  // quick gradient overwrite it whole.
  const secondary = text('secondaryBackground')

  return (
    <PanelStack>
      <PanelGroup title={texts.gradient.title}>
        <TextBox label={texts.gradient.css} placeholder={gradientExamples[0].value} {...secondary} />
        <SelectField
          label={texts.gradient.examples}
          helperText={texts.gradient.examplesHint}
          value=""
          options={[{ value: '', label: <em>{texts.gradient.choose}</em> }, ...gradientExamples]}
          onChange={secondary.onChange}
        />
        <QuickGradient state={state} onApply={secondary.onChange} />
      </PanelGroup>
      {shadowFields.map(({ field, shadowType }) => (
        <PanelGroup key={field} title={texts[field].title}>
          <ShadowBuilder
            hasPresetReset
            preview="none"
            label={texts[field].title}
            texts={texts[field]}
            shadowType={shadowType}
            isOpen={state.openBuilders[field]}
            onOpenChange={(isOpen) => state.setOpenBuilders({ ...state.openBuilders, [field]: isOpen })}
            {...text(field)}
          />
        </PanelGroup>
      ))}
    </PanelStack>
  )
}

/**
 * Moving the angle or a color changes only the draft in `state`. The page style gets the gradient
 * when the button is clicked.
 */
function QuickGradient({ state, onApply }: { state: AdvancedState; onApply: (css: string) => void }) {
  const texts = useTexts(pageStyleTexts).gradient
  const { gradient, setGradient } = state
  const color = (stop: 'start' | 'end') => ({
    label: texts[stop],
    value: gradient[stop],
    // Text that does not normalize to a hex color leaves the stop as it was, so the CSS below is
    // not built with an empty color.
    onChange: (typed: string) => setGradient({ ...gradient, [stop]: normalizeHexColor(typed) || gradient[stop] }),
  })
  // With angle 90 and the stops #1d4ed8 and #14b8a6 this gives `linear-gradient(90deg, #1d4ed8 0%,
  // #14b8a6 100%)`.
  const css = `linear-gradient(${gradient.angle}deg, ${gradient.start} 0%, ${gradient.end} 100%)`

  return (
    <FieldGroup isFramed label={texts.builder}>
      <SliderField
        box
        label={texts.angle}
        max={360}
        step={1}
        value={gradient.angle}
        onChange={(angle) => setGradient({ ...gradient, angle })}
      />
      <Columns min={130}>
        <ColorField {...color('start')} />
        <ColorField {...color('end')} />
      </Columns>
      <Button size="small" variant="outlined" onClick={() => onApply(css)}>
        {texts.apply}
      </Button>
    </FieldGroup>
  )
}
