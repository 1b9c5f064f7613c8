/*
 * Runs the sandbox's own specs in plain Node, without a DOM.
 */
import { defineConfig } from 'vitest/config';

export default defineConfig({ test: { environment: 'node', include: ['sandbox/**/*.spec.ts'] } });
