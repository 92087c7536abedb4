import { NumberBox } from '../fields/NumberBox'
import { SelectField } from '../fields/SelectField'
import { PanelCard } from '../style_parts/PanelCard'
import { Columns } from '../style_parts/PanelGroup'
import { tokenShadowOptions } from './chromeChoices'
import { ColorTokenField } from './colorFields'
import type { EditorProps } from './useBrandingEditor'

const colorTokens = [
  { part: 'header', color: 'background', label: 'Header background token' },
  { part: 'header', color: 'text', label: 'Header text token' },
  { part: 'footer', color: 'background', label: 'Footer background token' },
  { part: 'footer', color: 'text', label: 'Footer text token' },
] as const

export function ThemeTokensCard({ editor: { tokens, brandColor, setTokens } }: EditorProps) {
  return (
    <PanelCard title="Theme tokens" description="Tune brand color, radius, and header/footer palettes.">
      <ColorTokenField label="Brand color" value={brandColor} onChange={(color) => setTokens({ brandColor: color })} />
      {colorTokens.map(({ part, color, label }) => (
        <ColorTokenField
          key={label}
          label={label}
          value={tokens[part]?.[color]}
          onChange={(typed) => setTokens({ [part]: { [color]: typed } })}
        />
      ))}
      <Columns>
        <NumberBox label="Border radius" value={tokens.radius ?? 20} onChange={(radius) => setTokens({ radius })} />
        <SelectField
          label="Shadow"
          options={tokenShadowOptions}
          value={tokens.shadow || 'md'}
          onChange={(shadow) => setTokens({ shadow })}
        />
      </Columns>
    </PanelCard>
  )
}
