import Button from '@mui/material/Button'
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
import {
  brandFontOptions,
  navColorFields,
  navShadowOptions,
  navSpacingSliders,
  navTextTransformOptions,
  navVariantOptions,
} from './navChoices'
import { withNavFields } from './navStyleRules'

export function NavFieldGroups({ style, onChange }: { style: NavStyle; onChange: Change<NavStyle> }) {
  const set = (field: keyof NavStyle) => (value: string | number | null) =>
    onChange((current) => withNavFields(current, { [field]: value }))
  const chips = (field: 'shadow' | 'variant', options: readonly Choice[]) => (
    <ChipChoice
      options={options}
      chosen={options.find(({ value }) => value === (style[field] ?? 'none'))}
      labelOf={({ label }) => label}
      onChoose={({ value }) => set(field)(value)}
    />
  )

  return (
    <PanelStack>
      <PanelGroup title="Menu colours">
        <Columns min={300}>
          {navColorFields.map(({ field, ...words }) => (
            <NavColorField key={field} {...words} value={style[field]} onChange={set(field)} />
          ))}
        </Columns>
      </PanelGroup>
      <PanelGroup title="Shadow">
        {chips('shadow', navShadowOptions)}
        <TextBox
          label="Custom shadow"
          placeholder="e.g. 0 18px 36px rgba(15,23,42,0.16)"
          value={style.shadow ?? ''}
          onChange={set('shadow')}
        />
      </PanelGroup>
      <PanelGroup title="Variants & typography">
        {chips('variant', navVariantOptions)}
        <SelectField
          label="Text transform"
          options={navTextTransformOptions}
          value={style.text_transform}
          onChange={set('text_transform')}
        />
      </PanelGroup>
      <PanelGroup title="Brand text">
        <SelectField
          label="Font family"
          options={brandFontOptions}
          value={style.brand_font_family ?? 'inherit'}
          onChange={set('brand_font_family')}
        />
        <SliderField
          label="Font size"
          caption={`Font size (${style.brand_font_size}px)`}
          min={10}
          max={48}
          step={1}
          value={style.brand_font_size}
          onChange={set('brand_font_size')}
        />
      </PanelGroup>
      <PanelGroup title="Spacing & layout">
        {navSpacingSliders.map(({ field, name, unit, ...range }) => (
          <SliderField
            key={field}
            {...range}
            label={name}
            caption={`${name} (${style[field]}${unit})`}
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
  value: string | null
  onChange: (color: string | null) => void
}

const NavColorField = memoField((color: ColorProps) => (
  <FieldRow columns="minmax(0, 1fr) auto">
    <ColorField {...color} />
    <Button
      size="small"
      aria-label={`Clear ${color.label}`}
      disabled={!color.value}
      onClick={() => color.onChange(null)}
      sx={{ alignSelf: 'center', minWidth: 0 }}
    >
      Clear
    </Button>
  </FieldRow>
))
