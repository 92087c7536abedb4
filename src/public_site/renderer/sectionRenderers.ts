/*
 * Maps the stored type of a section to a function that fetches the component for it. `splitPage`
 * reads the keys as the list of types that can be drawn, so a section without an entry here is
 * dropped before anything is loaded. `sectionCode` calls an entry at most once, keeps what it
 * resolves to, and puts `UnavailableSection` in its place if the import fails. The keys must
 * therefore match the stored `type` letter for letter.
 */
import type { ReactNode } from 'react'
import { HeroSection } from '../sections/hero/HeroSection'

/** Draws one section from its stored settings, which may hold anything in any field. */
type SectionRenderer = (settings: never) => ReactNode

/** What draws each type of section. A page loads only the types that it uses. */
export const sectionRenderers: Readonly<Record<string, () => Promise<SectionRenderer>>> = {
  // The import stands inside the function, so the module is fetched when the entry is called and
  // not when this table is read. A static import at the top would make it part of the page's own
  // code. `import()` resolves to the whole module, hence the named export picked from it.
  blogList: async () => (await import('../sections/content/BlogListSection')).BlogListSection,
  bookingCtaBar: async () => (await import('../sections/contact/BookingCtaBarSection')).BookingCtaBarSection,
  collectionShowcase: async () =>
    (await import('../sections/services/CollectionShowcaseSection')).CollectionShowcaseSection,
  contact: async () => (await import('../sections/contact/ContactSection')).ContactSection,
  contactForm: async () => (await import('../sections/contact/ContactFormSection')).ContactFormSection,
  cta: async () => (await import('../sections/content/CtaSection')).CtaSection,
  cultureValues: async () => (await import('../sections/team/CultureValuesSection')).CultureValuesSection,
  faq: async () => (await import('../sections/content/FaqSection')).FaqSection,
  featurePillars: async () => (await import('../sections/features/FeaturePillarsSection')).FeaturePillarsSection,
  featureStories: async () => (await import('../sections/features/FeatureStoriesSection')).FeatureStoriesSection,
  featureZigzag: async () => (await import('../sections/features/FeatureZigzagSection')).FeatureZigzagSection,
  featureZigzagModern: async () =>
    (await import('../sections/features/FeatureZigzagModernSection')).FeatureZigzagModernSection,
  footer: async () => (await import('../sections/content/FooterSection')).FooterSection,
  gallery: async () => (await import('../sections/media/GallerySection')).GallerySection,
  galleryCarousel: async () => (await import('../sections/media/GalleryCarouselSection')).GalleryCarouselSection,
  // Already imported above, so there is nothing to wait for; `async` only gives the entry the same
  // shape as the others. `sectionCode` counts `hero` as arrived from the start and does not call
  // this.
  hero: async () => HeroSection,
  // `titleSection` takes a type that starts with "hero" for a banner that may name the page, so
  // the prefix of a key has an effect beyond this table.
  heroCarousel: async () => (await import('../sections/hero/HeroCarouselSection')).HeroCarouselSection,
  heroSplit: async () => (await import('../sections/hero/HeroSplitSection')).HeroSplitSection,
  logoCarousel: async () => (await import('../sections/logos/LogoCarouselSection')).LogoCarouselSection,
  logoCloud: async () => (await import('../sections/logos/LogoCloudSection')).LogoCloudSection,
  mapEmbed: async () => (await import('../sections/contact/MapEmbedSection')).MapEmbedSection,
  // `splitPage` takes the first `pageStyle` section out as the look of the page, so only a second
  // one would be drawn through this entry.
  pageStyle: async () => (await import('../sections/content/PageStyleSection')).PageStyleSection,
  pricingTable: async () => (await import('../sections/pricing/PricingTableSection')).PricingTableSection,
  processSteps: async () => (await import('../sections/team/ProcessStepsSection')).ProcessStepsSection,
  richText: async () => (await import('../sections/content/RichTextSection')).RichTextSection,
  serviceGrid: async () => (await import('../sections/services/ServiceGridSection')).ServiceGridSection,
  serviceGridSmart: async () => (await import('../sections/services/ServiceGridSmartSection')).ServiceGridSmartSection,
  stats: async () => (await import('../sections/team/StatsSection')).StatsSection,
  teamGrid: async () => (await import('../sections/team/TeamGridSection')).TeamGridSection,
  teamMetrics: async () => (await import('../sections/team/TeamMetricsSection')).TeamMetricsSection,
  testimonialCarousel: async () =>
    (await import('../sections/testimonials/TestimonialCarouselSection')).TestimonialCarouselSection,
  testimonials: async () => (await import('../sections/testimonials/TestimonialsSection')).TestimonialsSection,
  testimonialTiles: async () =>
    (await import('../sections/testimonials/TestimonialTilesSection')).TestimonialTilesSection,
  textFree: async () => (await import('../sections/content/TextFreeSection')).TextFreeSection,
  video: async () => (await import('../sections/media/VideoSection')).VideoSection,
  videoGallery: async () => (await import('../sections/media/VideoGallerySection')).VideoGallerySection,
  videoStorySplit: async () => (await import('../sections/media/VideoStorySplitSection')).VideoStorySplitSection,
}
