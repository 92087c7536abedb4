/*
 * Shows the settings for review requests, tips and the review e-mail as one form with one save.
 * SettingsCard is given the query and the saving function and hands its form's `control` to three
 * groups of fields. The groups bind their inputs to it by name, so no values are passed up through
 * the panel.
 */
import Divider from '@mui/material/Divider'
import { useQuery } from '@tanstack/react-query'
import type { Control } from 'react-hook-form'
import { settingsCommonTexts } from '@/core/i18n/resources/en/settings.common'
import { reviewSettingsTexts } from '@/core/i18n/resources/en/settings.reviews'
import { useTexts } from '@/core/i18n/useTexts'
import { FormNumber, FormSwitch, FormText } from '@/core/ui/form/FormFields'
import { SettingsCard } from '@/core/ui/form/SettingsCard'
import { HelpTip, WithHelp } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip } from '@/core/ui/StatusChip'
import { GoogleReviewFields } from './GoogleReviewFields'
import { hasMistypedTip, type ReviewTipForm } from './reviewTipSettings'
import { reviewTipSettingsQuery, saveReviewTipSettings } from './reviewTipSettingsApi'

interface FieldsProps {
  /**
   * The control of the one form that the groups share; a field bound to it is part of the common
   * save.
   */
  control: Control<ReviewTipForm>
}

/**
 * Both the query and the save resolve to the form's own shape, so storedValues hands its argument
 * on unchanged. A change to that shape belongs in the conversions of reviewTipSettings, not here.
 */
export function ReviewTipSettingsPanel() {
  const texts = useTexts(reviewSettingsTexts)
  const common = useTexts(settingsCommonTexts)
  // Passed on whole, which leaves loading and a failed load to SettingsCard instead of to branches
  // here.
  const settings = useQuery(reviewTipSettingsQuery)
  return (
    <SettingsCard
      title={texts.title}
      description={texts.subheader}
      query={settings}
      loadFailureText={texts.loadFailed}
      loadWords="fixed"
      save={{ mutationFn: saveReviewTipSettings, successText: texts.saved }}
      storedValues={(stored) => stored}
      saveFailureText={common.saveFailed}
      saveLabel={texts.save}
      busyLabel={common.saving}
    >
      {({ control }) => (
        <>
          <RequestFields control={control} />
          <Divider />
          <GoogleReviewFields control={control} />
          <Divider />
          <EmailOverrides control={control} />
        </>
      )}
    </SettingsCard>
  )
}

/**
 * The tip amounts are edited as one text. Their rule refuses "$5, $10" with the message in
 * mistypedTips, but lets "3, 5," pass, since empty pieces are ignored. Hours and days are rounded
 * down and brought into range by reviewTipBody when the form is saved.
 */
function RequestFields({ control }: FieldsProps) {
  const { fields, mistypedTips } = useTexts(reviewSettingsTexts)
  // A function that returns elements, not a component: a component defined inside this one would
  // be a new type at each render, and React would mount its switch afresh each time.
  const toggle = (name: keyof ReviewTipForm, { label, tooltip }: { label: string; tooltip: string }) => (
    <WithHelp about={label} help={tooltip}>
      <FormSwitch control={control} name={name} label={label} />
    </WithHelp>
  )
  return (
    <AutoGrid min={400}>
      {toggle('enable_auto_review_emails', fields.autoSend)}
      <FormNumber control={control} name="review_delay_hours" {...fields.delay} />
      {toggle('require_manager_approval', fields.approval)}
      {toggle('include_tip_link', fields.tipLink)}
      {toggle('include_tip_checkout', fields.tipCheckout)}
      {toggle('review_auto_publish', fields.autoPublish)}
      <FormNumber control={control} name="review_window_days" {...fields.window} />
      <FormText
        control={control}
        name="tip_presets"
        {...fields.tipPresets}
        // What is no number is not saved, and clients would be offered nothing.
        rules={{ validate: (text) => !hasMistypedTip(String(text)) || mistypedTips }}
      />
    </AutoGrid>
  )
}

/**
 * Both templates may be left empty, and reviewTipBody then sends null for them. The headings stand
 * outside the fields and are not tied to them as labels, so each input gets its name through
 * aria-label.
 */
function EmailOverrides({ control }: FieldsProps) {
  const { subject, body } = useTexts(reviewSettingsTexts).fields
  const { optional } = useTexts(settingsCommonTexts)
  return (
    <>
      <Row>
        <Heading variant="subtitle1">{subject.label}</Heading>
        <StatusChip label={optional} />
      </Row>
      <FormText
        control={control}
        name="email_subject_template"
        placeholder={subject.placeholder}
        slotProps={{ htmlInput: { 'aria-label': subject.label } }}
      />
      <Row>
        <Heading variant="subtitle1">{body.label}</Heading>
        <StatusChip label={optional} />
        <HelpTip about={body.label}>{body.tooltip}</HelpTip>
      </Row>
      <FormText
        control={control}
        name="email_body_template"
        multiline
        minRows={6}
        placeholder={body.placeholder}
        slotProps={{ htmlInput: { 'aria-label': body.label } }}
      />
    </>
  )
}
