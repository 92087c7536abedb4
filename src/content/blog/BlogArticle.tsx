/*
 * Draws an article as one narrow section: the badge, an h1 with the lead as its subtitle, the body
 * sections in array order and a closing invitation. It keeps no state and loads nothing, so the
 * caller must have the sections ready before it renders this. The first button of the invitation
 * is fixed to `startFree`, while the second falls back to the default in `BlogInvitation`.
 */
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import type { Blob } from '@/marketing/shared/blocks/FloatingBlob'
import { cardTitleLook, hairline } from '@/marketing/shared/blocks/looks'
import { MarketingSection } from '@/marketing/shared/blocks/MarketingSection'
import { ProductPicture } from '@/marketing/shared/blocks/ProductPicture'
import { SectionHeader } from '@/marketing/shared/blocks/SectionHeader'
import { Paragraphs } from '@/marketing/shared/TitledSection'
import { BlogInvitation, startFree } from './BlogInvitation'
import type { BlogSection } from './blogPosts'

interface Props {
  badge: ReactNode
  title: string
  lead: string
  /**
   * An entry without a heading gets no h2. A picture without alt text takes the heading, then
   * 'Blog visual'; an empty `alt` falls through as well, because the chain uses `||`.
   */
  sections: readonly BlogSection[]
  invitation: { title: string; text: string }
}

/**
 * Built outside the component, so each render passes the same array.
 */
const glow: Blob[] = [{ color: 'primary.main', size: 960, opacity: 0.14, sx: { top: -360, left: -320 } }]

/** The layout of a post and of the client-journey article. */
export const BlogArticle = ({ badge, title, lead, sections, invitation }: Props) => (
  <MarketingSection narrow blobs={glow}>
    {badge}
    <SectionHeader level="h1" title={title} subtitle={lead} align="start" />
    {sections.map(({ heading, image, paragraphs }, index) => (
      <Stack key={index} component="section" sx={{ gap: 2, pb: { xs: 3.5, md: 5 }, borderBottom: hairline }}>
        {heading && (
          <Typography component="h2" sx={{ ...cardTitleLook, fontSize: { xs: '1.3rem', md: '1.5rem' } }}>
            {heading}
          </Typography>
        )}
        {image?.src && <ProductPicture src={image.src} alt={image.alt || heading || 'Blog visual'} />}
        <Paragraphs texts={paragraphs} />
      </Stack>
    ))}
    <BlogInvitation {...invitation} primary={startFree} />
  </MarketingSection>
)
