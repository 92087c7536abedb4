/*
 * Draws lines of text as a list. Callers put the bullet sign in the text, and lines must differ,
 * being keys.
 */
import { PlainList } from '@/marketing/shared/blocks/CheckListItem'
import { BodyText } from '@/marketing/shared/blocks/SectionHeader'

export const LegalBulletList = ({ lines, small }: { lines: readonly string[]; small?: boolean }) => (
  <PlainList sx={{ gap: 0.5, pl: 2.5 }}>
    {lines.map((line) => (
      <li key={line}>
        <BodyText small={small}>{line}</BodyText>
      </li>
    ))}
  </PlainList>
)
