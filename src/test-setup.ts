import 'zone.js';
import { loadTexts } from './services/common/translate/translations';

// The tests read the texts that citizens read.
beforeAll(loadTexts);
