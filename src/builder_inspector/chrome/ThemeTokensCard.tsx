/*
 * Draws the card that edits a site's theme: the brand color, the header and footer colors, the
 * radius and the shadow. It holds no state of its own. What it shows comes from the editor's
 * merged `tokens`, and each control hands `setTokens` just the field it changes.
 */
import { brandingTexts } from '@/core/i18n/resources/en/manager.visualBuilder.branding'
import { useTexts } from '@/core/i18n/useTexts'
import { optionsOf } from '@/core/ui/form/SelectField'
import { NumberBox } from '../fields/NumberBox'
import { SelectField } from '../fields/SelectField'
import { PanelCard } from '../style_parts/PanelCard'
import { Columns } from '../style_parts/PanelGroup'
import { ColorTokenField } from './colorFields'
import type { EditorProps } from './useBrandingEditor'

/**
 * `part` and `color` are the path into the tokens, and `name` picks the label. Typing in the
 * `headerText` field sends `{ header: { text: typed } }`, and the merge behind `setTokens` keeps
 * the header's background.
 */
const colorTokens = [
  { part: 'header', color: 'background', name: 'headerBackground' },
  { part: 'header', color: 'text', name: 'headerText' },
  { part: 'footer', color: 'background', name: 'footerBackground' },
  { part: 'footer', color: 'text', name: 'footerText' },
] as const

export function ThemeTokensCard({ editor: { tokens, brandColor, setTokens } }: EditorProps) {
  const texts = useTexts(brandingTexts).tokens
  // A missing radius shows as 20 while a stored 0 stays 0; a missing or empty shadow shows as
  // 'md'.
  return (
    <PanelCard title={texts.title} description={texts.description}>
      <ColorTokenField
        label={texts.brandColor}
        value={brandColor}
        onChange={(color) => setTokens({ brandColor: color })}
      />
      {colorTokens.map(({ part, color, name }) => (
        <ColorTokenField
          key={name}
          label={texts[name]}
          value={tokens[part]?.[color]}
          onChange={(typed) => setTokens({ [part]: { [color]: typed } })}
        />
      ))}
      <Columns>
        <NumberBox label={texts.radius} value={tokens.radius ?? 20} onChange={(radius) => setTokens({ radius })} />
        <SelectField
          label={texts.shadow}
          options={optionsOf<string>(texts.shadows)}
          value={tokens.shadow || 'md'}
          onChange={(shadow) => setTokens({ shadow })}
        />
      </Columns>
    </PanelCard>
  )
}
