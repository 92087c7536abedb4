/*
 * Turns a stored plan into the plain texts, list and flag that a price layout draws, and types the
 * settings, whose values stay unknown until they are read.
 */
import { htmlToPlainText } from '../../shared/richText'
import { plainTexts } from '../parts/stored'

export interface PricingSettings {
  title?: unknown
  intro?: unknown
  notes?: unknown
  titleAlign?: unknown
  plans?: unknown
  layout?: unknown
  sideImage?: unknown
  sideImageAlt?: unknown
  sideImagePosition?: unknown
  ctaStyle?: unknown
  maxWidth?: unknown
}

export const readPlan = (plan: Record<string, unknown>) => ({
  name: htmlToPlainText(plan.name),
  price: htmlToPlainText(plan.price),
  ribbon: htmlToPlainText(plan.ribbon || ''),
  features: plainTexts(plan.features),
  ctaText: htmlToPlainText(plan.ctaText),
  ctaLink: plan.ctaLink,
  isFeatured: Boolean(plan.featured),
})

/**
 * Follows from what readPlan returns, so a field added there reaches the layouts.
 */
export type Plan = ReturnType<typeof readPlan>

/** What each layout of a price list takes. */
export interface PlansProps {
  plans: Plan[]
  settings: PricingSettings
}
