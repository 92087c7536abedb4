import { styled } from '@mui/material/styles'
import { marketingTokens } from '@/core/theme/marketingTokens'
import { isDark } from './looks'
import { PICTURE_SIZE, type Picture } from './productPictures'

const Image = styled('img')(({ theme }) => ({
  display: 'block',
  width: '100%',
  height: 'auto',
  borderRadius: marketingTokens.radius.lg,
  boxShadow: marketingTokens.shadows.md,
  // The drawings are light, and would glare on a dark page.
  filter: isDark(theme) ? 'brightness(0.88)' : undefined,
}))

/** A drawing at the width of its column. Its room is kept free while it loads; `eager` is for the first screenful. */
export const ProductPicture = ({ src, alt, eager }: Picture & { eager?: boolean }) => (
  <Image src={src} alt={alt} loading={eager ? 'eager' : 'lazy'} {...PICTURE_SIZE} />
)
