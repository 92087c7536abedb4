import MenuItem from '@mui/material/MenuItem'
import Select from '@mui/material/Select'
import { changeLanguage, useLanguage } from '@/core/i18n/currentLanguage'
import { languageTexts } from '@/core/i18n/resources/en/language'
import { useTexts } from '@/core/i18n/useTexts'
import { siteLanguages } from './siteShellConstants'

/** Changes the language of the whole application. */
export function LanguageSelect() {
  const texts = useTexts(languageTexts)
  const current = useLanguage().split('-')[0]
  const shown = siteLanguages.some(({ code }) => code === current) ? current : 'en'

  return (
    <Select
      size="small"
      value={shown}
      onChange={({ target }) => changeLanguage(target.value)}
      inputProps={{ 'aria-label': texts.label }}
      sx={{ minWidth: 92 }}
    >
      {siteLanguages.map(({ code, name }) => (
        <MenuItem key={code} value={code} dense>
          {texts.short[name]}
        </MenuItem>
      ))}
    </Select>
  )
}
