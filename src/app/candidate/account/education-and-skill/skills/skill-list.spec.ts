import { Subject } from 'rxjs';
import { type Scores, SkillList } from './skill-list';

describe('a list of skills', () => {
  it('sends changes one after another, each with those before it, and takes back only what fails', async () => {
    const requests: { scores: [number, number][]; answer: Subject<void> }[] = [];
    const list = new SkillList((scores: Scores) => {
      const answer = new Subject<void>();
      requests.push({ scores: [...scores], answer });
      return answer;
    });
    const names = [1, 2, 3, 4].map((id) => ({ id, name: `Skill ${id}` }));
    list.fill(names, [[1, 5]]);
    const shown = () => list.rated().map(({ id, score }) => [id, score]);

    const first = list.change(2, 3);
    const second = list.change(3, 4);
    const third = list.change(1);
    expect(shown()).toEqual([
      [2, 3],
      [3, 4],
    ]);

    await vi.waitFor(() => expect(requests).toHaveLength(1));
    requests[0].answer.complete();
    await first;
    await vi.waitFor(() => expect(requests).toHaveLength(2));
    requests[1].answer.error(new Error('No connection'));
    await expect(second).rejects.toThrow('No connection');
    expect(shown()).toEqual([[2, 3]]);

    await vi.waitFor(() => expect(requests).toHaveLength(3));
    expect(requests[2].scores).toEqual([[2, 3]]);
    requests[2].answer.complete();
    await third;
    expect(list.others().map(({ id }) => id)).toEqual([1, 3, 4]);
  });
});
