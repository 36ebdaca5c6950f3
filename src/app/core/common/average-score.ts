/** In whole stars, halves rounded up. What has not been rated doesn't count. */
export function averageScore(scores: readonly (number | undefined)[]): number {
  const given = scores.filter((score) => score !== undefined && score > 0) as number[];
  return given.length ? Math.round(given.reduce((sum, score) => sum + score, 0) / given.length) : 0;
}
