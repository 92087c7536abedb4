/*
 * Renders the enterprise retirement help as a page, with a foldable section, open at first, for
 * each topic in retirementHelpTopics. The titles are also the React keys, so two topics may not
 * share one.
 */
import Stack from '@mui/material/Stack'
import { TextList } from '@/core/ui/dialogs/HelpDrawer'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Heading } from '@/core/ui/layout/Heading'
import { EnglishOnly } from '@/marketing/shared/blocks/EnglishOnly'
import { MarketingSection } from '@/marketing/shared/blocks/MarketingSection'
import { retirementHelpTopics } from './retirementHelp'

export const EnterpriseRetirementHelp = () => (
  <EnglishOnly>
    <MarketingSection narrow>
      <Stack useFlexGap spacing={1.5}>
        <Heading isPageTitle variant="h4" sx={{ mb: 1.5 }}>
          Enterprise retirement
        </Heading>
        {retirementHelpTopics.map(({ title, items }) => (
          <FoldedSection key={title} title={title} defaultOpen>
            <TextList items={items} />
          </FoldedSection>
        ))}
      </Stack>
    </MarketingSection>
  </EnglishOnly>
)
