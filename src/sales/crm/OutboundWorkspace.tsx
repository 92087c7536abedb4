const NO_LEADS: SalesLead[] = []

/** The day's picture of the outbound queue, its settings, and the list of leads. */
export function OutboundWorkspace({ actions, onCreateLead }: { actions: LeadActions; onCreateLead: () => void }) {
  const [filters, setFilters] = useState(FIRST_LEAD_FILTERS)
  const paging = useServerPage(25, filters)
  const query = useQuery(leadPageQuery({ ...filters, page: paging.page, per_page: paging.pageSize }))
  const { data, edition } = useLastLoaded(query.data)
  const leads = data?.leads ?? NO_LEADS
  const changeFilters = useStableCallback((changes: Partial<LeadFilters>) => setFilters({ ...filters, ...changes }))
  const failure = <FailureAlert error={query.error} fallback="Failed to load Sales CRM." onRetry={query.refetch} />

  return (
    <Stack useFlexGap spacing={2}>
      {!data && query.isPending && <LoadingRows label="Loading summary" />}
      {failure}
      {data && <CrmSummaryCards summary={data.summary} />}
      <AiSdrRunCard />
      {data && <RepProductivityPanel report={data.productivity} softCap={data.summary.soft_cap_active_assigned_leads} />}
      {data && (
        <SupervisorQueuePanel
          supervision={data.supervision}
          edition={edition}
          round={actions.round}
          isBusy={actions.isBusy}
          onOpenLead={actions.openLead}
        />
      )}
      <CallingWorkflowCard />
      <LeadImportPanel />
      <SectionCard title="Leads">
        <LeadFilterPanel filters={filters} leads={leads} onChange={changeFilters} />
        <LeadBulkActionBar actions={actions} />
        {/* Said here too: whoever filters the list has the top of the page far out of sight. */}
        {data && failure}
        {query.isPending && <LeadsLoading />}
        {!query.isPending && data && <LeadTable leads={leads} actions={actions} onCreateLead={onCreateLead} />}
        {data && data.total > 0 && (
          <Row justify="between">
            <Muted>
              Showing {leads.length} of {data.total} leads
            </Muted>
            <Pager {...paging} total={data.total} />
          </Row>
        )}
      </SectionCard>
    </Stack>
  )
}
