/*
 * Turns a LegalDocument into a page: metadata, heading, numbered sections, then an optional
 * closing text and button. Optional fields that are absent leave no gap, so a document without
 * lastUpdated simply has no date line.
 */
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { TaggedText } from '@/core/i18n/TaggedText'
import { ButtonRow } from '@/marketing/shared/blocks/ButtonRow'
import { CtaButton } from '@/marketing/shared/blocks/CtaButton'
import { EnglishOnly } from '@/marketing/shared/blocks/EnglishOnly'
import { cardTitleLook } from '@/marketing/shared/blocks/looks'
import { MarketingSection } from '@/marketing/shared/blocks/MarketingSection'
import { PageMeta } from '@/marketing/shared/blocks/PageMeta'
import { BodyText, SectionHeader } from '@/marketing/shared/blocks/SectionHeader'
import { administrationMailLink } from '@/marketing/shared/companyDetails'
import { TextLink } from '@/marketing/shared/TextLink'
import { LegalBulletList } from './LegalBulletList'
import type { LegalDocument, LegalSection } from './legalDocument'

/**
 * The names that documents may use as tags in their section paragraphs. Renaming one here means
 * renaming it in the documents too.
 */
const links = {
  mailLink: <TextLink href={administrationMailLink} />,
  privacyLink: <TextLink to="/privacy" />,
  contactLink: <TextLink to="/contact" />,
}

/** The form that the legal pages share. */
export function LegalPage(document: LegalDocument) {
  // The parameter hides the browser's global document inside this function. The introduction and
  // closing are drawn as plain text, so a link tag works only in a section's paragraphs.
  const { path, headTitle, description, title, lastUpdated, introduction, sections, closing, action } = document
  return (
    <EnglishOnly>
      <PageMeta title={headTitle} description={description} path={path} />
      <MarketingSection narrow>
        <Stack sx={{ gap: 1.5 }}>
          <SectionHeader level="h1" title={title} align="start" />
          {lastUpdated && <BodyText small>Last updated: {lastUpdated}</BodyText>}
          {introduction && <BodyText>{introduction}</BodyText>}
        </Stack>
        {sections.map((section) => (
          <Section key={section.title} {...section} />
        ))}
        {closing && <BodyText>{closing}</BodyText>}
        {action && (
          <ButtonRow>
            <CtaButton cta={action} variant="outlined" />
          </ButtonRow>
        )}
      </MarketingSection>
    </EnglishOnly>
  )
}

/**
 * A line break inside a text is kept, because of pre-line. The list comes after all the
 * paragraphs, so a sentence that leads into it must be the last one. Paragraphs are their own keys
 * and must not repeat within a section.
 */
const Section = ({ title, paragraphs, list }: LegalSection) => (
  <Stack component="section" sx={{ gap: 1.5, whiteSpace: 'pre-line' }}>
    <Typography component="h2" sx={cardTitleLook}>
      {title}
    </Typography>
    {paragraphs?.map((text) => (
      <BodyText key={text}>
        <TaggedText text={text} tags={links} />
      </BodyText>
    ))}
    {list && <LegalBulletList lines={list} />}
  </Stack>
)
