/*
 * Shows reviews in a sliding row under a title. Stored reviews are parsed, brought to plain text
 * by readReview, and kept when a text remains; without any, the whole section is absent, title
 * included. SlidingRow does the moving, and this component settles its speed and controls.
 */
import { clampNumber } from '../../kit/clampNumber'
import { parseRecords } from '../../kit/lists'
import { SectionContainer } from '../../kit/SectionContainer'
import { htmlToPlainText } from '../../shared/richText'
import { tilesPerView } from '../parts/perView'
import { SectionHeader } from '../parts/SectionHeader'
import { SlidingRow } from '../parts/SlidingRow'
import { ReviewCard, readReview } from './ReviewCard'

interface Props {
  title?: unknown
  reviews?: unknown
  autoplay?: unknown
  intervalMs?: unknown
  showDots?: unknown
  showArrows?: unknown
  perView?: unknown
  maxWidth?: unknown
}

export function TestimonialCarouselSection(props: Props) {
  // The defaults stand in for undefined alone: a stored null turns autoplay, dots or arrows off.
  const { title, autoplay = true, intervalMs, showDots = true, showArrows = true, perView, maxWidth } = props
  const reviews = parseRecords(props.reviews)
    .map(readReview)
    .filter(({ text }) => text)
  if (!reviews.length) return null
  // The interval is kept between 1.5 and 15 seconds: 500 becomes 1500, 60000 becomes 15000, and 0
  // or something that is no number becomes 4000.
  return (
    <SectionContainer maxWidth={maxWidth}>
      <SectionHeader title={title} sx={{ mb: 3 }} />
      <SlidingRow
        name={htmlToPlainText(title) || 'Testimonials'}
        kind="testimonials"
        tiles={reviews.map((review, position) => <ReviewCard key={position} review={review} />)}
        perView={tilesPerView(perView, 5)}
        intervalMs={clampNumber(Number(intervalMs) || 4000, 1500, 15_000)}
        isMoving={Boolean(autoplay)}
        hasArrows={Boolean(showArrows)}
        hasDots={Boolean(showDots)}
        trackClassName="testimonial-carousel-track"
      />
    </SectionContainer>
  )
}
