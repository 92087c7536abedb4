import Stack from '@mui/material/Stack'
import { type FooterSettings, fillCopyright } from '@/public_site/shared/siteChrome'
import { previewColors } from './previewColors'
import type { ThemeTokens } from './themeTokens'

interface Props {
  footer: FooterSettings
  theme: ThemeTokens
  companySlug: string
}

export function FooterPreview({ footer, theme, companySlug }: Props) {
  return (
    <Stack
      spacing={0.75}
      style={previewColors('footer', footer, theme)}
      sx={{ p: 2, border: 1, borderColor: 'divider', borderRadius: '8px', fontSize: 13, overflowWrap: 'anywhere' }}
    >
      <strong>Footer preview</strong>
      <span>{footer.text || 'Add a concise description or CTA for your footer.'}</span>
      {footer.show_copyright && <small>{fillCopyright(footer.copyright_text, { company: companySlug })}</small>}
    </Stack>
  )
}
