import angular from 'angular-eslint';
import tseslint from 'typescript-eslint';

const componentState =
  "ClassDeclaration:has(Decorator[expression.callee.name='Component']) > ClassBody > PropertyDefinition" +
  ":not([readonly=true]):not([accessibility='private']):not([static=true]):not([key.type='PrivateIdentifier'])";

export default tseslint.config(
  { ignores: ['dist/', 'apps/', '.angular/', '.generated/', 'bench/empty/', 'playwright-report/', 'test-results/'] },
  {
    files: ['**/*.ts'],
    extends: [...tseslint.configs.recommended, ...tseslint.configs.stylistic],
    rules: {
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', varsIgnorePattern: '^_' }],
      '@typescript-eslint/no-unused-private-class-members': 'error',
      '@typescript-eslint/no-empty-function': 'off',
      '@typescript-eslint/class-literal-property-style': 'off',
      '@typescript-eslint/consistent-type-imports': ['error', { fixStyle: 'separate-type-imports' }],
      'no-restricted-imports': [
        'error',
        {
          patterns: [
            {
              regex: String.raw`^(\.\./){2}`,
              message: "What lies two folders up or more is imported by the name of its room: '#core/pages/action'.",
            },
          ],
        },
      ],
    },
  },
  {
    files: ['src/**/*.ts'],
    extends: [...angular.configs.tsRecommended],
    processor: angular.processInlineTemplates,
    rules: {
      '@angular-eslint/component-selector': [
        'error',
        { type: 'element', prefix: ['brx', 'bxs', 'tbx'], style: 'kebab-case' },
      ],
      '@angular-eslint/directive-selector': 'off',
      'no-restricted-syntax': [
        'error',
        { selector: componentState, message: 'State that a template can read is a readonly signal.' },
      ],
      '@typescript-eslint/no-restricted-imports': [
        'error',
        {
          paths: [
            {
              name: '@ionic/angular',
              allowTypeImports: true,
              message:
                'Import from the own path of a component, as @ionic/angular/ion-content: else the first download holds those of all screens.',
            },
          ],
          patterns: [
            {
              group: ['action-sheet', 'alert', 'loading', 'toast'].map((name) => `@ionic/angular/${name}-controller`),
              message: 'Those of core/feedback/overlay-controllers keep their overlays out of the first download.',
            },
          ],
        },
      ],
      'no-restricted-globals': ['error', 'event', 'name', 'status'],
      // The compiler knows which words of the language are too new, but not which ones of the browser.
      'no-restricted-properties': [
        'error',
        ...[
          { object: 'URL', property: 'parse' },
          { object: 'URL', property: 'canParse' },
          { object: 'AbortSignal', property: 'any' },
          { property: 'moveBefore' },
          { property: 'showPopover' },
          { property: 'startViewTransition' },
          { property: 'togglePopover' },
        ].map((newer) => ({ ...newer, message: 'The oldest browsers of .browserslistrc lack it.' })),
      ],
    },
  },
  {
    files: ['src/app/design-system/**/*.ts', 'src/app/shared/**/*.ts'],
    rules: {
      // Their events are named like those of the native fields that they stand for.
      '@angular-eslint/no-output-native': 'off',
      '@angular-eslint/no-output-on-prefix': 'off',
    },
  },
  {
    files: ['src/app/candidate/{applications,planning,vacancies}/**/*.ts'],
    rules: { '@angular-eslint/no-output-on-prefix': 'off' },
  },
  {
    files: ['src/**/*.html'],
    extends: [...angular.configs.templateRecommended, ...angular.configs.templateAccessibility],
    rules: { '@angular-eslint/template/no-any': 'error' },
  },
);
