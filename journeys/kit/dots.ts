/** One dot for each run: what came of it is told by `npm run faults`. */
export default class Dots {
  onTestEnd = () => void process.stdout.write('.');
  onEnd = () => void process.stdout.write('\n');
}
