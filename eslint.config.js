import angular from 'angular-eslint';
import tseslint from 'typescript-eslint';

/** The floors of the house, from the top: each may know those below it, never one above. */
const FLOORS = [['app'], ['pages'], ['components'], ['services'], ['platform'], ['model', 'config', 'common']];

const walls = FLOORS.flatMap((floor, i) => floor.map((folder) => ({
  files: [`src/${folder}/**/*.ts`],
  rules: {
    'no-restricted-imports': ['error', {
      patterns: [
        ...(i ? [{
          regex: `^(\\.\\./)+(${FLOORS.slice(0, i).flat().join('|')})/`,
          message: `${folder} stands below that floor and may not know it`,
        }] : []),
      ],
    }],
  },
})));

export default tseslint.config(
  { ignores: ['dist/', '.angular/', 'node_modules/', 'public/', 'test-results/', 'playwright-report/'] },
  {
    files: ['**/*.ts'],
    extends: [...tseslint.configs.recommended, ...tseslint.configs.stylistic],
    languageOptions: { parserOptions: { project: ['tsconfig.*.json', 'sandbox/tsconfig.json'], tsconfigRootDir: import.meta.dirname } },
    rules: {
      'no-console': 'error',
      '@typescript-eslint/no-floating-promises': 'error',
      eqeqeq: ['error', 'always'],
      'max-len': ['error', { code: 120, ignoreUrls: true, ignoreStrings: true, ignoreTemplateLiterals: true }],
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_' }],
    },
  },
  {
    files: ['src/**/*.ts'],
    extends: [...angular.configs.tsRecommended],
    processor: angular.processInlineTemplates,
    rules: {
      // Names of pages and services are those by which the local database knows them.
      '@angular-eslint/component-class-suffix': 'off',
      '@angular-eslint/directive-class-suffix': 'off',
    },
  },
  {
    files: ['src/**/*.html'],
    extends: [...angular.configs.templateRecommended, ...angular.configs.templateAccessibility],
    // Inputs stand in the label of their field through content projection, which the rule can't see.
    rules: { '@angular-eslint/template/label-has-associated-control': 'off' },
  },
  { files: ['sandbox/**/*.ts', 'scripts/**', 'e2e/**/*.ts'], rules: { 'no-console': 'off' } },
  ...walls,
);
