/*
 * Shows the embedding help in a folded section: the list of ways first, then the guide for site
 * builders, both taken wholly from the texts.
 */
import Divider from '@mui/material/Divider'
import { embedTexts } from '@/core/i18n/resources/en/settings.embed'
import { useTexts } from '@/core/i18n/useTexts'
import { Guide, TextList } from '@/core/ui/dialogs/HelpDrawer'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'

export function EmbedHelp() {
  const { title, description, ways, siteBuilders } = useTexts(embedTexts).help
  return (
    <FoldedSection title={title} description={description}>
      <TextList items={ways} />
      <Divider />
      <Guide sections={siteBuilders} />
    </FoldedSection>
  )
}
