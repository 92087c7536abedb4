// Imports run one way: core <- areas <- app. An area imports core, itself and other areas' shared/ folders.
export default {
  forbidden: [
    {
      name: 'core-knows-no-area',
      severity: 'error',
      from: { path: '^src/core/' },
      to: { path: '^src/(?!core/)' },
    },
    {
      name: 'areas-do-not-import-app',
      severity: 'error',
      from: { path: '^src/(?!app/|core/)' },
      to: { path: '^src/app/' },
    },
    {
      name: 'areas-meet-through-shared',
      severity: 'error',
      from: { path: '^src/(?!app/|core/)([^/]+)/' },
      to: { path: '^src/(?!app/|core/)[^/]+/(?!shared/)', pathNot: '^src/$1/' },
    },
    { name: 'no-circles', severity: 'error', from: {}, to: { circular: true } },
    {
      name: 'no-sandbox-in-the-application',
      severity: 'error',
      from: { path: '^src/' },
      to: { path: '^(sandbox|journeys|scripts)/' },
    },
  ],
  options: {
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '\\.test\\.tsx?$|^src/testing/' },
    enhancedResolveOptions: { exportsFields: ['exports'], conditionNames: ['import', 'types', 'default'] },
  },
}
