import { styled } from '@mui/material/styles'
import { changeLanguage } from '@/core/i18n/changeLanguage'
import { useIsPageEnglish, useLanguage } from '@/core/i18n/currentLanguage'
import { languageTexts } from '@/core/i18n/resources/en/language'
import { useTexts } from '@/core/i18n/useTexts'
import { siteLanguages } from './siteShellConstants'

/** The browser's own list: the kit's would add 25 KB to every page that has the header. */
const NativeSelect = styled('select')(({ theme: { palette, shape } }) => ({
  height: 40,
  minWidth: 72,
  paddingInline: 10,
  border: `1px solid ${palette.divider}`,
  borderRadius: shape.borderRadius,
  backgroundColor: palette.background.paper,
  color: palette.text.primary,
  font: 'inherit',
  fontSize: '0.875rem',
  fontWeight: 600,
  cursor: 'pointer',
}))

/** Changes the language of the whole application; not on a page that speaks English to everybody. */
export function LanguageSelect() {
  const texts = useTexts(languageTexts)
  const shown = useLanguage()
  if (useIsPageEnglish()) return null
  return (
    <NativeSelect value={shown} aria-label={texts.label} onChange={({ target }) => changeLanguage(target.value)}>
      {siteLanguages.map(({ code, name }) => (
        <option key={code} value={code}>
          {texts.short[name]}
        </option>
      ))}
    </NativeSelect>
  )
}
