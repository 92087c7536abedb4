import { numberOr } from '@/public_site/shared/sectionValues'
import { ColorField } from '../fields/ColorField'
import { ImageUploadField } from '../fields/ImageUploadField'
import { ShadowBuilder } from '../fields/ShadowBuilder'
import { SliderField } from '../fields/SliderField'
import type { BoundField } from '../schema_form/boundField'
import { textOf } from '../schemas/fieldValues'
import { StyleGroup, type StyleGroupProps } from './StyleGroup'

const TEXT_COLORS = [
  { name: 'headingColor', label: 'Heading color' },
  { name: 'bodyColor', label: 'Body color' },
  { name: 'linkColor', label: 'Link color' },
]

const CARD_SIZES = [
  { name: 'cardRadius', label: 'Card radius (px)', max: 32 },
  { name: 'cardBlur', label: 'Card blur (px)', max: 30 },
]

interface ShadowGroupProps extends StyleGroupProps {
  builder: { isOpen: boolean; onOpenChange: (isOpen: boolean) => void }
}

export function BackgroundGroup({ props, shows, write, image }: StyleGroupProps & { image: BoundField | undefined }) {
  if (!image && !shows('backgroundColor')) return null
  return (
    <StyleGroup title="Background">
      {image && <ImageUploadField label={image.label} value={textOf(image.value)} onChange={image.onChange} />}
      {shows('backgroundColor') && (
        <ColorField
          label="Background color"
          value={textOf(props.backgroundColor)}
          onChange={write('backgroundColor')}
        />
      )}
    </StyleGroup>
  )
}

export function TypographyGroup({ props, shows, write }: StyleGroupProps) {
  const colors = TEXT_COLORS.filter(({ name }) => shows(name))
  if (colors.length === 0) return null
  return (
    <StyleGroup title="Typography">
      {colors.map(({ name, label }) => (
        <ColorField key={name} label={label} value={textOf(props[name])} onChange={write(name)} />
      ))}
    </StyleGroup>
  )
}

export function CardGroup({ props, shows, write, builder }: ShadowGroupProps) {
  const sizes = CARD_SIZES.filter(({ name }) => shows(name))
  if (sizes.length === 0 && !shows('cardShadow')) return null
  return (
    <StyleGroup title="Card / Container">
      {sizes.map(({ name, label, max }) => (
        <SliderField
          key={name}
          label={label}
          max={max}
          step={1}
          box={{ min: undefined, max: undefined }}
          value={numberOr(props[name], 0)}
          onChange={write(name)}
        />
      ))}
      {shows('cardShadow') && (
        <ShadowBuilder
          {...builder}
          label="Card shadow"
          preview="none"
          texts={{ placeholder: '0 8px 24px rgba(0,0,0,0.12)' }}
          value={textOf(props.cardShadow)}
          onChange={write('cardShadow')}
        />
      )}
    </StyleGroup>
  )
}

export function HeroShadowGroup({ props, shows, write, builder }: ShadowGroupProps) {
  if (!shows('heroHeadingShadow')) return null
  return (
    <StyleGroup title="Hero heading shadow">
      <ShadowBuilder
        {...builder}
        label="Hero heading shadow"
        shadowType="text"
        preview="inBuilder"
        texts={{ preset: 'Hero shadow preset', example: 'Example: 0 2px 24px rgba(0,0,0,0.25)' }}
        value={textOf(props.heroHeadingShadow)}
        onChange={write('heroHeadingShadow')}
      />
    </StyleGroup>
  )
}
