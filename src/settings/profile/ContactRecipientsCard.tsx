/*
 * Lets a manager edit the addresses that receive contact form messages. The settings card loads
 * the form, holds the typed text and saves it, while this code supplies the one field and its
 * check. Commas are made Latin first, so the check can split the list at them.
 */
import { useQuery } from '@tanstack/react-query'
import { companyProfilePageTexts } from '@/core/i18n/resources/en/settings.companyProfile'
import { useTexts } from '@/core/i18n/useTexts'
import { latinCommas } from '@/core/latinDigits'
import { FormCode } from '@/core/ui/form/FormFields'
import { SettingsCard } from '@/core/ui/form/SettingsCard'
import { HelpLabel } from '@/core/ui/HelpLabel'
import { contactFormQuery, saveContactRecipients } from './contactFormApi'

/** What visitors write would be lost on the way to anything else. */
const hasWholeAddresses = (list: unknown) =>
  String(list ?? '')
    .split(',')
    .map((address) => address.trim())
    .every((address) => !address || /^[^\s@;]+@[^\s@;]+\.[^\s@;]+$/.test(address))

export function ContactRecipientsCard() {
  const texts = useTexts(companyProfilePageTexts).recipients
  const contactForm = useQuery(contactFormQuery)
  return (
    <SettingsCard
      title={<HelpLabel label={texts.title} help={texts.help} />}
      description={texts.note}
      query={contactForm}
      loadFailureText={texts.loadFailed}
      save={{ mutationFn: saveContactRecipients, successText: texts.saved }}
      saveFailureText={texts.saveFailed}
      saveWords="fixed"
      saveLabel={texts.save}
    >
      {({ control }) => (
        <FormCode
          control={control}
          name="notify_emails"
          label={texts.label}
          rules={{ validate: (list) => hasWholeAddresses(list) || texts.wholeAddresses }}
          helperText={texts.hint}
          format={latinCommas}
        />
      )}
    </SettingsCard>
  )
}
