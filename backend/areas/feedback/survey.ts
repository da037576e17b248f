import type { Request } from 'express';

import type { Club } from '../../club';
import { Refusal, say, signedInMember, type AreaRoutes, type Text } from '../../http';
import type { Person } from '../../people';

interface Question {
  questionId: number;
  type: 'RATING' | 'MCQ' | 'TEXT';
  previewType?: string;
  title: Text;
  description?: Text;
  isMandatory?: boolean;
  isOther?: boolean;
  isNotApplicable?: boolean;
  textFieldCount?: number;
  options?: Text[];
}

const SURVEY_ID = 7;
/** Beyond the ids of the facilities' forms. */
const FORM_ID = 90_007;

const questions: Question[] = [
  {
    questionId: 71,
    type: 'RATING',
    previewType: 'EMOJI',
    title: ['How do you like your club this season?', 'ما رأيك في ناديك هذا الموسم؟'],
    isMandatory: true,
  },
  {
    questionId: 72,
    type: 'RATING',
    previewType: 'NUMBERING',
    title: ['How helpful is the staff at the gate?', 'ما مدى تعاون موظفي البوابة؟'],
    description: ['1 is not at all, 5 is very', '1 غير متعاونين، 5 متعاونون جدًا'],
    isNotApplicable: true,
  },
  {
    questionId: 73,
    type: 'MCQ',
    previewType: 'SINGLE_SELECT',
    title: ['What brings you here most often?', 'ما أكثر ما يجذبك إلى النادي؟'],
    isMandatory: true,
    isOther: true,
    options: [
      ['Sport and training', 'الرياضة والتدريب'],
      ['The pool', 'المسبح'],
      ['Friends and family', 'الأصدقاء والعائلة'],
      ['The restaurants', 'المطاعم'],
    ],
  },
  {
    questionId: 74,
    type: 'MCQ',
    previewType: 'MULTIPLE_SELECT',
    title: ['What should we add next?', 'ماذا تريد أن نضيف؟'],
    description: ['Choose as many as you like.', 'اختر ما تشاء.'],
    isOther: true,
    isNotApplicable: true,
    options: [
      ['More padel courts', 'المزيد من ملاعب البادل'],
      ['Longer pool hours', 'ساعات أطول للمسبح'],
      ['A quiet room for work', 'غرفة هادئة للعمل'],
    ],
  },
  {
    questionId: 75,
    type: 'RATING',
    previewType: 'SLIDER',
    title: ['How likely are you to recommend us?', 'ما احتمال أن ترشّحنا؟'],
    description: ['0 is not at all, 10 is very likely', '0 مستبعد تمامًا، 10 مؤكد'],
    isMandatory: true,
  },
  {
    questionId: 76,
    type: 'TEXT',
    title: ['Which two things would you change first?', 'ما أول أمرين تود تغييرهما؟'],
    textFieldCount: 2,
    isNotApplicable: true,
  },
];

interface Response {
  questionId: number;
  value: unknown;
}

/** What members have answered, by their membership. */
export const createSurveyAnswers = () => new Map<string, Response[]>();

export const hasAnsweredSurvey = (club: Club, { membershipId }: Person): boolean =>
  club.part(createSurveyAnswers).has(membershipId);

/** Who asks, unless they have answered before. */
function newRespondent(club: Club, request: Request): Person {
  const person = signedInMember(club, request);
  if (Number(request.params.surveyId) !== SURVEY_ID) {
    throw new Refusal(404, {
      code: 404,
      reason: 'NOT_FOUND',
      message: say(request, 'This survey has ended.', 'انتهى هذا الاستبيان.'),
    });
  }
  if (hasAnsweredSurvey(club, person)) {
    throw new Refusal(409, {
      code: 409,
      reason: 'SURVEY_ALREADY_SUBMITTED',
      message: say(request, 'You have answered this survey.', 'لقد أجبت عن هذا الاستبيان.'),
    });
  }
  return person;
}

/** The survey that the club runs at the moment. */
export const survey: AreaRoutes = ({ main }, club) => {
  main.get('/surveys', (request, response) => {
    const current = {
      surveyId: SURVEY_ID,
      title: say(request, 'How was your season?', 'كيف كان موسمك؟'),
      description: say(request, 'Answer six questions', 'أجب عن ستة أسئلة'),
    };
    response.json({ data: [current] });
  });

  main.get('/surveys/:surveyId', (request, response) => {
    newRespondent(club(), request);
    response.json({
      data: {
        questionsForm: {
          questionsFormId: FORM_ID,
          questions: questions.map(({ title, description, options = [], ...question }) => ({
            ...question,
            title: say(request, ...title),
            description: description && say(request, ...description),
            questionOptions: options.map((text, index) => ({
              questionOptionId: question.questionId * 10 + index + 1,
              text: say(request, ...text),
            })),
          })),
        },
      },
    });
  });

  main.post('/surveys/:surveyId/responses', (request, response) => {
    const { membershipId } = newRespondent(club(), request);
    const answers = request.body.questionsResponses as Response[] | undefined;
    const isComplete = questions.every(
      ({ questionId, isMandatory }) =>
        !isMandatory || answers?.some(answer => Number(answer.questionId) === questionId),
    );
    if (!answers || !isComplete) {
      throw new Refusal(422, {
        code: 422,
        reason: 'INVALID_REQUEST',
        message: say(request, 'Some answers are missing.', 'بعض الإجابات ناقصة.'),
      });
    }
    club().part(createSurveyAnswers).set(membershipId, answers);
    response.json({ data: {} });
  });
};
