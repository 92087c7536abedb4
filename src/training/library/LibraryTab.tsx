/*
 * Shows the library's assets as cards under a filter bar, with dialogs for preview and upload.
 * Filters and lists come from `admin`, shared through the tab's props, while the two dialog
 * targets are local state. Applied filters are combined with the search text still being typed,
 * and that view is checked again against the loaded cards. Editing and creating are both handed
 * back to `admin.editAsset`.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { matchesSearch } from '@/core/search'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { AddButton, CategoryFilter, ListSearch, RefreshListButton } from '../admin/listControls'
import { PagedRecords } from '../admin/PagedRecords'
import type { TabProps } from '../admin/useTrainingAdmin'
import { ASSET_TYPE_LABELS, type TrainingAsset } from '../content/asset'
import { AssetPreviewDialog } from './AssetPreviewDialog'
import { DocumentUploadDialog } from './DocumentUploadDialog'
import { TrainingAssetCard } from './TrainingAssetCard'

/**
 * The entry with the blank key stands for no type filter; `passes` lets every type through for it.
 */
const TYPE_OPTIONS = optionsOf({ '': 'All assets', ...ASSET_TYPE_LABELS })

/**
 * Derived from the tab's props, so a change to the shared filters shows up here as a type error.
 */
type Filters = TabProps['admin']['libraryFilters']['sent']

/**
 * An asset must meet all four conditions. `is_active` is made a boolean first, so an asset without
 * the flag counts as archived: for the status "archived" both sides are false and it passes. A
 * blank type or category accepts everything.
 */
function passes(asset: TrainingAsset, { status, asset_type, category, search }: Filters): boolean {
  return (
    Boolean(asset.is_active) === (status === 'active') &&
    (!asset_type || asset.asset_type === asset_type) &&
    (!category || asset.category === category) &&
    matchesSearch(search, asset.title, asset.description, asset.category, asset.external_url, asset.file_name)
  )
}

/**
 * The archive has its own text whatever else is filtered, because the advice to create an asset
 * would not fill it. Otherwise a category or search decides between "no match" and "none yet".
 */
function emptyTextOf({ status, category, search }: Filters): string {
  if (status === 'archived')
    return 'No archived assets match this view. Archive an active asset when you want it removed from normal use but kept for history.'
  return category || search
    ? 'No assets match these filters. Try another category, clear search, or create a new asset.'
    : 'No training assets yet. Start with an external video link or a private document asset.'
}

export function LibraryTab({ admin }: TabProps) {
  const { libraryFilters: filter, lists, editAsset } = admin
  // Null means that the dialog is closed. While open, it works with the asset object as it was
  // when its button was pressed.
  const [previewed, setPreviewed] = useState<TrainingAsset | null>(null)
  const [uploadTarget, setUploadTarget] = useState<TrainingAsset | null>(null)
  // What is being typed narrows the loaded cards at once.
  const view = { ...filter.sent, search: filter.typed }
  const showsArchive = view.status === 'archived'

  // The status button flips between the two views, and each control applies only the filter it
  // owns. `editAsset({})` passes an asset without an id, which makes the editor create one. The
  // cards get the state setters themselves: React keeps those the same between renders, so they
  // never defeat the card's `memo`.
  return (
    <>
      <FilterBar
        actions={
          <>
            <Button
              color="warning"
              variant={showsArchive ? 'contained' : 'outlined'}
              onClick={() => filter.apply({ status: showsArchive ? 'active' : 'archived' })}
            >
              {showsArchive ? 'Back to active' : 'View archived'}
            </Button>
            <RefreshListButton list={lists.assets} filter={filter} />
          </>
        }
      >
        <AddButton
          hint="Create an external video link, private document, or future-gated hosted video asset."
          onClick={() => editAsset({})}
        >
          Add asset
        </AddButton>
        <ListSearch list={lists.assets} filter={filter} />
        <SelectField<string>
          label="Type"
          options={TYPE_OPTIONS}
          value={view.asset_type}
          onChange={(asset_type) => filter.apply({ asset_type })}
        />
        <CategoryFilter admin={admin} />
      </FilterBar>
      <PagedRecords<'assets'>
        list={lists.assets}
        what="assets"
        emptyText={emptyTextOf(view)}
        shows={(asset) => passes(asset, view)}
      >
        {(assets) => (
          <AutoGrid min={330} keepEmpty>
            {assets.map((asset) => (
              <TrainingAssetCard
                key={asset.id}
                asset={asset}
                onEdit={editAsset}
                onUpload={setUploadTarget}
                onPreview={setPreviewed}
              />
            ))}
          </AutoGrid>
        )}
      </PagedRecords>
      {previewed && <AssetPreviewDialog asset={previewed} onClose={() => setPreviewed(null)} />}
      {uploadTarget && (
        <DocumentUploadDialog
          asset={uploadTarget}
          limits={admin.limits}
          onUploaded={admin.watchScans}
          onClose={() => setUploadTarget(null)}
        />
      )}
    </>
  )
}
