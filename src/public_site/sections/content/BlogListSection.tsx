/*
 * Lays out blog posts as a grid of cards, each linking to that post on the site's blog page. The
 * stored posts are read twice: parseRecords gives the content of the cards and postsOf gives the
 * slugs, and the two lists are joined by position. BlogListSection works out the site and the
 * links, while PostCard draws one record and knows nothing of slugs. With no posts the grid is
 * left out and the header stays.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { CoverPicture } from '../../kit/CoverPicture'
import { columnCounts } from '../../kit/columns'
import { GivenText } from '../../kit/GivenText'
import { CardTitle } from '../../kit/headings'
import { parseRecords } from '../../kit/lists'
import { buildImageCdnUrl } from '../../kit/pictures'
import { SectionContainer } from '../../kit/SectionContainer'
import { textAlign } from '../../kit/textAlign'
import { htmlToPlainText } from '../../shared/richText'
import { SiteLink } from '../../shared/SiteLink'
import { siteAddress } from '../../shared/siteAddress'
import { useSiteSlug } from '../../shared/siteSlug'
import { postsOf } from '../../site/blogPosts'
import { postDate } from '../../site/postDate'
import { CardGrid } from '../parts/CardGrid'
import { bodyColor, flatCard, headingColor, linkColor } from '../parts/pageLook'
import { SectionHeader } from '../parts/SectionHeader'

interface Props {
  title?: unknown
  subtitle?: unknown
  titleAlign?: unknown
  posts?: unknown
  columnsXs?: unknown
  columnsSm?: unknown
  columnsMd?: unknown
  gap?: unknown
  siteSlug?: unknown
  maxWidth?: unknown
}

type Post = Record<string, unknown>

/** The address of a post on the site's blog page; without a site, on the page that is open. */
function postHref(slug: string | undefined, siteSlug: string): string {
  // Without a slug there is no post to name, so the link stays on the page.
  if (!slug) return '#'
  // With the site "acme" and the slug "a b" this gives "/acme?page=blog&post=a%20b". An empty
  // siteSlug short-circuits to an empty string, leaving a link that starts at "?" and so keeps the
  // path of the open page.
  return `${siteSlug && siteAddress(siteSlug).homeHref}?page=blog&post=${encodeURIComponent(slug)}`
}

export function BlogListSection({ title, subtitle, titleAlign, posts, gap, siteSlug, maxWidth, ...columns }: Props) {
  const shownSite = useSiteSlug()
  // A setting that is empty or not a string gives way to the site being shown.
  const site = typeof siteSlug === 'string' && siteSlug ? siteSlug : shownSite
  const entries = parseRecords(posts)
  // postsOf gets the whole list because a slug depends on the posts before it: a second "Holiday
  // hours" becomes "holiday-hours-2". Its result must keep the order and length of entries, or
  // cards would link to each other's posts.
  const slugs = postsOf(posts).map(({ slug }) => slug)
  return (
    <SectionContainer maxWidth={maxWidth}>
      <SectionHeader title={title} text={subtitle} align={textAlign(titleAlign, 'center')} />
      {entries.length > 0 && (
        <CardGrid columns={columnCounts(columns)} gap={gap}>
          {entries.map((post, index) => (
            <PostCard key={index} post={post} href={postHref(slugs[index], site)} />
          ))}
        </CardGrid>
      )}
    </SectionContainer>
  )
}

function PostCard({ post, href }: { post: Post; href: string }) {
  // The title is reduced to plain text because it also serves as the picture's alt text and in the
  // link's aria-label, where markup would show up as characters.
  const title = htmlToPlainText(post.title)
  // coverImage wins; image is used when the first is empty or missing.
  const cover = buildImageCdnUrl(post.coverImage || post.image, { w: 1200, fit: 'crop' })
  return (
    <Box sx={{ ...flatCard, display: 'flex', flexDirection: 'column', overflow: 'hidden', overflowWrap: 'anywhere' }}>
      <CoverPicture src={cover} alt={title} sx={{ aspectRatio: '16 / 9' }} />
      <Box sx={{ display: 'flex', flex: 1, flexDirection: 'column', alignItems: 'flex-start', gap: 0.75, p: 2.5 }}>
        {Boolean(post.date) && (
          <Typography variant="caption" sx={{ color: bodyColor }}>
            {postDate(String(post.date))}
          </Typography>
        )}
        {title && <CardTitle sx={{ fontWeight: 700, lineHeight: 1.35, color: headingColor }}>{title}</CardTitle>}
        <GivenText variant="body2" sx={{ color: bodyColor }}>
          {post.excerpt}
        </GivenText>
        <Button
          component={SiteLink}
          to={href}
          aria-label={title ? `Read more: ${title}` : undefined}
          sx={{ mt: 'auto', ml: -1, '&&': { color: linkColor } }}
        >
          Read more
        </Button>
      </Box>
    </Box>
  )
}
