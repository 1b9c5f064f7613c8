/*
 * Starts the sandbox server on the port from PORT, or 8100, and ends with exit code 1 if the port
 * is unusable.
 */
import { startServer } from './server';

const asked = process.env['PORT'] ?? '8100';
const port = Number(asked);

// Tests the text as well, because Number() would also take '1e3' or a blank PORT.
if (!/^\d+$/.test(asked) || port > 65535) {
  console.error(`PORT is "${asked}": give a number up to 65535, 0 for any free one.`);
  process.exit(1);
}

startServer({ port }).then(
  // "--check" only finds out whether the port can be had.
  (server) => process.argv.includes('--check') ? server.close() : console.log(`Tovira is at ${server.address}`),
  (error: NodeJS.ErrnoException) => {
    console.error(error.code === 'EADDRINUSE'
      ? `Port ${port} is in use: stop the program that has it, or choose another with PORT=8200 npm start.`
      : `The server could not start: ${error.message}`);
    process.exit(1);
  },
);
