/** How many kinds of things there are to do. Changed shifts count one by one, and clocking in counts once. */
export function countTodoTypes(collection: object, hasClock: boolean): number {
  const values: unknown[] = Object.values(collection);
  const lists = values.filter((list): list is { toDoType: string }[] => Array.isArray(list));
  return lists
    .filter((list) => list.length)
    .reduce((count, list) => {
      const [{ toDoType }] = list;
      if (toDoType === 'editshift') return count + list.length;
      if (toDoType === 'clockin') return count + (hasClock ? 0 : 1);
      if (toDoType === 'clockinout') return count + (hasClock ? 1 : 0);
      return count + 1;
    }, 0);
}
