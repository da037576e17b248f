import type { Request } from 'express';

import { branches } from '../../branches';
import { Refusal, say, signedInMember, type AreaRoutes, type Text } from '../../http';
import { facilitiesOf } from './pages';

interface Question {
  questionId: number;
  type: 'RATING' | 'MCQ' | 'TEXT';
  title: Text;
  isMandatory: boolean;
  previewType: string;
  options?: Text[];
}

const questions: Question[] = [
  {
    questionId: 1,
    type: 'RATING',
    title: ['How satisfied are you?', 'ما مدى رضاك؟'],
    isMandatory: true,
    previewType: 'EMOJIS',
  },
  {
    questionId: 2,
    type: 'MCQ',
    title: ['What is it about?', 'بماذا يتعلق رأيك؟'],
    isMandatory: true,
    previewType: 'MULTI_SELECT',
    options: [
      ['Cleanliness', 'النظافة'],
      ['Changing rooms', 'غرف تغيير الملابس'],
      ['Equipment', 'الأجهزة والأدوات'],
      ['Nothing in particular', 'لا شيء محدد'],
    ],
  },
  {
    questionId: 3,
    type: 'MCQ',
    title: ['Waiting time', 'وقت الانتظار'],
    isMandatory: false,
    previewType: 'SINGLE_SELECT',
    options: [
      ['Up to ten minutes', 'حتى عشر دقائق'],
      ['Longer than that', 'أطول من ذلك'],
    ],
  },
  {
    questionId: 4,
    type: 'MCQ',
    title: ['The staff could be friendlier', 'تعامل الموظفين'],
    isMandatory: false,
    previewType: 'SELF_SELECT',
    options: [['Staff', 'الموظفون']],
  },
  {
    questionId: 5,
    type: 'TEXT',
    title: ['Anything else?', 'هل لديك ملاحظات أخرى؟'],
    isMandatory: false,
    previewType: 'TEXT',
  },
];

interface Answer {
  questionId: number;
  type: string;
  value: unknown;
}

/** What members have answered, by membership and form. */
const createAnswers = () => new Map<string, Answer[]>();

const missing = (request: Request) =>
  new Refusal(404, {
    code: 404,
    reason: 'NOT_FOUND',
    message: say(request, 'This code belongs to no facility.', 'هذا الرمز لا يخص أي مرفق.'),
  });

function facilityOf(request: Request, id = Number(request.params.facilityId)) {
  const branch = branches.find(({ branchId }) => branchId === Math.floor(id / 100));
  const facility =
    branch && facilitiesOf(request, branch).find(({ facilityId }) => facilityId === id);
  if (!facility) throw missing(request);
  return facility;
}

/** What members think of the club's facilities: each has a form, whose id is the facility's own. */
export const ratings: AreaRoutes = ({ main }, club) => {
  // A code at a branch's door stands for all that is inside.
  main.get('/facilities/group/:groupId', (request, response) => {
    const branch = branches.find(({ branchId }) => branchId === Number(request.params.groupId));
    const facilities = branch ? facilitiesOf(request, branch) : [];
    if (facilities.length === 0) throw missing(request);
    const [{ imageUrl, branch: place, facilityArea }] = facilities;
    const title = say(request, 'What are you using today?', 'ماذا تستخدم اليوم؟');
    response.json({
      data: {
        facilityGroup: { imageUrl, title, facilityArea: { ...facilityArea, branch: place } },
        facilities,
      },
    });
  });

  main.get('/facilities/:facilityId', (request, response) => {
    response.json({ data: facilityOf(request) });
  });

  main.get('/facilities/:facilityId/questions-form', (request, response) => {
    const { facilityId } = facilityOf(request);
    response.json({
      data: {
        questionsFormId: facilityId,
        questions: questions.map(({ title, options = [], ...question }) => ({
          ...question,
          title: say(request, ...title),
          questionOptions: options.map((text, index) => ({
            questionOptionId: question.questionId * 10 + index + 1,
            text: say(request, ...text),
          })),
        })),
      },
    });
  });

  const FORM = '/facilities/questions-forms/:formId/responses';

  main.get(FORM, (request, response) => {
    const { membershipId } = signedInMember(club(), request);
    const answers = club().part(createAnswers).get(`${membershipId} ${request.params.formId}`);
    if (!answers) {
      const message = say(request, 'You have not rated this yet.', 'لم تقيّم هذا المرفق بعد.');
      throw new Refusal(404, { code: 404, reason: 'NOT_FOUND', message });
    }
    const answerTo = (type: string) => answers.find(answer => answer.type === type);
    response.json({
      data: {
        ratingQuestion: answerTo('RATING'),
        textQuestion: answerTo('TEXT'),
        mcqQuestions: answers
          .filter(({ type }) => type === 'MCQ')
          .flatMap(({ questionId, value }) =>
            [value].flat().map(option => ({
              questionId,
              value: option,
              isMandatory: questions.find(question => question.questionId === questionId)
                ?.isMandatory,
            })),
          ),
      },
    });
  });

  main.post(FORM, (request, response) => {
    const { membershipId } = signedInMember(club(), request);
    const { formId } = request.params;
    facilityOf(request, Number(formId));
    const answers = request.body.questionsResponses as Answer[] | undefined;
    const rating = Number(answers?.find(({ type }) => type === 'RATING')?.value);
    if (!answers || !(rating >= 1 && rating <= 5)) {
      throw new Refusal(422, {
        code: 422,
        reason: 'INVALID_REQUEST',
        message: say(request, 'Choose one of the five faces.', 'اختر أحد الوجوه الخمسة.'),
      });
    }
    club().part(createAnswers).set(`${membershipId} ${formId}`, answers);
    response.json({ data: {} });
  });
};
