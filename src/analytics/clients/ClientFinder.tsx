/*
 * Lets a manager narrow the clients by department or employee and pick one by name, e-mail or
 * phone. Clients and bookings are loaded in full and joined into an index for the date range; each
 * keystroke then searches that index in memory without a request. A pick is kept here for the
 * field and handed to the page, which decides through `client` whether the field still shows it.
 */
import Autocomplete from '@mui/material/Autocomplete'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import LinearProgress from '@mui/material/LinearProgress'
import TextField from '@mui/material/TextField'
import { useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { NO_VALUE } from '@/core/format'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { departmentsQuery } from '@/manager/shared/departmentsQuery'
import { DepartmentSelect, EmployeeSelect, EVERYBODY } from '@/manager/shared/StaffFilter'
import { clientsQuery } from '@/services/shared/clientsQuery'
import { managerBookingsQuery } from '@/services/shared/managerBookingsApi'
import type { ClientWindow } from './clientAnalytics'
import { buildClientIndex, type ClientFinderEntry, findClients } from './clientIndex'

/**
 * Falls back to the number for an empty name too: "Client #12".
 */
const nameOf = ({ id, full_name }: ClientFinderEntry) => full_name || `Client #${id}`

interface Props {
  range: ClientWindow
  /** What the page shows; nothing once its selection was cleared. */
  client: ClientFinderEntry | null
  onSelect: (client: ClientFinderEntry) => void
}

export function ClientFinder({ range: { from, to, tz }, client: selected, onSelect }: Props) {
  // Department and employee are held together, because choosing another department drops the
  // employee, who may not belong to it.
  const [staff, setStaff] = useState(EVERYBODY)
  const [includeArchived, setIncludeArchived] = useState(false)
  // Picking a client also writes the client's name here, since Autocomplete reports that through
  // onInputChange too.
  const [search, setSearch] = useState('')
  // Shown only while the page has a client. Once the page clears its selection the field empties,
  // though this still holds the last pick.
  const [chosen, setChosen] = useState<ClientFinderEntry | null>(null)
  const departments = useQuery(departmentsQuery).data
  const clients = useQuery(clientsQuery)
  const bookings = useQuery(managerBookingsQuery)
  // Building goes through all clients and bookings, so it is repeated only for new data or another
  // range. Missing data counts as empty lists, so the finder works before both have arrived.
  const index = useMemo(
    () => buildClientIndex(clients.data ?? [], bookings.data?.bookings ?? [], { from, to }),
    [clients.data, bookings.data, from, to],
  )

  // isFetching is also true for a reload with data already on the screen, so the progress bar
  // shows for Refresh as well.
  const isLoading = clients.isFetching || bookings.isFetching
  // Both are reloaded together, as the index is made from the two; the retry in the failure alert
  // uses this too.
  const reload = () => Promise.all([clients.refetch(), bookings.refetch()])
  // Until the departments have loaded, or if the ID is not among them, this gives "Dept #4".
  const departmentName = (id: number) => departments?.find((one) => one.id === id)?.name || `Dept #${id}`
  // At most two names, then the number of the rest: four departments give two names and "+2",
  // exactly two give no count.
  const placesOf = ({ department_ids: ids }: ClientFinderEntry) => [
    ...ids.slice(0, 2).map(departmentName),
    ...(ids.length > 2 ? [`+${ids.length - 2}`] : []),
  ]

  // Resets only the finder. The switch for archived employees stays, and the page keeps its
  // client, because onSelect is not called.
  function clear() {
    setStaff(EVERYBODY)
    setSearch('')
    setChosen(null)
  }

  // The options come from findClients already matched, so filterOptions passes them through.
  // Autocomplete's own filter compares the label alone and would drop clients found by e-mail or
  // phone.
  return (
    <Section title="Find a Client" description="Scope by Department/Employee, then search by name/email/phone.">
      <FilterBar
        actions={
          <>
            <Button onClick={clear}>Clear</Button>
            <Button variant="outlined" onClick={reload}>
              Refresh
            </Button>
          </>
        }
      >
        <DepartmentSelect
          emptyLabel="All Departments"
          value={staff.departmentId}
          onChange={(departmentId) => setStaff({ departmentId, employeeId: null })}
        />
        <EmployeeSelect
          placeholder="All Employees"
          helperText={staff.departmentId ? `In ${departmentName(staff.departmentId)}` : 'Optional'}
          departmentId={staff.departmentId}
          includeArchived={includeArchived}
          value={staff.employeeId}
          onChange={(employeeId) => setStaff({ ...staff, employeeId })}
        />
        <SwitchField label="Show archived employees" value={includeArchived} onChange={setIncludeArchived} />
      </FilterBar>
      <Autocomplete
        sx={{ maxWidth: 640 }}
        options={findClients(index, staff, search)}
        filterOptions={(options) => options}
        getOptionLabel={nameOf}
        getOptionKey={({ id }) => id}
        isOptionEqualToValue={(a, b) => a.id === b.id}
        loading={isLoading}
        loadingText="Loading…"
        noOptionsText="No matching clients"
        value={selected && chosen}
        inputValue={search}
        onInputChange={(_event, text) => setSearch(text)}
        onChange={(_event, client) => {
          // Emptying the field reports null, which clears the pick here but is not passed on, as
          // onSelect takes only a client.
          setChosen(client)
          if (client) onSelect(client)
        }}
        renderInput={(input) => <TextField {...input} label="Search client (name, email, phone)" />}
        // Plain elements: a hundred of them are drawn at every keystroke.
        renderOption={({ key, ...item }, client) => (
          <li key={key} {...item}>
            <span style={{ flex: 1 }}>
              {nameOf(client)}
              <small style={{ display: 'block' }}>{client.email || client.phone || NO_VALUE}</small>
            </span>
            <small>{placesOf(client).join(' · ')}</small>
          </li>
        )}
      />
      <Box sx={{ height: 4 }}>{isLoading && <LinearProgress aria-label="Loading clients" />}</Box>
      <FailureAlert
        error={clients.error ?? bookings.error}
        fallback="Failed to load clients/bookings."
        onRetry={reload}
      />
      <Muted variant="caption">{`Scoped to ${from} → ${to} (${tz}). Change the range at the top of Enterprise Analytics.`}</Muted>
    </Section>
  )
}
