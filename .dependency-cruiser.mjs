/** The floors of the house: a file imports from its own floor and from those above it in this list. */
const floors = [
  ['vocabulary', '^src/app/core/common/'],
  ['api', '^src/app/api/'],
  ['design system', '^src/app/design-system/'],
  ['core', '^src/app/core/(?!common/)'],
  ['domain', '^src/app/domain/'],
  ['shared', '^src/app/shared/'],
  ['features', '^src/app/(start|candidate|customer|timesheets|messaging)/'],
  ['app', '^src/(main|app/app)[^/]*$'],
];

const below = floors.slice(0, -1).map(([name, path], index) => ({
  name: `${name}: imports nothing from below`,
  severity: 'error',
  // The types of what screens take may name everything: at run time nothing of them is left.
  from: { path, pathNot: ['\\.spec\\.ts$', '/nav-data\\.ts$'] },
  to: { path: floors.slice(index + 1).map(([, lower]) => lower) },
}));

export default {
  forbidden: [
    ...below,
    {
      name: 'no circles',
      severity: 'error',
      from: {},
      to: { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] } },
    },
    {
      name: 'a feature leaves other features alone',
      severity: 'error',
      from: { path: '^src/app/(start|candidate|customer|timesheets|messaging)/' },
      to: { path: '^src/app/(start|candidate|customer|timesheets|messaging)/', pathNot: '^src/app/$1/' },
    },
    {
      name: 'an area leaves other areas alone: it opens them by their doors',
      severity: 'error',
      // The gallery shows parts of all areas.
      from: { path: '^src/app/(customer|candidate)/([^/]+)/', pathNot: '-module\\.ts$|\\.spec\\.ts$|/gallery/' },
      to: { path: '^src/app/$1/', pathNot: ['^src/app/$1/$2/', '^src/app/$1/shared/'] },
    },
    {
      name: 'the vocabulary needs no framework',
      severity: 'error',
      from: { path: '^src/app/core/common/', pathNot: '\\.spec\\.ts$' },
      to: { path: 'node_modules/(@angular|@ionic|@capacitor|rxjs)' },
    },
    {
      name: 'the app knows nothing of the sandbox',
      severity: 'error',
      from: { path: '^src/', pathNot: '\\.spec\\.ts$' },
      to: { path: '^(sandbox|e2e|scripts)/' },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: {
      exportsFields: ['exports'],
      conditionNames: ['import', 'require', 'node', 'default', 'types'],
    },
  },
};
