/*
 * Shows the translated domain help as folded sections under one heading, in the order of the text
 * resource. A section's title is also its React key, so two sections in one language must not
 * share a title.
 */
import Stack from '@mui/material/Stack'
import { domainSettingsTexts } from '@/core/i18n/resources/en/management.domainSettings'
import { useTexts } from '@/core/i18n/useTexts'
import { TextList } from '@/core/ui/dialogs/HelpDrawer'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Section } from '@/core/ui/layout/SectionCard'

export function DomainHelpAccordion() {
  const { help } = useTexts(domainSettingsTexts)
  return (
    <Section title={help.title}>
      <Stack spacing={1}>
        {help.sections.map(({ title, body }) => (
          <FoldedSection key={title} title={title}>
            <TextList items={body} />
          </FoldedSection>
        ))}
      </Stack>
    </Section>
  )
}
