/*
 * Holds four groups of look controls: background, text colors, cards and the hero heading's
 * shadow. Each asks `shows` which of its props have a control, reads their values from `props`,
 * and sends edits through `write`. A group with nothing to show returns null, so no empty heading
 * or dividing line is left.
 */
import { inspectorTexts } from '@/core/i18n/resources/en/manager.visualBuilder.inspector'
import { pageStyleTexts } from '@/core/i18n/resources/en/manager.visualBuilder.pageStyle'
import { useTexts } from '@/core/i18n/useTexts'
import { numberOr } from '@/public_site/shared/sectionValues'
import { ColorField } from '../fields/ColorField'
import { ImageUploadField } from '../fields/ImageUploadField'
import { ShadowBuilder } from '../fields/ShadowBuilder'
import { SliderField } from '../fields/SliderField'
import type { BoundField } from '../schema_form/boundField'
import { textOf } from '../schemas/fieldValues'
import { StyleGroup, type StyleGroupProps } from './StyleGroup'

/**
 * These names serve three ends: the prop to read and write, the key of its label, and the order of
 * the fields.
 */
const TEXT_COLORS = ['headingColor', 'bodyColor', 'linkColor'] as const

/**
 * `name` is the prop in the section, `text` the key of its label, and `max` the upper end of its
 * slider.
 */
const CARD_SIZES = [
  { name: 'cardRadius', text: 'radius', max: 32 },
  { name: 'cardBlur', text: 'blur', max: 30 },
] as const

/**
 * The caller holds the open state, so a shadow builder here opens or closes only when the caller
 * passes a new `isOpen`.
 */
interface ShadowGroupProps extends StyleGroupProps {
  builder: { isOpen: boolean; onOpenChange: (isOpen: boolean) => void }
}

/**
 * The image arrives already bound to its field, with label, value and writer, because the prop
 * that holds it differs between sections. The color is an ordinary prop and uses `write`.
 */
export function BackgroundGroup({ props, shows, write, image }: StyleGroupProps & { image: BoundField | undefined }) {
  // Hooks have to run on each render in the same order, so the texts are fetched before the early
  // return, here and in the other groups.
  const texts = useTexts(pageStyleTexts).background
  if (!image && !shows('backgroundColor')) return null
  return (
    <StyleGroup title={texts.title}>
      {image && <ImageUploadField label={image.label} value={textOf(image.value)} onChange={image.onChange} />}
      {shows('backgroundColor') && (
        <ColorField label={texts.color} value={textOf(props.backgroundColor)} onChange={write('backgroundColor')} />
      )}
    </StyleGroup>
  )
}

export function TypographyGroup({ props, shows, write }: StyleGroupProps) {
  const texts = useTexts(pageStyleTexts).typography
  // With `headingColor` and `linkColor` shown, this gives those two in that order, and so two
  // fields.
  const colors = TEXT_COLORS.filter(shows)
  if (colors.length === 0) return null
  return (
    <StyleGroup title={texts.title}>
      {colors.map((name) => (
        <ColorField key={name} label={texts[name]} value={textOf(props[name])} onChange={write(name)} />
      ))}
    </StyleGroup>
  )
}

/**
 * The sizes and the shadow are decided separately: a section with only `cardShadow` gets the
 * builder and no sliders.
 */
export function CardGroup({ props, shows, write, builder }: ShadowGroupProps) {
  const texts = useTexts(pageStyleTexts).cards
  const look = useTexts(inspectorTexts).look
  // With only `cardBlur` shown, one slider from 0 to 30 remains. A value that gives no number is
  // displayed as 0.
  const sizes = CARD_SIZES.filter(({ name }) => shows(name))
  if (sizes.length === 0 && !shows('cardShadow')) return null
  return (
    <StyleGroup title={look.card}>
      {sizes.map(({ name, text, max }) => (
        <SliderField
          key={name}
          label={texts[text]}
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
          label={look.cardShadow}
          preview="none"
          texts={{ placeholder: '0 8px 24px rgba(0,0,0,0.12)' }}
          value={textOf(props.cardShadow)}
          onChange={write('cardShadow')}
        />
      )}
    </StyleGroup>
  )
}

/**
 * Uses the same builder as the card's shadow, but set to `text`, with its own preset and example
 * texts and its preview inside the builder.
 */
export function HeroShadowGroup({ props, shows, write, builder }: ShadowGroupProps) {
  const { heroShadow } = useTexts(inspectorTexts).look
  const { preset, example } = useTexts(pageStyleTexts).heroHeadingShadow
  if (!shows('heroHeadingShadow')) return null
  return (
    <StyleGroup title={heroShadow}>
      <ShadowBuilder
        {...builder}
        label={heroShadow}
        shadowType="text"
        preview="inBuilder"
        texts={{ preset, example }}
        value={textOf(props.heroHeadingShadow)}
        onChange={write('heroHeadingShadow')}
      />
    </StyleGroup>
  )
}
