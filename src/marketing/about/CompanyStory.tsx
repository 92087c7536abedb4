/*
 * Tells the company's story in one section: timeline, mission, leadership, then values beside
 * contact details. It reads the same texts as the page around it, and takes the company's name and
 * addresses from the shared company details, so that those are kept in one place.
 */
import { aboutPageTexts } from '@/core/i18n/resources/en/landing.aboutPage'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { BulletList } from '../shared/BulletList'
import { CardGrid } from '../shared/blocks/CardGrid'
import { Columns } from '../shared/blocks/Columns'
import type { Blob } from '../shared/blocks/FloatingBlob'
import { CardSurface, MarketingCard } from '../shared/blocks/MarketingCard'
import { MarketingSection } from '../shared/blocks/MarketingSection'
import { BodyText, Eyebrow } from '../shared/blocks/SectionHeader'
import { Tag } from '../shared/blocks/Tag'
import { companyName, contactEmailAddress, postalAddress } from '../shared/companyDetails'
import { TitledSection } from '../shared/TitledSection'

/**
 * The negative offsets push each shape partly past its corner, one at the top right and one at the
 * bottom left.
 */
const blobs: Blob[] = [
  { color: 'primary.main', size: 960, opacity: 0.14, duration: 28, sx: { top: -220, right: -200 } },
  { color: 'secondary.main', size: 1040, opacity: 0.12, duration: 32, sx: { bottom: -220, left: -200 } },
]

/**
 * The ids are link targets: the page's hero jumps to 'leadership' and 'careers', so renaming
 * either one here breaks a button there.
 */
export function CompanyStory() {
  // intro is read for its values alone. Their titles become the bullet list, so a value edited in
  // the texts changes both this list and the page's cards.
  const { example, intro, timeline, mission, leadership, coreValues, contact } = useTexts(aboutPageTexts)
  // Labels the timeline and the leadership section as examples. The mission, values and contact
  // sections go without it.
  const madeUp = <Tag>{example}</Tag>
  // The year and the person's name serve as React keys, so two timeline items for one year, or two
  // people of the same name, would clash.
  return (
    <MarketingSection blobs={blobs}>
      <TitledSection eyebrow={madeUp} title={timeline.title}>
        <CardGrid columns={{ md: 3 }}>
          {timeline.items.map(({ year, description }) => (
            <MarketingCard key={year} lead={<Eyebrow>{year}</Eyebrow>} body={description} />
          ))}
        </CardGrid>
      </TitledSection>
      <TitledSection title={mission.title}>
        <CardSurface>
          <BodyText>{mission.body}</BodyText>
        </CardSurface>
      </TitledSection>
      <TitledSection id="leadership" eyebrow={madeUp} title={leadership.title}>
        <CardGrid columns={{ sm: 3 }}>
          {leadership.people.map(({ name, title }) => (
            <MarketingCard key={name} title={name} body={title} centered />
          ))}
        </CardGrid>
      </TitledSection>
      <Columns align="stretch">
        <TitledSection id="careers" title={coreValues.title}>
          <CardSurface sx={{ flex: 1 }}>
            <BulletList items={Object.values(intro.values).map(({ title }) => title)} />
          </CardSurface>
        </TitledSection>
        <TitledSection id="contact" title={contact.title}>
          <CardSurface sx={{ flex: 1 }}>
            <BodyText>{`${companyName}, ${postalAddress}`}</BodyText>
            <BodyText>{fill(contact.details, { email: contactEmailAddress })}</BodyText>
          </CardSurface>
        </TitledSection>
      </Columns>
    </MarketingSection>
  )
}
