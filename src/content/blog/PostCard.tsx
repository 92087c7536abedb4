/*
 * Summarises one post as a card: category and date, linked title, description, then a button
 * beside a few tags. It reads everything from the post it is given and keeps no state, so
 * `BlogIndexPage` decides which cards appear and in what order.
 */
import Chip from '@mui/material/Chip'
import MuiLink from '@mui/material/Link'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { Link } from 'react-router'
import { CtaButton } from '@/marketing/shared/blocks/CtaButton'
import { cardTitleLook } from '@/marketing/shared/blocks/looks'
import { CardSurface } from '@/marketing/shared/blocks/MarketingCard'
import { BodyText } from '@/marketing/shared/blocks/SectionHeader'
import { Tag } from '@/marketing/shared/blocks/Tag'
import { type BlogPost, blogPostPath } from './blogPosts'
import { PostDate } from './PostDate'

/**
 * Tags past the third are dropped without a hint that there are more. A post tagged 'payroll',
 * 'salon', 'spa', 'beauty' shows the first three.
 */
const SHOWN_TAGS = 3

export function PostCard({ post }: { post: BlogPost }) {
  // `tags` is optional, and the empty default lets `slice` and `map` run without a check. The tags
  // also serve as React keys, so the ones shown must differ from each other.
  const { title, description, datePublished, category, tags = [] } = post
  // Computed once, so the title and the button lead to the same address.
  const path = blogPostPath(post)
  return (
    <CardSurface as="article" sx={{ boxShadow: 'none' }}>
      <Stack direction="row" sx={{ alignItems: 'center', gap: 1.5 }}>
        <Tag>{category}</Tag>
        <PostDate date={datePublished} />
      </Stack>
      <Typography component="h3" sx={cardTitleLook}>
        <MuiLink component={Link} to={path} color="inherit" underline="none">
          {title}
        </MuiLink>
      </Typography>
      <BodyText small>{description}</BodyText>
      <Stack direction="row" sx={{ flexWrap: 'wrap', alignItems: 'center', gap: 1, mt: 'auto' }}>
        <CtaButton
          cta={{ label: 'Read article', to: path }}
          variant="text"
          arrow
          sx={{ px: 1.25, ml: -1.25, mr: 'auto' }}
        />
        <Stack direction="row" sx={{ flexWrap: 'wrap', gap: 0.75 }}>
          {tags.slice(0, SHOWN_TAGS).map((tag) => (
            <Chip
              key={tag}
              label={tag}
              size="small"
              variant="outlined"
              sx={{ bgcolor: 'transparent', fontWeight: 500 }}
            />
          ))}
        </Stack>
      </Stack>
    </CardSurface>
  )
}
