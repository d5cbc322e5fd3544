import { ThemePalette } from '@/core/brand';

type Plan = {
  language: string;
  /** The two lines of the title. The second one stands between two stars. */
  headings: [string, string];
  answers: { question: string; answer: string }[];
};

const entities: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

/** Escapes the text of the patient, so that the page does not read it as HTML. */
const escapeHtml = (text: string) =>
  text.replace(/[&<>"']/g, (character) => entities[character] ?? character);

/** The corners of a star with twelve points. Its outer and inner corners alternate. */
const starCorners = Array.from({ length: 24 }, (_, index) => {
  const radius = index % 2 ? 6.4 : 16;
  const angle = (index * Math.PI) / 12;
  return `${(16.5 + radius * Math.sin(angle)).toFixed(2)},${(16 - radius * Math.cos(angle)).toFixed(2)}`;
});

const star = `<svg width="33" height="32" viewBox="0 0 33 32" aria-hidden="true"><polygon points="${starCorners.join(' ')}" fill="#FF646E"/></svg>`;

// The box of an answer grows with its text. Browsers print backgrounds only with `print-color-adjust: exact`.
const style = `
  @page { margin: 0 }
  html, body { background: ${ThemePalette.primary400}; -webkit-print-color-adjust: exact; print-color-adjust: exact }
  body { margin: 20px; color: #fff; font-family: Lato, sans-serif }
  h1 { margin: 0; text-align: center; font-style: normal }
  .individual { display: flex; align-items: center; justify-content: center }
  .individual h1 { margin: -5px 10px 0 }
  section { padding-top: 20px; break-inside: avoid }
  h2 { margin: 0 0 8px; font-size: 18px; font-weight: 400; text-align: left; break-after: avoid }
  p {
    box-sizing: border-box; min-height: 60px; margin: 0; padding: 8px; border-radius: 4px;
    background: #fff; color: #27272e; white-space: pre-wrap; overflow-wrap: anywhere;
    -webkit-box-decoration-break: clone; box-decoration-break: clone
  }`;

/** The development plan as a page that can be printed. */
export function planDocument({ language, headings: [plan, individual], answers }: Plan): string {
  const sections = answers.map(
    ({ question, answer }) =>
      `<section><h2>${escapeHtml(question)}</h2><p>${escapeHtml(answer)}</p></section>`,
  );
  return `<!doctype html>
<html lang="${language}">
<head><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${escapeHtml(`${plan} ${individual}`)}</title><style>${style}</style></head>
<body><main><h1>${escapeHtml(plan)}</h1>
<div class="individual">${star}<h1>${escapeHtml(individual)}</h1>${star}</div>
${sections.join('\n')}</main></body>
</html>`;
}
