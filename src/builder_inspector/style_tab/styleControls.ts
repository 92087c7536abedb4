import type { SiteSection } from '@/public_site/shared/siteRecords'
import { recordOf } from '../schemas/fieldValues'
import { heroBackground } from '../schemas/heroSchemas'
import type { SchemaField } from '../schemas/sectionSchema'
import { resolveSectionSchema } from '../shared/sectionSchemas'

/** Fields of the schemas that the Style tab offers in place of the Content tab. */
export const OVERLAY_FIELDS = ['overlayGradient', 'brightness']

const IMAGES = ['backgroundUrl', 'image', 'backgroundImage']
const COLORS = ['backgroundColor', 'headingColor', 'bodyColor', 'linkColor']
const CARD = ['cardRadius', 'cardBlur', 'cardShadow']

/** The props for which the Style tab has a control: those that the section has, and its schema's overlay. */
export function styledProps(section: SiteSection): string[] {
  const props = recordOf(section.props)
  const isFilled = (name: string) => Boolean(props[name])
  const isPresent = (name: string) => props[name] !== undefined && props[name] !== null
  const isOffered = (name: string) => resolveSectionSchema(section)?.fields.some((field) => field.name === name)
  return [
    ...[...IMAGES, ...COLORS].filter(isFilled),
    ...(CARD.some(isFilled) ? CARD.filter(isPresent) : []),
    ...['heroHeadingShadow'].filter(isPresent),
    ...OVERLAY_FIELDS.filter((name) => isPresent(name) || isOffered(name)),
  ]
}

/** The field of the picture that is shown, which writes where the renderer reads. */
export function backgroundImageField(type: string, styled: string[]): SchemaField | undefined {
  const name = styled.find((prop) => IMAGES.includes(prop))
  if (!name) return undefined
  if (type !== 'hero') return { name, type: 'image', label: heroBackground.label }
  return name === 'backgroundImage' ? { ...heroBackground, aliases: ['image', name] } : heroBackground
}
