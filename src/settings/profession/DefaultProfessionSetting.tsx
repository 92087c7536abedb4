/*
 * Lets a manager choose the company's default profession, and shows it locked to everybody else.
 * The value on screen is the user's choice if there is one and the stored setting otherwise. A
 * save sends the choice, loads the settings again and only then lets go of the choice, so that the
 * stored value takes over.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { professionTexts } from '@/core/i18n/resources/en/professions'
import { settingsCommonTexts } from '@/core/i18n/resources/en/settings.common'
import { professionSettingTexts } from '@/core/i18n/resources/en/settings.profession'
import { TaggedText } from '@/core/i18n/TaggedText'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { Loaded } from '@/core/ui/Loaded'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { useUnsavedGuard } from '@/core/ui/useLeaveGuard'
import { companySettingsApi, companySettingsQuery } from '../shared/companySettingsApi'

export function DefaultProfessionSetting() {
  const texts = useTexts(professionSettingTexts)
  // Widened to any text as key, since the stored profession may be one without a label here; its
  // raw value is then shown.
  const professions: Record<string, string> = useTexts(professionTexts)
  const { notSet, saving: savingLabel } = useTexts(settingsCommonTexts)
  const settings = useQuery(companySettingsQuery)
  // Undefined means that nothing was picked, whereas an empty text means that "not set" was
  // picked. The `??` below keeps the two apart; `||` would bring the stored value back.
  const [chosen, setChosen] = useState<string>()
  const profession = chosen ?? settings.data?.default_profession ?? ''
  // False as well until the settings are loaded, so the form starts out locked.
  const isManager = Boolean(settings.data?.is_manager)
  // Compares values and not whether something was clicked: picking the stored profession again
  // leaves nothing unsaved.
  useUnsavedGuard(() => profession !== (settings.data?.default_profession ?? ''))

  const saving = useAction({
    isRepeatable: true,
    mutationFn: async () => {
      // Stops before any request is sent, even if the save is started in spite of the disabled
      // button.
      if (!isManager) throw new UserError(texts.refused)
      // The empty choice is sent as null, which clears the setting.
      await companySettingsApi.update({ default_profession: profession || null })
    },
    successText: texts.saved,
    onSuccess: async () => {
      // Dropping the choice before the reload would briefly show the old profession. If the reload
      // fails, the choice stays, since the loaded data is still the old one.
      if ((await settings.refetch()).isSuccess) setChosen(undefined)
    },
  })
  const isLocked = !isManager || saving.isPending

  return (
    <SectionCard title={texts.title} description={texts.description}>
      <Loaded query={settings} failureText={texts.loadFailed}>
        {() => (
          <>
            {!isManager && <Alert severity="info">{texts.managersOnly}</Alert>}
            <SelectField<string>
              label={texts.label}
              options={[{ value: '', label: <em>{notSet}</em> }, ...optionsOf(professions)]}
              value={profession}
              onChange={setChosen}
              disabled={isLocked}
              sx={{ maxWidth: 480 }}
            />
            <Muted>
              <TaggedText
                text={fill(texts.current, { profession: professions[profession] ?? (profession || notSet) })}
              />
            </Muted>
            <FailureAlert of={saving} fallback={texts.saveFailed} />
            <Button variant="contained" disabled={isLocked} onClick={() => saving.run()} sx={{ alignSelf: 'start' }}>
              {saving.isPending ? savingLabel : texts.save}
            </Button>
          </>
        )}
      </Loaded>
    </SectionCard>
  )
}
