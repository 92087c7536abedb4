/*
 * Shows a small sketch of the footer in its current colours. It is display only: it reads the
 * settings and theme it is given and reports nothing back.
 */
import Stack from '@mui/material/Stack'
import { brandingTexts } from '@/core/i18n/resources/en/manager.visualBuilder.branding'
import { useTexts } from '@/core/i18n/useTexts'
import { type FooterSettings, fillCopyright } from '@/public_site/shared/siteChrome'
import { previewColors } from './previewColors'
import type { ThemeTokens } from './themeTokens'

interface Props {
  footer: FooterSettings
  theme: ThemeTokens
  companySlug: string
}

export function FooterPreview({ footer, theme, companySlug }: Props) {
  const texts = useTexts(brandingTexts).footer
  return (
    <Stack
      spacing={0.75}
      style={previewColors('footer', footer, theme)}
      sx={{ p: 2, border: 1, borderColor: 'divider', borderRadius: '8px', fontSize: 13, overflowWrap: 'anywhere' }}
    >
      <strong>{texts.preview}</strong>
      <span>{footer.text || texts.previewText}</span>
      {footer.show_copyright && <small>{fillCopyright(footer.copyright_text, { company: companySlug })}</small>}
    </Stack>
  )
}
