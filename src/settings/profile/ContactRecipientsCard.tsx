import { useQuery } from '@tanstack/react-query'
import { FormText } from '@/core/ui/form/FormFields'
import { SettingsCard } from '@/core/ui/form/SettingsCard'
import { HelpLabel } from '@/core/ui/HelpLabel'
import { contactFormQuery, saveContactRecipients } from './contactFormApi'

/** What visitors write would be lost on the way to anything else. */
function addressProblem(list: unknown): string | undefined {
  const addresses = String(list ?? '')
    .split(',')
    .map((address) => address.trim())
  const isSound = addresses.every((address) => !address || /^[^\s@;]+@[^\s@;]+\.[^\s@;]+$/.test(address))
  return isSound ? undefined : 'Write whole e-mail addresses with commas between them.'
}

export function ContactRecipientsCard() {
  const contactForm = useQuery(contactFormQuery)
  return (
    <SettingsCard
      title={
        <HelpLabel
          label="Website Contact Form Recipients"
          help="If empty, submissions go to Company Profile Email, then all managers."
        />
      }
      description="Set the email addresses that should receive contact form submissions."
      query={contactForm}
      loadFailureText="Could not load the contact form."
      save={{ mutationFn: saveContactRecipients, successText: 'Contact form recipients updated.' }}
      saveFailureText="Failed to update contact form recipients."
      saveWords="fixed"
      saveLabel="Save contact recipients"
    >
      {({ control }) => (
        <FormText
          control={control}
          name="notify_emails"
          label="Notify emails (comma-separated)"
          rules={{ validate: addressProblem }}
          helperText="Leave blank to use Company Profile Email, then manager emails."
        />
      )}
    </SettingsCard>
  )
}
