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
