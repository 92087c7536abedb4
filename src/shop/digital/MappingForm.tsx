/*
 * Edits what a product releases digitally and under which rules, and saves it. The form starts
 * from the stored mapping and holds the whole link list as one field, which the list of assets
 * replaces with a new array at each tick. On save the mapping is read again, and three sides are
 * joined before anything is sent: the one the form started from, the edited one and the fresh one.
 * The mapping's query is invalidated afterwards, and once the parent passes the refetched mapping
 * down, the form takes it over.
 */
import Button from '@mui/material/Button'
import { type Control, useController, useForm, useWatch } from 'react-hook-form'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormNumber, FormSelect, FormSwitch, FormText } from '@/core/ui/form/FormFields'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { type Product, productLabel } from '../products/product'
import {
  accessCodeVisibilityOptions,
  type DigitalDeliveryMapping,
  digitalDeliveryModeOptions,
  joinMappings,
  withLink,
  withoutLink,
  withPrimary,
} from './deliveryMapping'
import { deliveryMappingQuery, digitalApi } from './digitalApi'
import { type DigitalAsset, storageModeLabels } from './digitalAsset'

/**
 * Serves twice: as the hint above the assets while the mode is `none`, and as the start of the
 * error that stops a save.
 */
const NO_MODE = 'Choose a delivery mode, or buyers get no files.'
/**
 * Not shown for a mode with a license, because there the key alone is something to deliver.
 */
const NO_FILES = 'Tick what buyers get, or they get nothing.'

interface Props {
  product: Product
  /** The product's own, as it is stored. */
  mapping: DigitalDeliveryMapping
  assets: DigitalAsset[] | undefined
  /**
   * Gets the mode as soon as another one is chosen in the select, before it is saved.
   */
  onModeChange: (mode: string) => void
}

export function MappingForm({ product, mapping, assets, onModeChange }: Props) {
  // `values` keeps following the prop, unlike `defaultValues`: a mapping with other contents
  // replaces what the form holds.
  const { control, handleSubmit, getValues } = useForm({ values: mapping })
  // Watched rather than read once, because the hints, the locked checkboxes and the disabled
  // "Access days" must change with each edit.
  const [expires, mode, links] = useWatch({
    control,
    name: ['digital_access_expires_enabled', 'digital_delivery_mode', 'links'],
  })
  const isDelivered = mode !== 'none'
  const saving = useAction({
    // Fetches the mapping anew for each save, so `stored` below may already differ from the
    // `mapping` prop.
    read: (_: DigitalDeliveryMapping) => digitalApi.mapping(product.id),
    async mutationFn(edited, stored) {
      // Links under the mode `none` would release nothing, so this stops the save before the patch
      // is sent. The message names both ways out: choose a mode or untick the files.
      if (edited.links.length && !isDelivered) throw new UserError(`${NO_MODE} Or untick the files.`)
      // The order of the sides matters: the base first, then the edits, then what is stored by
      // now. Only against the base can an edit be told from a value that was merely displayed.
      return digitalApi.saveMapping(product.id, await joinMappings(mapping, edited, stored))
    },
    invalidates: [deliveryMappingQuery(product.id)],
    successText: `Digital delivery mapping saved.${product.is_active ? '' : ' The product is hidden: make it visible under Products.'}`,
  })

  return (
    <>
      <FormSelect
        control={control}
        name="digital_delivery_mode"
        label="Digital delivery mode"
        options={digitalDeliveryModeOptions}
        rules={{ onChange: () => onModeChange(getValues('digital_delivery_mode')) }}
      />
      <Section title="Linked assets">
        {!isDelivered && <Muted>{NO_MODE}</Muted>}
        {isDelivered && !links.length && !mode.includes('license') && <Muted>{NO_FILES}</Muted>}
        <LinkedAssets control={control} assets={assets} isDelivered={isDelivered} />
      </Section>
      <Section title="Access Policy">
        <Row>
          <FormSwitch control={control} name="digital_requires_payment" label="Payment required" />
          <FormSwitch control={control} name="digital_access_expires_enabled" label="Expiration enabled" />
        </Row>
        <AutoGrid min={150}>
          <FormNumber control={control} name="digital_access_days" label="Access days" integer disabled={!expires} />
          <FormNumber control={control} name="digital_max_downloads" label="Max downloads" integer />
          <FormSelect
            control={control}
            name="digital_access_policy.access_code_visibility"
            label="Code visibility"
            options={accessCodeVisibilityOptions}
          />
        </AutoGrid>
        <FormText
          control={control}
          name="digital_access_policy.instructions"
          label="Instructions"
          multiline
          minRows={2}
        />
      </Section>
      <FailureAlert of={saving} fallback="Failed to save mapping." />
      <Row justify="between">
        <Button variant="contained" loading={saving.isPending} onClick={handleSubmit((edited) => saving.run(edited))}>
          Save mapping and policy
        </Button>
        <Muted>Editing: {productLabel(product)}</Muted>
      </Row>
    </>
  )
}

interface LinkedProps extends Pick<Props, 'assets'> {
  control: Control<DigitalDeliveryMapping>
  isDelivered: boolean
}

function LinkedAssets({ control, assets, isDelivered }: LinkedProps) {
  // The list is a single form field, so a handler must pass a complete new array to `onChange`,
  // not one link.
  const { value: links, onChange } = useController({ control, name: 'links' }).field
  // Only a loaded, empty library gets this hint. While `assets` is undefined, the list below
  // simply has no rows.
  if (assets?.length === 0) return <Muted>Create assets first.</Muted>
  return (
    <div>
      {assets?.map(({ id, title, storage_mode, is_active }) => {
        // Undefined for an asset that is not linked, which clears its checkbox and locks its
        // "Primary" switch. Under the mode `none`, an active asset that is linked can still be
        // unticked, but no other can be ticked.
        const link = links.find(({ digital_asset_id }) => digital_asset_id === id)
        // The "Primary" switch ignores the value it is given: it marks this asset and unmarks the
        // others. Switching off the current primary therefore changes nothing; the mark moves only
        // when another asset is chosen or this one is unlinked.
        return (
          <Row key={id} role="group" aria-label={title} justify="between" sx={{ flexWrap: 'nowrap' }}>
            <SwitchField
              checkbox
              label={`${title} (${storageModeLabels[storage_mode]})`}
              disabled={!is_active || (!isDelivered && !link)}
              value={Boolean(link)}
              onChange={(isLinked) => onChange(isLinked ? withLink(links, id) : withoutLink(links, id))}
            />
            <SwitchField
              label="Primary"
              disabled={!link}
              value={link?.is_primary}
              onChange={() => onChange(withPrimary(links, id))}
            />
          </Row>
        )
      })}
    </div>
  )
}
