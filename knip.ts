import type { KnipConfig } from 'knip';

/** What nobody asks for goes, except where something is whole on purpose. */
export default {
  entry: ['scripts/*.{mjs,ts}', 'bench/measure.ts', '{src,sandbox}/**/*.spec.ts'],
  project: ['src/**/*.ts', 'sandbox/**/*.ts', 'e2e/**/*.ts', 'scripts/**/*.{ts,mjs}', 'bench/*.ts'],
  ignoreDependencies: [
    // Phones build them in.
    '@capacitor*/*',
    // The build reads their files.
    '@fontsource-variable/figtree',
    '@phosphor-icons/web',
    // Commands of `npm test`.
    '@angular/cli',
    'dependency-cruiser',
  ],
  ignoreBinaries: ['apt-get'],
  // Each floor has a name for imports, used or not.
  exclude: ['subpaths'],
  ignoreIssues: {
    // The client knows every operation of the backend, in every country.
    'src/app/api/**': ['files', 'exports', 'types'],
    // The words shared with the backend are all there, whichever of them a screen needs today.
    'src/app/core/common/**': ['files', 'exports', 'types', 'duplicates'],
    // The backend offers these already, and no screen shows them yet.
    'src/app/domain/{equipment/shared-equipment-service,settings/candidate-vacancy-settings-service}.ts': ['files'],
    'src/app/domain/users/user-identity*.ts': ['files'],
    // Rules and helpers that are ready for the next screen.
    'src/app/{core/transport/http-context-tokens,domain/jobs/shift-display-type}.ts': ['files'],
    'src/app/shared/{formats/value-pipes,forms/validation-patterns,phone/keyboard-service}.ts': ['files'],
    'src/app/core/{app-context/app-defaults,models/job-sheet,models/joint-committee}.ts': ['exports'],
    'src/app/design-system/showcase/showcase-tile-config.ts': ['exports'],
    'src/app/domain/{enrichment/*,jobs/job-day-mapper,jobs/requirement-codes}.ts': ['exports', 'duplicates'],
    'src/app/{shared/documents/upload/files,start/registration/steps/registration-step}.ts': ['exports'],
  },
} satisfies KnipConfig;
