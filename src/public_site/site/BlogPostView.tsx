/*
 * Lays out one blog post as an article: a way back to the list, then date, title, cover picture
 * and body. A missing date or cover leaves its place out altogether, while a missing body becomes
 * an empty text. Colors and the corners of the picture come from CSS variables, so the post
 * follows the look that the page has set for the document.
 */
import Box from '@mui/material/Box'
import Container from '@mui/material/Container'
import Typography from '@mui/material/Typography'
import { HtmlBlock } from '../kit/HtmlBlock'
import { buildImageCdnUrl } from '../kit/pictures'
import { lineSpacing } from '../shared/richText'
import { SiteLink } from '../shared/SiteLink'
import type { BlogPost } from './blogPosts'
import { postDate } from './postDate'

export function BlogPostView({ post, homeHref }: { post: BlogPost; homeHref: string }) {
  // An empty coverImage gives way to image as well, which ?? would not do; an empty result leaves
  // the picture out.
  const cover = buildImageCdnUrl(post.coverImage || post.image, { w: 1600, fit: 'crop' })
  return (
    <Container component="article" maxWidth="md" sx={{ py: { xs: 4, md: 7 } }}>
      <SiteLink to={`${homeHref}?page=blog`}>← Back to Blog</SiteLink>
      {post.date && (
        <Typography variant="body2" sx={{ mt: 4, color: 'var(--page-body-color)' }}>
          {postDate(post.date)}
        </Typography>
      )}
      <Typography variant="h3" component="h1" sx={{ mt: 0.5, mb: 3, color: 'var(--page-heading-color)' }}>
        {post.title}
      </Typography>
      {cover && (
        <Box
          component="img"
          src={cover}
          alt=""
          sx={{
            display: 'block',
            width: '100%',
            aspectRatio: '3 / 2',
            objectFit: 'cover',
            mb: 4,
            borderRadius: 'var(--page-card-radius, 12px)',
          }}
        />
      )}
      <HtmlBlock
        html={post.body ?? ''}
        profile="rich"
        sx={{
          color: 'var(--page-body-color)',
          fontSize: '1.1rem',
          lineHeight: 1.75,
          // The builder's field for it takes plain text, whose paragraphs are lines.
          ...lineSpacing(post.body),
          '& p': { textAlign: 'justify' },
        }}
      />
    </Container>
  )
}
