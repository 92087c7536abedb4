/*
 * The manager's page for services: a filtered table with dialogs for editing, images, deletion,
 * packages and categories, and a warning about services that nobody can give. useServiceList
 * supplies both the full and the filtered services, and the filter with its categories. Row
 * actions and the add button set `opened`, while the toolbar sets `tool`; the two are independent,
 * so a tool can open over a service's editor. Closing a dialog clears just its own state.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import DialogContentText from '@mui/material/DialogContentText'
import { useQuery } from '@tanstack/react-query'
import { Suspense, useState } from 'react'
import { listed } from '@/core/i18n/listed'
import { localizedDollars } from '@/core/i18n/localizedMoney'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { assignmentTexts } from '@/core/i18n/resources/en/manager.assignments'
import { catalogTexts } from '@/core/i18n/resources/en/manager.catalog'
import { packageTexts } from '@/core/i18n/resources/en/manager.packages'
import { serviceTexts } from '@/core/i18n/resources/en/manager.service'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { currencySign } from '@/core/money/formatMoney'
import { HelpButton } from '@/core/ui/dialogs/HelpDrawer'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SelectField } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { serviceAssignmentsQuery } from '../common/serviceAssignment'
import { newService, type Service, UNCATEGORIZED } from '../shared/catalog'
import { catalogApi } from '../shared/catalogApi'
import { ImagesDialog } from '../shared/ImagesDialog'
import { ManageCategoriesDialog } from '../shared/ManageCategoriesDialog'
import { AssignmentEditor } from './AssignmentEditor'
import { imageWrites, serviceCategoriesApi, serviceWrites } from './catalogWrites'
import { PackagesDialog } from './PackagesDialog'
import { packagesQuery, useEndedPackages } from './packages'
import { actionsColumn, DeleteQuestion, type Opened } from './parts'
import { ServiceEditor } from './ServiceEditor'
import { useServiceList } from './useServiceList'

/**
 * Wraps the same content for use as a page of its own; ServiceManagement can also be placed inside
 * another layout.
 */
export const ServiceManagementPage = () => (
  <StandalonePage>
    <ServiceManagement />
  </StandalonePage>
)

/**
 * The staff filter for the editor opened from the warning: no department chosen and archived
 * employees left out, in line with how the warning counts.
 */
const EVERYBODY_ACTIVE = { departmentId: null, includeArchived: false }

/** Without an employee who gives it, a service is on the site and cannot be booked. */
function Unassigned({ services }: { services: Service[] }) {
  // The warning looks at active employees only, so a service can be named here although the
  // assignments table has a row for it.
  const { unassigned: texts } = useTexts(serviceTexts)
  const { data: assignments } = useQuery(serviceAssignmentsQuery)
  // Whoever is archived keeps their services, and gives none.
  const { data: staff } = useQuery(employeesQuery({ activeOnly: true }))
  // Kept apart from the warning's own condition: the editor stays mounted even if the list of
  // services runs empty while it is open.
  const [isAssigning, setIsAssigning] = useState(false)
  // Empty until the staff have loaded, which is why `left` waits for them.
  const active = new Set(staff?.map(({ id }) => id))
  // Collects the ids of services with at least one active employee. An assignment that does not
  // count may add false or undefined, which equals no real id. If service 4 is given only by
  // employee 7 and 7 is archived, the entry is false and 4 ends up in `left`.
  const given = new Set(
    assignments?.map(({ recruiter, service }) => recruiter && active.has(recruiter.id) && service?.id),
  )
  // Waits for both queries. With either one missing, `given` would hold no service and the warning
  // would name them all for a moment.
  const left = assignments && staff ? services.filter(({ id }) => !given.has(id)) : []
  return (
    <>
      {left.length > 0 && (
        <Alert
          severity="warning"
          action={
            <Button color="inherit" size="small" onClick={() => setIsAssigning(true)}>
              {texts.assign}
            </Button>
          }
        >
          {fill(texts.text, { names: listed(left.map(({ name }) => name)) })}
        </Alert>
      )}
      <Suspense>
        {isAssigning && (
          <AssignmentEditor
            assignment={{ id: 0 }}
            serviceIds={left.map(({ id }) => Number(id))}
            staff={EVERYBODY_ACTIVE}
            onClose={() => setIsAssigning(false)}
          />
        )}
      </Suspense>
    </>
  )
}

/**
 * Stands inside the delete question to say what the deletion means for packages. The query is read
 * here too, so that a failed load shows an alert with a retry and is not mistaken for a service
 * without packages.
 */
function EndedPackages({ service }: { service: Service }) {
  const { loadFailed } = useTexts(packageTexts)
  const packages = useQuery(packagesQuery)
  const ended = useEndedPackages(service)
  return (
    <>
      <FailureAlert of={packages} fallback={loadFailed} onRetry={packages.refetch} />
      <DialogContentText>{ended}</DialogContentText>
    </>
  )
}

