/*
 * Shows the dialog that shares a library asset as a learning resource or edits an existing share.
 * react-hook-form holds the values, and the submit button stays disabled until an asset and an
 * audience are chosen. On saving, an existing resource is read again and joined with the typed
 * values; a new one is sent as typed. The audience fields wait for the tab's list, which supplies
 * the departments and employees, while the other fields are there from the start.
 */
import Divider from '@mui/material/Divider'
import { useMemo } from 'react'
import { type Control, useController, useForm, useWatch } from 'react-hook-form'
import { useAction } from '@/core/http/useAction'
import { joinEdits } from '@/core/merge/joinEdits'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FormSwitch, FormText } from '@/core/ui/form/FormFields'
import { FormSearchSelect } from '@/core/ui/form/FormSearchSelect'
import { type Load, Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { CategoryField, DescriptionField } from '../admin/editorFields'
import type { TrainingList } from '../admin/trainingApi'
import { withChosen } from '../admin/withChosen'
import { type AudienceChoices, AudiencePicker, hasAudience } from '../audience/AudiencePicker'
import { assetTypeLabel, type TrainingAsset } from '../content/asset'
import { Note } from '../content/Note'
import { type LearningResource, type ResourceForm, resourceFormOf } from './resource'
import { afterResourceChange, readResource, saveLearningResource } from './resourcesApi'

const AUDIENCE_TEXTS = {
  departments: 'Share with departments',
  employees: 'Add individual employees',
  unassigned: 'Unassigned employees',
  noDepartmentsFound: 'No departments found',
  noEmployeesFound: 'No employees found for this filter',
}

/**
 * Archived assets and hosted videos stay in the list but cannot be picked, and the label says why.
 * A hosted video titled "Welcome" that is also archived reads "Welcome", its type, "archived" and
 * "disabled", joined by dots.
 */
function assetOption({ id, title, asset_type, is_active }: TrainingAsset) {
  // Just an explicit false counts as archived; an asset without the flag remains available.
  const [isArchived, isHosted] = [is_active === false, asset_type === 'video_hosted']
  const words = [title, assetTypeLabel(asset_type), isArchived && 'archived', isHosted && 'disabled']
  return { value: id, label: words.filter(Boolean).join(' · '), disabled: isArchived || isHosted }
}

interface Props {
  /**
   * Without an id the dialog creates a new resource.
   */
  resource: Partial<LearningResource>
  assets: TrainingAsset[] | undefined
  /** The tab's list: it brings the departments and employees to choose from. */
  list: Load<TrainingList<'resources'>>
  categories: readonly string[]
  onClose: () => void
}

export function ResourceEditor({ resource, assets, list, categories, onClose }: Props) {
  const { control, handleSubmit } = useForm<ResourceForm>({ defaultValues: resourceFormOf(resource) })
  // Reduces the form to one yes or no, so typing a title does not redraw the dialog; it is redrawn
  // when the answer changes. It reads the form values rather than the loaded lists, so an existing
  // audience counts before its names have arrived.
  const isComplete = useWatch({ control, compute: (form: ResourceForm) => Boolean(form.asset_id) && hasAudience(form) })
  // The resource's own asset is passed in beside the library list, so that the current choice can
  // be offered even if the list lacks it.
  const assetOptions = useMemo(() => withChosen(assets, resource.asset).map(assetOption), [assets, resource.asset])
  const save = useAction({
    // A new resource gives undefined here, which makes the save below skip the join.
    read: async () => resource.id && resourceFormOf(await readResource(resource)),
    // The resource prop is the base against which both the typed and the stored values are
    // compared, so it has to remain the one that seeded the form.
    mutationFn: async (form: ResourceForm, latest) =>
      saveLearningResource(resource.id, latest ? await joinEdits(resourceFormOf(resource), form, latest) : form),
    invalidates: afterResourceChange,
    successText: 'Learning resource saved.',
    once: true,
  })

  return (
    <FormDialog
      title={resource.id ? 'Edit learning resource' : 'Share learning resource'}
      submitLabel="Save resource"
      submitDisabled={!isComplete}
      action={save}
      failureText="Unable to save learning resource."
      onSubmit={handleSubmit((form) => save.run(form, { onSuccess: onClose }))}
      onClose={onClose}
    >
      <FormSearchSelect control={control} name="asset_id" label="Library asset" options={assetOptions} />
      <FormText control={control} name="title_override" label="Title override" />
      <DescriptionField control={control} name="description_override" label="Description override" />
      <CategoryField control={control} name="category" categories={categories} />
      <Divider />
      <Loaded query={list} what="departments and employees" rows={3}>
        {({ context }) => (
          <AudienceFields
            control={control}
            saved={resource}
            departments={context?.departments}
            employees={context?.employees}
          />
        )}
      </Loaded>
      <Row>
        <FormSwitch control={control} name="is_published" label="Published" />
        <FormSwitch control={control} name="is_archived" label="Archived" />
      </Row>
    </FormDialog>
  )
}

interface AudienceProps extends AudienceChoices {
  control: Control<ResourceForm>
  /**
   * Passed on to the picker with the choices; the current selection is taken from the form
   * instead.
   */
  saved: Partial<LearningResource>
}

/**
 * Connects one picker to two form fields, so departments and employees are registered and changed
 * separately.
 */
function AudienceFields({ control, ...choices }: AudienceProps) {
  const departments = useController({ control, name: 'department_ids' }).field
  const employees = useController({ control, name: 'employee_ids' }).field
  // A change is expected to carry one of the two id lists. Clearing the departments still reaches
  // the right field, because an empty array is truthy; if both lists came at once, just the
  // departments would be stored.
  return (
    <Section
      title="Audience"
      description="Choose departments for broad sharing. Add individual employees only when they need this resource separately."
    >
      <AudiencePicker
        {...choices}
        texts={AUDIENCE_TEXTS}
        value={{ department_ids: departments.value, employee_ids: employees.value }}
        onChange={({ department_ids, employee_ids }) =>
          department_ids ? departments.onChange(department_ids) : employees.onChange(employee_ids)
        }
      />
      <Note>
        Selected audience: {departments.value.length} department(s), {employees.value.length} individual employee(s).
      </Note>
    </Section>
  )
}
