const NEAR = 0.6;

/** Neighbours among the letters, without accents and in whatever order: "Perú" gives " p", "ep", "er", "ru". */
function pairsOf(text: string): string[] {
  const plain = ` ${text.trim()}`.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
  return Array.from(plain.slice(1), (letter, before) =>
    [plain[before], letter].toSorted().join(''),
  );
}

/** The rows whose name looks like what was typed, misspelt or not; the closest come first. */
export function closestFirst<Row extends { name: string }>(
  rows: readonly Row[],
  typed: string,
): readonly Row[] {
  const wanted = pairsOf(typed);
  if (!wanted.length) return rows;
  const likeness = ({ name }: Row) => {
    const pairs = new Set(pairsOf(name));
    return wanted.filter((pair) => pairs.has(pair)).length / wanted.length;
  };
  return rows
    .map((row) => ({ row, likeness: likeness(row) }))
    .filter((found) => found.likeness >= NEAR)
    .toSorted((a, b) => b.likeness - a.likeness)
    .map(({ row }) => row);
}
