/*
 * Draws the docs page's search card: a text field with an icon, and under it a row of chips that
 * link to common topics. The chips come from docsQuickLinks, so their order and number are settled
 * in docsTables.
 */
import Search from '@mui/icons-material/Search'
import Chip from '@mui/material/Chip'
import OutlinedInput from '@mui/material/OutlinedInput'
import Stack from '@mui/material/Stack'
import { MarketingCard } from '@/marketing/shared/blocks/MarketingCard'
import { BodyText } from '@/marketing/shared/blocks/SectionHeader'
import { type DocsTexts, docsQuickLinks } from './docsTables'

/**
 * A chip is a plain link to a fragment, so its anchor must equal the id of an element on the page.
 */
export function DocsSearch({ texts }: { texts: DocsTexts }) {
  const { title, placeholder, commonTopicsLabel } = texts.search
  return (
    <MarketingCard title={title} level="h2">
      <OutlinedInput
        placeholder={placeholder}
        startAdornment={<Search sx={{ mr: 1, color: 'text.secondary' }} />}
        inputProps={{ 'aria-label': title }}
      />
      <Stack direction="row" sx={{ flexWrap: 'wrap', alignItems: 'center', gap: 1 }}>
        <BodyText small>{commonTopicsLabel}</BodyText>
        {docsQuickLinks(texts).commonTopics.map(({ anchor, label }) => (
          <Chip key={anchor} component="a" href={`#${anchor}`} label={label} size="small" clickable />
        ))}
      </Stack>
    </MarketingCard>
  )
}
