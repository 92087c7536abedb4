/*
 * Draws the detailed fields of a nav style: colors, shadow, variant, brand and spacing. Each
 * control reads its value from `style` and reports through one setter, which turns the new value
 * into a change of a single field. The style itself is held by the caller, so an edit shows once
 * the caller passes the changed style back. Choices and slider ranges come from `navChoices`,
 * while their labels come from the translated texts.
 */
import Button from '@mui/material/Button'
import { navigationTexts } from '@/core/i18n/resources/en/manager.visualBuilder.navigation'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { optionsOf } from '@/core/ui/form/SelectField'
import type { NavStyle } from '@/public_site/shared/navStyle'
import { ColorField } from '../fields/ColorField'
import { FieldRow } from '../fields/FieldRow'
import { SelectField } from '../fields/SelectField'
import { SliderField } from '../fields/SliderField'
import { TextBox } from '../fields/TextBox'
import type { Change } from '../style_parts/change'
import type { Choice } from '../style_parts/choice'
import { memoField } from '../style_parts/memoField'
import { Columns, PanelGroup } from '../style_parts/PanelGroup'
import { PanelStack } from '../style_parts/PanelStack'
import { ChipChoice } from './ChipChoice'
import { brandFontOptions, navColorFields, navShadows, navSpacingSliders } from './navChoices'
import { withNavFields } from './navStyleRules'

export function NavFieldGroups({ style, onChange }: { style: NavStyle; onChange: Change<NavStyle> }) {
  const texts = useTexts(navigationTexts)
  // The change is applied to the style as it is when the change runs, not to the one drawn here,
  // so two edits in quick succession do not undo each other.
  const set = (field: keyof NavStyle) => (value: string | number | null) =>
    onChange((current) => withNavFields(current, { [field]: value }))
  // `chosen` has to be looked up in the very array that is passed as `options`, because ChipChoice
  // compares by identity and the shadow and variant arrays are built anew on each render. A
  // missing shadow counts as 'none'; a custom one such as '0 2px red' equals no option, so no chip
  // is pressed.
  const chips = (field: 'shadow' | 'variant', options: readonly Choice[]) => (
    <ChipChoice
      options={options}
      chosen={options.find(({ value }) => value === (style[field] ?? 'none'))}
      labelOf={({ label }) => label}
      onChoose={({ value }) => set(field)(value)}
    />
  )

  // The shadow chips and the text box below them write the same field, so choosing a chip also
  // fills the box with its CSS text.
  return (
    <PanelStack>
      <PanelGroup title={texts.colors.title}>
        <Columns min={300}>
          {navColorFields.map(({ field, placeholder }) => (
            <NavColorField
              key={field}
              label={texts.colors[field]}
              placeholder={placeholder}
              value={style[field]}
              onChange={set(field)}
            />
          ))}
        </Columns>
      </PanelGroup>
      <PanelGroup title={texts.shadow.title}>
        {chips(
          'shadow',
          navShadows.map(({ value, name }) => ({ value, label: texts.shadow[name] })),
        )}
        <TextBox
          label={texts.shadow.custom}
          placeholder={texts.shadow.example}
          value={style.shadow ?? ''}
          onChange={set('shadow')}
        />
      </PanelGroup>
      <PanelGroup title={texts.variantsAndType}>
        {chips(
          'variant',
          Object.entries(texts.variants).map(([value, label]) => ({ value, label })),
        )}
        <SelectField
          label={texts.textTransform}
          options={optionsOf<string>(texts.textTransforms)}
          value={style.text_transform}
          onChange={set('text_transform')}
        />
      </PanelGroup>
      <PanelGroup title={texts.brand.title}>
        <SelectField
          label={texts.brand.font}
          options={[{ value: 'inherit', label: texts.brand.themeFont }, ...brandFontOptions]}
          value={style.brand_font_family ?? 'inherit'}
          onChange={set('brand_font_family')}
        />
        <SliderField
          label={texts.brand.size}
          caption={`${texts.brand.size} (${style.brand_font_size}px)`}
          min={10}
          max={48}
          step={1}
          value={style.brand_font_size}
          onChange={set('brand_font_size')}
        />
      </PanelGroup>
      <PanelGroup title={texts.spacing.title}>
        {navSpacingSliders.map(({ field, unit, ...range }) => (
          <SliderField
            key={field}
            {...range}
            label={texts.spacing[field]}
            caption={`${texts.spacing[field]} (${style[field]}${unit})`}
            value={style[field]}
            onChange={set(field)}
          />
        ))}
      </PanelGroup>
    </PanelStack>
  )
}

interface ColorProps {
  label: string
  placeholder: string
  /**
   * Null means that no color is set, which is what the clear button stores.
   */
  value: string | null
  onChange: (color: string | null) => void
}

/**
 * The button names its color for screen readers, as its visible text is the same in every row. It
 * is disabled for null and for an empty text alike.
 */
const NavColorField = memoField((color: ColorProps) => {
  const texts = useTexts(navigationTexts)
  return (
    <FieldRow columns="minmax(0, 1fr) auto">
      <ColorField {...color} />
      <Button
        size="small"
        aria-label={fill(texts.clearColor, { color: color.label })}
        disabled={!color.value}
        onClick={() => color.onChange(null)}
        sx={{ alignSelf: 'center', minWidth: 0 }}
      >
        {texts.clear}
      </Button>
    </FieldRow>
  )
})
