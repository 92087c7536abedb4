import MenuItem from '@mui/material/MenuItem'
import Select from '@mui/material/Select'
import { useTranslation } from '../../core/i18n/translation'
import { siteLanguages } from './siteShellConstants'

/** Changes the language of the whole application. */
export function LanguageSelect() {
  const { t, i18n } = useTranslation()
  const current = i18n.language?.split('-')[0]
  const shown = siteLanguages.some(({ code }) => code === current) ? current : 'en'

  return (
    <Select
      size="small"
      value={shown}
      onChange={({ target }) => void i18n.changeLanguage(target.value)}
      inputProps={{ 'aria-label': t('language.label') }}
      sx={{ minWidth: 92 }}
    >
      {siteLanguages.map(({ code, labelKey, fallbackKey }) => (
        <MenuItem key={code} value={code} dense>
          {t([labelKey, fallbackKey])}
        </MenuItem>
      ))}
    </Select>
  )
}
