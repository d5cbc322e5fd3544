import { runInNewContext } from 'node:vm';
import { partnerScript } from './partnerScript';

const script = partnerScript({
  origin: 'https://support.example',
  variables: { message: 'Ana "; window.stolen = true; //\u2028</script>', skipChatLayer: true },
});

function openAt(origin: string) {
  const window: Record<string, unknown> = { location: { origin } };
  runInNewContext(script, { window });
  return window;
}

it('passes texts unchanged, whatever characters they contain', () => {
  expect(openAt('https://support.example')).toMatchObject({
    message: 'Ana "; window.stolen = true; //\u2028</script>',
    skipChatLayer: true,
  });
  expect(openAt('https://support.example')).not.toHaveProperty('stolen');
  expect(script).not.toContain('\u2028');
});

it('passes nothing to a page of another origin', () => {
  expect(Object.keys(openAt('https://elsewhere.example'))).toEqual(['location']);
});
