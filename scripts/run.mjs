import { spawn } from 'node:child_process';
import { root } from './install.mjs';

/** Runs a command to its end. Collects its output, so that it can be shown in one piece. */
export const run = (command, args, env = {}) =>
  new Promise((resolve) => {
    const output = [];
    const child = spawn(command, args, {
      cwd: root,
      env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1', FORCE_COLOR: '0', ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    child.stdout.on('data', (text) => output.push(text));
    child.stderr.on('data', (text) => output.push(text));
    child.on('close', (code) => resolve({ isGood: code === 0, output: Buffer.concat(output).toString() }));
  });
