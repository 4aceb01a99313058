/** A paragraph of rich text; `[label](address)` in it becomes a link. */
export function paragraph(text: string) {
  const markDefs: { _key: string; _type: 'link'; href: string }[] = [];
  const children = text.split(/(\[[^\]]+\]\([^)]+\))/).map((part, index) => {
    const link = /^\[([^\]]+)\]\(([^)]+)\)$/.exec(part);
    const _key = `s${index}`;
    if (!link) return { _key, _type: 'span', text: part, marks: [] };
    markDefs.push({ _key: `l${index}`, _type: 'link', href: link[2] ?? '' });
    return { _key, _type: 'span', text: link[1] ?? '', marks: [`l${index}`] };
  });
  return { _key: text.slice(0, 12), _type: 'block', style: 'normal', markDefs, children };
}

/**
 * A document's structure from its text, a line for each paragraph: "- " and "1. " begin the items
 * of lists, "## " a heading.
 */
export function richText(title: string, body: string) {
  const structure: { _key: string; _type: string; style?: string; text: unknown }[] = [
    { _key: 'title', _type: 'contentText', style: 'title', text: title },
  ];
  let blocks: object[] | undefined;
  for (const line of body.split('\n')) {
    const [, mark, text = line] = /^(##|-|\d+\.) (.*)$/.exec(line) ?? [];
    const _key = `part${structure.length}`;
    if (mark === '##') {
      structure.push({ _key, _type: 'contentText', style: 'subtitle', text });
      blocks = undefined;
      continue;
    }
    if (!blocks) {
      blocks = [];
      structure.push({ _key, _type: 'contentText', text: blocks });
    }
    const listItem = mark && (mark === '-' ? 'bullet' : 'number');
    blocks.push({ ...paragraph(text), ...(listItem && { listItem }) });
  }
  return structure;
}
