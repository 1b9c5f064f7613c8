import { listOf } from './rows';

it.each([
  [undefined, []], ['', []], [{}, []], [[{ id: 1 }, { id: 2 }], [{ id: 1 }, { id: 2 }]], [{ id: 1 }, [{ id: 1 }]],
  [{ 0: { id: 1 }, 1: { id: 2 } }, [{ id: 1 }, { id: 2 }]],
])('reads %j as a list', (value, list) => expect(listOf(value)).toEqual(list));
