/*
 * Draws the five inputs of a theme design and keeps no state of its own. Each input reports only
 * the member it edits, and the parent lays that change over the design it holds, then passes the
 * result back down.
 */
import TextField from '@mui/material/TextField'
import { themeDesignerTexts } from '@/core/i18n/resources/en/management.themeDesigner'
import { useTexts } from '@/core/i18n/useTexts'
import { NumberField } from '@/core/ui/form/NumberField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { hexColorOr } from '@/public_site/shared/siteColors'
import type { ThemeDesign } from './themeDesign'

interface Props {
  /**
   * The numbers may be null for an emptied field, and are passed on as they are; defaults for them
   * are applied only when the design is turned into overrides.
   */
  design: ThemeDesign
  /**
   * Receives a partial design, for example only borderRadius with 16, so the caller must merge it
   * and not replace the design with it.
   */
  onChange: (changes: Partial<ThemeDesign>) => void
}

export function ThemeDesignFields({ design, onChange }: Props) {
  // A browser's color input accepts only a full hex value, so both colors go through hexColorOr
  // for display. The design itself changes only when the user picks a color.
  const texts = useTexts(themeDesignerTexts)
  return (
    <AutoGrid min={130}>
      <TextField
        type="color"
        label={texts.primary}
        value={hexColorOr(design.primary)}
        onChange={({ target }) => onChange({ primary: target.value })}
      />
      <TextField
        type="color"
        label={texts.secondary}
        value={hexColorOr(design.secondary)}
        onChange={({ target }) => onChange({ secondary: target.value })}
      />
      <NumberField
        data-wide
        label={texts.borderRadius}
        unit="px"
        helperText={texts.borderRadiusHint}
        value={design.borderRadius}
        onChange={(borderRadius) => onChange({ borderRadius })}
      />
      <TextField
        data-wide
        label={texts.fontFamily}
        value={design.fontFamily}
        onChange={({ target }) => onChange({ fontFamily: target.value })}
      />
      <NumberField
        data-wide
        label={texts.headingWeight}
        helperText={texts.headingWeightHint}
        value={design.headingWeight}
        onChange={(headingWeight) => onChange({ headingWeight })}
      />
    </AutoGrid>
  )
}
