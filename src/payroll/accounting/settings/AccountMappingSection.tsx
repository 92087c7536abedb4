/*
 * Lets a manager choose, for each category of one group, the account in the connected books that
 * it is posted to. Each row saves on its own as soon as a choice is made, with no common save
 * button. A save then refreshes both the stored mappings, from which the rows take their values,
 * and the validation, from which the warning about missing categories comes.
 */
import Alert from '@mui/material/Alert'
import Typography from '@mui/material/Typography'
import { listed } from '@/core/i18n/listed'
import { accountingTexts } from '@/core/i18n/resources/en/settings.accounting'
import { settingsCommonTexts } from '@/core/i18n/resources/en/settings.common'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { SelectField } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { accountingApi, accountMapQuery, mappingValidationQuery } from '../accountingApi'
import type { AccountingPreset, AccountMapping, AccountMappingKind } from '../accountingRecords'
import { ACCOUNT_MAPPING_KINDS, type MappingGroup } from '../mappingKinds'
import { type AccountingService, type ChartAccount, idText } from './accountingService'
import { SavingMark } from './SavingMark'
import { useSettingStep } from './useSettingStep'

interface Props {
  service: AccountingService
  accounts: readonly ChartAccount[]
  mappings: readonly AccountMapping[]
  preset?: AccountingPreset
  readOnly: boolean
}

/**
 * Limits the height of the open menu, since a chart of accounts can be long; the rest scrolls.
 */
const SHORT_LIST = { select: { MenuProps: { slotProps: { paper: { sx: { maxHeight: 320 } } } } } }

function AccountRow({ kind, service, accounts, mappings, preset, readOnly }: Props & { kind: AccountMappingKind }) {
  const { provider } = service
  const { notMapped } = useTexts(settingsCommonTexts)
  const { mapping: texts, kinds } = useTexts(accountingTexts)
  // Should a kind be stored more than once, the last entry counts, for the value shown as well as
  // for the one that is deleted.
  const mapping = mappings.findLast((stored) => stored.kind === kind)
  const hint = preset?.kinds?.[kind]?.hint

  // The empty key stands for "not mapped": it deletes the stored mapping, or sends nothing if
  // there is none. A real key sends the kind with the account's `fields`, which hold the service's
  // own property names, so this function is the same for Xero and QuickBooks.
  async function save(key: string) {
    const account = key ? accounts.find((listed) => listed.key === key) : undefined
    if (account) await accountingApi[provider].saveAccountMapping({ kind, ...account.fields })
    else if (mapping?.id) await accountingApi[provider].deleteAccountMapping(mapping.id)
    return texts.saved
  }
  // The validation is refreshed too because one save can complete the mapping or break it, and the
  // sync button on a payroll depends on that answer.
  const saving = useSettingStep(save, texts.saveFailed, [accountMapQuery(provider), mappingValidationQuery(provider)])

  return (
    <AutoGrid min={260} role="group" aria-label={kinds[kind]} sx={{ alignItems: 'center', rowGap: 1.25 }}>
      <div>
        <Typography sx={{ fontWeight: 600 }}>{kinds[kind]}</Typography>
        {hint && <Muted variant="caption">{hint}</Muted>}
      </div>
      <Row sx={{ flexWrap: 'nowrap' }}>
        <SelectField
          label={texts.account}
          fullWidth
          slotProps={SHORT_LIST}
          options={[
            { value: '', label: notMapped },
            ...accounts.map(({ key, name }) => ({ value: key, label: `${key} — ${name || texts.unnamed}` })),
          ]}
          disabled={readOnly || saving.isPending}
          value={idText(mapping && service.mappedKeyOf(mapping))}
          onChange={(key) => saving.run(key)}
        />
        <SavingMark isSaving={saving.isPending} label={texts.saving} />
      </Row>
    </AutoGrid>
  )
}

/**
 * `group` and `missing` stay here; the remaining props go to each row unchanged.
 */
export function AccountMappingSection({
  group,
  missing,
  ...row
}: Props & { group: MappingGroup; missing: readonly string[] }) {
  const texts = row.service.texts.mapping
  const { kinds } = useTexts(accountingTexts)
  // Widened to plain string keys because `missing` comes from the server: a kind without a text is
  // then listed under its raw name instead of as undefined.
  const names: Record<string, string> = kinds
  const list = listed(missing.map((kind) => names[kind] ?? kind))
  return (
    <SectionCard title={texts[group].title}>
      {missing.length > 0 && <Alert severity="warning">{fill(texts.missing, { list })}</Alert>}
      {ACCOUNT_MAPPING_KINDS.filter((entry) => entry.group === group).map(({ kind }) => (
        <AccountRow key={kind} kind={kind} {...row} />
      ))}
    </SectionCard>
  )
}
