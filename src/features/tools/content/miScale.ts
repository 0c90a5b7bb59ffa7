/** The points from 1 to 5 on which a statement is rated. */
export const MIAnswerLabels: Readonly<Record<number, string>> = {
  1: 'Hoàn toàn sai',
  2: 'Thường là sai',
  3: 'Không rõ ràng',
  4: 'Đôi lúc đúng',
  5: 'Hoàn toàn đúng',
};