export function ServiceManagement() {
  const { title, buttons, table, columns: heads, dialog, help, images, messages } = useTexts(serviceTexts)
  const catalog = useTexts(catalogTexts)
  const { categories: categoryWords } = catalog
  const { single } = useTexts(assignmentTexts)
  const { close } = useReadyTexts(kitTexts)
  // `all` goes to the warning and the packages dialog, so neither loses services that the filter
  // hides. `shown` is the filtered result with its loading state, and feeds the table.
  const { all, shown, filter, setFilter, categories, followCategory } = useServiceList()
  // Holds the step together with its row, so the editor, the images and the delete question
  // exclude one another. The add button opens the edit step with newService, which takes the
  // editor down its path for adding.
  const [opened, open] = useState<Opened<Service>>()
  // Separate from `opened`, because the editor's own button opens the packages while the editor
  // stays in place with its unsaved input.
  const [tool, setTool] = useState<'packages' | 'categories'>()
  const onClose = () => open(undefined)

  // Anything but 'group', a missing mode included, is treated as one-to-one.
  const isGroup = ({ booking_mode }: Service) => booking_mode === 'group'
  const columns: Column<Service>[] = [
    { label: heads.name, cell: ({ name }) => name, sortBy: ({ name }) => name },
    {
      label: catalog.category.label,
      cell: ({ category }) => category || categoryWords.uncategorized,
      // Sorts by the stored category and not by the word shown for an empty one, so services
      // without a category are not placed under that word's first letter.
      sortBy: ({ category }) => category,
    },
    { label: heads.duration, numeric: true, cell: ({ duration }) => duration, sortBy: ({ duration }) => duration },
    {
      label: heads.mode,
      cell: (row) => (isGroup(row) ? table.group : single),
      sortBy: ({ booking_mode }) => booking_mode,
    },
    {
      label: heads.capacity,
      numeric: true,
      // A group service without a capacity shows 1, the same value its editor starts with.
      cell: (row) => (isGroup(row) ? row.default_capacity || 1 : '-'),
      // A one-to-one service sorts as null even if it has a number stored, in keeping with the
      // dash it shows. A group of 8 sorts as 8.
      sortBy: (row) => (isGroup(row) ? row.default_capacity : null),
    },
    {
      label: fill(heads.price, { sign: currencySign() }),
      numeric: true,
      // The formatted amount is for reading; sorting uses the number, so 90 stays below 100.
      cell: ({ base_price }) => localizedDollars(base_price),
      sortBy: ({ base_price }) => base_price,
    },
    actionsColumn(catalog, ({ name }) => name, open, ['images', 'edit', 'delete']),
  ]
  // An empty value stands for all services, and UNCATEGORIZED for those without a category. The
  // others use the category's name as their value, so a rename would leave the filter on a name
  // that is gone; the categories dialog reports such moves to followCategory.
  const filters = [
    { value: '', label: categoryWords.all },
    { value: UNCATEGORIZED, label: categoryWords.uncategorized },
    ...categories.map(({ name }) => ({ value: name, label: name })),
  ]
  // The spread comes first, so the five texts named here win over any of the same name in
  // `images`. Upload and removal share one success text, since both count as a change to the
  // service.
  const imageTexts = {
    ...images,
    loadFailed: messages.loadError,
    uploaded: messages.updated,
    uploadFailed: catalog.saveFailed,
    removed: messages.updated,
    removeFailed: catalog.deleteFailed,
  }

  // The service dialogs and the tools have a Suspense boundary each. While a tool's code or texts
  // are loading, just its own boundary waits, and an editor that is already open stays visible. In
  // the delete question, a booking is matched by its service_id, or by the id of its nested
  // service where the first is missing.
  return (
    <WorkspacePageHero
      title={title}
      headerActions={
        <HelpButton
          variant="outlined"
          title={help.title}
          subtitle={help.intro}
          closeText={close}
          sections={help.sections}
        />
      }
      contentSx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 2 }}
    >
      <FilterBar
        actions={
          <>
            <Button variant="outlined" onClick={() => setTool('categories')}>
              {categoryWords.manage}
            </Button>
            <Button variant="outlined" onClick={() => setTool('packages')}>
              {buttons.packages}
            </Button>
            <Button variant="contained" onClick={() => open({ step: 'edit', row: newService })}>
              {buttons.add}
            </Button>
          </>
        }
      >
        <SelectField label={catalog.category.label} options={filters} value={filter} onChange={setFilter} />
      </FilterBar>
      <Unassigned services={all} />
      <DataTable
        label={catalog.services}
        columns={columns}
        rows={shown.data}
        query={shown}
        failureText={messages.loadError}
        emptyText={table.empty}
        pageSize={10}
        filters={filter}
        pager={{ pageSizes: [10, 25, 50] }}
      />
      <Suspense>
        {opened?.step === 'edit' && (
          <ServiceEditor
            service={opened.row}
            categories={categories}
            onPackages={() => setTool('packages')}
            onClose={onClose}
          />
        )}
        {opened?.step === 'images' && (
          <ImagesDialog
            texts={imageTexts}
            queryKey={['service-images', opened.row.id]}
            load={() => catalogApi.service(Number(opened.row.id))}
            {...imageWrites(serviceWrites.one(opened.row.id), '/booking/service-images')}
            onClose={onClose}
          />
        )}
        {opened?.step === 'delete' && (
          <DeleteQuestion
            question={dialog.confirmDelete}
            name={opened.row.name}
            remove={() => serviceWrites.remove(opened.row.id)}
            successText={messages.deleted}
            isBookedFor={({ service_id, service }) => (service_id ?? service?.id) === opened.row.id}
            onClose={onClose}
          >
            <EndedPackages service={opened.row} />
          </DeleteQuestion>
        )}
      </Suspense>
      {/* The packages also open over a service's editor. */}
      <Suspense>
        {tool === 'packages' && (
          <PackagesDialog services={all} listed={shown.data ?? []} onClose={() => setTool(undefined)} />
        )}
        {tool === 'categories' && (
          <ManageCategoriesDialog
            categories={categories}
            loading={shown.isLoading}
            item="service"
            api={serviceCategoriesApi}
            onMoved={followCategory}
            onClose={() => setTool(undefined)}
          />
        )}
      </Suspense>
    </WorkspacePageHero>
  )
}
