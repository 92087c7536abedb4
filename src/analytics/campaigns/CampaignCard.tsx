/*
 * Draws one campaign from its CampaignType: parameter fields, overrides of the mail's wording,
 * controls and the preview table. The state lives in useCampaign, and the inputs, CampaignControls
 * and the table's selection all work on the one object it returns. Each input reports its change
 * through edit. Which fields and columns appear is decided by the type, so most differences
 * between campaigns are data and not markup.
 */
import TextField from '@mui/material/TextField'
import { useMemo } from 'react'
import { isCalendarDate } from '@/core/dates/formatDate'
import { localizedNumber } from '@/core/i18n/localizedMoney'
import { timeInLanguage } from '@/core/i18n/localizedTime'
import { campaignTexts } from '@/core/i18n/resources/en/campaigns'
import { useTexts } from '@/core/i18n/useTexts'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { Muted } from '@/core/ui/Muted'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { CampaignControls } from './CampaignControls'
import { CampaignField } from './CampaignField'
import type { CampaignPreviewRow } from './campaignsApi'
import type { CampaignColumn, CampaignTexts, CampaignType } from './campaignTypes'
import { rowKeyOf, useCampaign } from './useCampaign'

const CLIENT_COLUMNS: CampaignColumn[] = [
  { key: 'client_id', word: 'clientId' },
  { key: 'name', word: 'name' },
  { key: 'email', word: 'email' },
]

/**
 * These names are parameters like those of the type's own fields. minRows is passed to TextField
 * and also decides whether the input is multiline and wide.
 */
const overridesOf = (texts: CampaignTexts) => [
  { name: 'subject', label: texts.subjectLabel, helperText: texts.subjectHelper },
  { name: 'heading', label: texts.headingLabel, helperText: texts.customize.headingHelper },
  { name: 'intro', label: texts.introLabel, helperText: texts.customize.introHelper, minRows: 3 },
  { name: 'subtext', label: texts.subtextLabel, helperText: texts.customize.subtextHelper, minRows: 2 },
]

/**
 * The checks go from special to general. A number in a numeric column is written in the language's
 * way, a calendar date likewise, and what remains becomes plain text. A numeric column whose value
 * arrives as a string therefore falls through and shows as it came.
 */
function cellText({ key, numeric }: CampaignColumn, value: unknown): string {
  if (numeric && typeof value === 'number') return localizedNumber(value)
  if (isCalendarDate(value)) return timeInLanguage(value, value)
  // `??` lets 0 through as "0"; only in the coupon column does a falsy value such as 0 or false
  // count as none. The last `||` turns empty text into "-".
  return String((key === 'suggested_coupon' ? value || '' : value) ?? '') || '-'
}

/** One campaign: its fields, its preview, and the sending of exactly what the preview shows. */
export function CampaignCard({ type }: { type: CampaignType }) {
  const texts = useTexts(campaignTexts)
  const campaign = useCampaign(type)
  const { parameters, terms, couponLimits, edit, preview } = campaign
  // Depends on the type and the texts alone, so typing in a field doesn't by itself make new
  // columns.
  const columns = useMemo(
    () =>
      [...CLIENT_COLUMNS, ...type.columns].map(
        (column): Column<CampaignPreviewRow> => ({
          label: texts.columns[column.word],
          numeric: column.numeric,
          isHeadline: column.key === 'name',
          cell: (row) => cellText(column, row[column.key]),
        }),
      ),
    [type, texts],
  )

  // Broadcast lists subject, heading, intro and subtext among its own fields; showing the folded
  // overrides there too would give one parameter two inputs. What a field's `sets` returns goes
  // into the same edit call as the new value.
  return (
    <>
      <Muted>{texts.cards[type.card].help}</Muted>
      <AutoGrid min={240} keepEmpty>
        {type.fields.map((field) => (
          <CampaignField
            key={field.name}
            field={field}
            value={parameters[field.name] ?? ''}
            isFromCoupon={field.name in terms}
            hint={field.name === 'coupon_code' ? couponLimits : ''}
            onChange={(value) => edit(field.name, value, field.sets?.(value))}
          />
        ))}
      </AutoGrid>
      {type.key !== 'broadcast' && (
        <FoldedSection title={texts.customizeCopy}>
          <AutoGrid min={300}>
            {overridesOf(texts).map((field) => (
              <TextField
                key={field.name}
                {...field}
                multiline={Boolean(field.minRows)}
                data-wide={field.minRows}
                value={parameters[field.name]}
                onChange={({ target }) => edit(field.name, target.value)}
              />
            ))}
          </AutoGrid>
        </FoldedSection>
      )}
      <CampaignControls title={texts.cards[type.card].title} campaign={campaign} />
      <DataTable
        label={texts.cards[type.card].title}
        columns={columns}
        rows={preview.data ?? []}
        rowKey={rowKeyOf}
        maxHeight={480}
        emptyText={preview.data ? texts.nobodyFits : texts.noPreviewYet}
        selection={{
          selected: campaign.selected,
          onChange: campaign.setSelected,
          // A client without a name, or with an empty one, is announced by address.
          label: (row) => String(row.name || row.email),
        }}
      />
    </>
  )
}
