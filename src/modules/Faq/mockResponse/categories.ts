export const categories = [
  {
    faqCategoryId: 1,
    name: 'Food and drink',
    questions: [
      {
        faqQuestionId: 11,
        question: 'When is the restaurant open?',
        answer:
          'Monday to Friday from 11:30 to 14:30. It is quietest before noon and after 13:15. The coffee bar next door opens at 7:30.',
        isExpanded: true,
      },
      {
        faqQuestionId: 12,
        question: 'I have an allergy. How do I know what I can eat?',
        answer:
          'Every dish in the menu names its allergens. If you are not sure, ask at the counter for the orange folder, or for the chef: you are never a bother.',
        isExpanded: false,
      },
      {
        faqQuestionId: 13,
        question: 'How do I pay?',
        answer: 'With your badge, any card or your phone. The tills take no cash.',
        isExpanded: false,
      },
      {
        faqQuestionId: 14,
        question: 'Can I order a meal for a visitor?',
        answer:
          'Yes. Choose "Order food" and pick it up together, or ask reception for a guest voucher.',
        isExpanded: false,
      },
    ],
  },
  {
    faqCategoryId: 2,
    name: 'Building and workplace',
    questions: [
      {
        faqQuestionId: 21,
        question: 'Something is broken. Who takes care of it?',
        answer:
          'Send a request with a picture, and the service desk answers within two hours. If somebody could get hurt, call extension 4400 instead.',
        isExpanded: true,
      },
      {
        faqQuestionId: 22,
        question: 'My office is too warm. Can you change that?',
        answer:
          'Usually by 2 °C, for the whole zone. Send a request of the category "Heating and cooling" and name your room.',
        isExpanded: false,
      },
      {
        faqQuestionId: 23,
        question: 'Where is lost property?',
        answer: 'At reception in building A. It is kept for three months.',
        isExpanded: false,
      },
    ],
  },
  {
    faqCategoryId: 3,
    name: 'Getting here',
    questions: [
      {
        faqQuestionId: 31,
        question: 'Where can I park my bicycle?',
        answer:
          'Below building A. Your badge opens the gate on the river side; there are sockets for e-bikes, a pump and tools.',
        isExpanded: false,
      },
      {
        faqQuestionId: 32,
        question: 'I forgot my badge. What now?',
        answer: 'Reception lends you one for the day. Bring something with your name and picture.',
        isExpanded: false,
      },
      {
        faqQuestionId: 33,
        question: 'Is there a shuttle from the station?',
        answer:
          'Every ten minutes from 7:00 to 9:30 and from 16:00 to 19:00, platform side, stop "Halden Voss".',
        isExpanded: false,
      },
    ],
  },
]
