import 'zone.js';
import { loadTexts } from './services/common/translate/translations';

// What the tests' document doesn't have. Names of fields need no escaping.
vi.stubGlobal('CSS', { escape: (name: string) => name });
Element.prototype.scrollIntoView = () => undefined;

// The tests read the texts that citizens read.
beforeAll(loadTexts);

// What the app logs would bury what the tests say.
beforeAll(() => (['log', 'info', 'warn', 'error'] as const).forEach((level) =>
  vi.spyOn(console, level).mockImplementation(() => undefined)));

// The limit is for what never ends: filling a whole database may take its time on a busy machine.
vi.setConfig({ testTimeout: 300_000, hookTimeout: 300_000 });
