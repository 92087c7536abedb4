/*
 * Joins the embedding controls, the resulting snippet and the help in one card. The starting
 * choices are derived from the company settings and overlaid with what the manager picked, which
 * the parent holds. The settings gate the controls, and the snippets gate only the result, so
 * choices can be made while the snippets still load.
 */
import { embedTexts } from '@/core/i18n/resources/en/settings.embed'
import { useTexts } from '@/core/i18n/useTexts'
import { type Load, Loaded } from '@/core/ui/Loaded'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import type { StoredCompanySettings } from '../shared/companySettingsApi'
import { EmbedChoiceFields } from './EmbedChoiceFields'
import { EmbedHelp } from './EmbedHelp'
import { EmbedResult } from './EmbedResult'
import { type EmbedChoices, type EmbedSnippets, firstEmbedChoices } from './embedSnippets'

interface Props {
  settings: Load<StoredCompanySettings>
  snippets: Load<EmbedSnippets>
  /** What differs from the choices that the settings start with. Nothing of it is saved. */
  chosen: Partial<EmbedChoices>
  /**
   * Gets the whole set of differences, not just the latest one: the earlier picks are merged in
   * before the call.
   */
  onChoose: (chosen: Partial<EmbedChoices>) => void
}

export function EmbedTab({ settings, snippets, chosen, onChoose }: Props) {
  const texts = useTexts(embedTexts)
  // With a dark theme stored and `{ mode: 'inline' }` chosen, this gives inline mode and dark
  // text.
  const choices = { ...firstEmbedChoices(settings.data ?? {}), ...chosen }
  return (
    <SectionCard title={texts.title} description={texts.description}>
      <Loaded query={settings}>
        {() => (
          <>
            <EmbedChoiceFields choices={choices} onChange={(change) => onChoose({ ...chosen, ...change })} />
            <Loaded query={snippets} what={texts.snippets}>
              {(loaded) => <EmbedResult snippets={loaded} choices={choices} />}
            </Loaded>
          </>
        )}
      </Loaded>
      <EmbedHelp />
    </SectionCard>
  )
}
