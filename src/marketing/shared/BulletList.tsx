/*
 * Renders plain strings as a bulleted list with markers in the primary color. Each text is its own
 * key, so a list must not repeat one.
 */
import { styled } from '@mui/material/styles'

const List = styled('ul')(({ theme }) => ({
  ...theme.typography.body2,
  display: 'grid',
  gap: theme.spacing(1),
  margin: 0,
  paddingInlineStart: theme.spacing(2.5),
  color: theme.palette.text.secondary,
  '& > li::marker': { color: theme.palette.primary.text },
}))

export const BulletList = ({ items }: { items: readonly string[] }) => (
  <List>
    {items.map((item) => (
      <li key={item}>{item}</li>
    ))}
  </List>
)
