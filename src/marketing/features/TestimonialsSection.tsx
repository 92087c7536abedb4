/*
 * Shows quotes as a grid of cards under a heading. The heading stands outside the EnglishOnly
 * wrapper because its title can be translated, while the quotes inside exist in English alone.
 */
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { CardGrid } from '../shared/blocks/CardGrid'
import { EnglishOnly } from '../shared/blocks/EnglishOnly'
import { ExampleMark } from '../shared/blocks/ExampleMark'
import { CardSurface } from '../shared/blocks/MarketingCard'
import { MarketingSection } from '../shared/blocks/MarketingSection'
import { BodyText, SectionHeader } from '../shared/blocks/SectionHeader'

interface Testimonial {
  quote: string
  name: string
  title: string
}

/**
 * The example mark comes before the quote, so readers meet it first. The automatic top margin
 * takes up spare height in a column, which lines up the names of cards with quotes of unequal
 * length.
 */
const TestimonialCard = ({ quote, name, title }: Testimonial) => (
  <CardSurface>
    <ExampleMark />
    <Typography component="blockquote">“{quote}”</Typography>
    <Stack sx={{ mt: 'auto', pt: 1 }}>
      <Typography variant="body2" sx={{ fontWeight: 600 }}>
        {name}
      </Typography>
      <BodyText small>{title}</BodyText>
    </Stack>
  </CardSurface>
)

interface Props {
  /**
   * An empty string falls back to the default title too, as does a missing one.
   */
  title?: string
  /**
   * Names serve as React keys, so two quotes need different names.
   */
  testimonials: readonly Testimonial[]
}

export const TestimonialsSection = ({ title, testimonials }: Props) => (
  <MarketingSection>
    <SectionHeader
      eyebrow="Testimonials"
      title={title || 'Trusted by creative teams everywhere'}
      subtitle="Examples of how a growing studio can unify booking, payroll and client experiences with Korvanta."
    />
    <EnglishOnly>
      <CardGrid columns={{ md: 3 }}>
        {testimonials.map((testimonial) => (
          <TestimonialCard key={testimonial.name} {...testimonial} />
        ))}
      </CardGrid>
    </EnglishOnly>
  </MarketingSection>
)
