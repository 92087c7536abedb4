import TextField from '@mui/material/TextField'
import { NumberField } from '@/core/ui/form/NumberField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { hexColorOr } from '@/public_site/shared/siteColors'
import type { ThemeDesign } from './themeDesign'

interface Props {
  design: ThemeDesign
  onChange: (changes: Partial<ThemeDesign>) => void
}

export const ThemeDesignFields = ({ design, onChange }: Props) => (
  <AutoGrid min={130}>
    <TextField
      type="color"
      label="Primary color"
      value={hexColorOr(design.primary)}
      onChange={({ target }) => onChange({ primary: target.value })}
    />
    <TextField
      type="color"
      label="Secondary color"
      value={hexColorOr(design.secondary)}
      onChange={({ target }) => onChange({ secondary: target.value })}
    />
    <NumberField
      data-wide
      label="Border radius"
      unit="px"
      helperText="0 to 24"
      value={design.borderRadius}
      onChange={(borderRadius) => onChange({ borderRadius })}
    />
    <TextField
      data-wide
      label="Font family"
      value={design.fontFamily}
      onChange={({ target }) => onChange({ fontFamily: target.value })}
    />
    <NumberField
      data-wide
      label="H1 weight"
      helperText="300 to 900, in steps of 100"
      value={design.headingWeight}
      onChange={(headingWeight) => onChange({ headingWeight })}
    />
  </AutoGrid>
)
