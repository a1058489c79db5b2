import type { Topic } from './topic.ts';

/** Topics that are read aloud and listened to as well as read. */
export const lectures: Required<Topic>[] = [
  {
    title: 'How bees choose a home',
    paragraphs: [
      {
        title: 'Bees',
        text: 'When a colony of honeybees grows too large, about half of it leaves with the old queen and settles on a {nearby|nearly|narrow|nervous} branch. From there, a few hundred experienced bees fly out to {search|reach|teach|march} for a new home. They prefer a dry hollow with a small {entrance|instance|interest|entry} high above the ground.',
      },
      {
        title: 'The dance of the scouts',
        text: 'A scout that has found a good place returns and dances. The better the place, the {longer|louder|later|lower} she dances, and the more bees go to look for themselves. Poor sites slowly lose their {supporters|reporters|supplies|support} until nearly all the dancers agree. Only then does the whole swarm {depart|depend|defend|delay} together.',
      },
    ],
    question: {
      ask: 'How does a swarm settle on one of several possible homes?',
      right: 'Support builds up for the best site until the scouts agree.',
      wrong: [
        'The old queen visits each site and makes the choice.',
        'The swarm moves into the first site that is reported.',
        'The scouts take turns to lead the swarm to each site.',
      ],
    },
    facts: {
      right: [
        'A swarm contains roughly half of the old colony.',
        'Scouts dance for longer when a site is better.',
      ],
      wrong: [
        'Bees like a wide opening close to the ground.',
        'Young bees do most of the searching.',
        'The swarm leaves before the scouts have agreed.',
      ],
    },
    summary: {
      right:
        'When a colony divides, scouts look for a new home and dance for what they find; good sites win more and more support, and the swarm leaves once the scouts agree.',
      wrong: [
        'When a colony becomes too large, the old queen sends out scouts, compares their reports and leads the swarm to the site that is closest to the old hive.',
        'Honeybees divide their colony each year because a small hive is easier to defend, and scouts dance to warn the others of danger near the new entrance.',
      ],
    },
  },
  {
    title: 'Why cities are warmer',
    paragraphs: [
      {
        title: 'Heat in the city',
        text: 'On a summer evening, the centre of a large city can be several degrees warmer than the {surrounding|surprising|supporting|suffering} countryside. Roads and dark roofs take in heat all day and {release|replace|relate|receive} it slowly after sunset. Traffic and air conditioning add still more, so the streets hardly {cool|call|cook|close} before morning.',
      },
      {
        title: 'Cooler streets',
        text: 'There are simple ways to bring the temperature down. Trees give shade, and the water that their leaves {lose|choose|use|lease} cools the air around them. Pale roofs send sunlight back into the sky. Some cities now {require|acquire|inquire|request} both when a new district is planned, because cooler streets save energy and {protect|project|predict|prevent} older people from illness.',
      },
    ],
    question: {
      ask: 'Why do cities stay warm at night?',
      right: 'Their surfaces give off the heat that they stored during the day.',
      wrong: [
        'Tall buildings keep the wind from the countryside out.',
        'People use more lighting once the sun has set.',
        'Trees hold the warm air close to the ground.',
      ],
    },
    facts: {
      right: [
        'Leaves cool the air by giving off water.',
        'Pale roofs reflect sunlight.',
        'Cooler streets are good for the health of older people.',
      ],
      wrong: [
        'The countryside warms up faster than the city.',
        'Traffic has no effect on the temperature.',
      ],
    },
    summary: {
      right:
        'Cities are warmer than the country around them because roads and roofs store heat, but trees and pale roofs can cool the streets, which saves energy and protects health.',
      wrong: [
        'Cities are warmer than the countryside mainly because of traffic, so many of them now close their centres to cars on summer evenings to protect older people.',
        'Because dark roofs release heat after sunset, people in large cities need little heating, which saves energy and makes new districts cheaper to build.',
      ],
    },
  },
  {
    title: 'The history of paper',
    paragraphs: [
      {
        title: 'The first paper',
        text: 'Paper was first made in China about two thousand years ago, from tree bark, old rope and {worn|warm|worth|woven} cloth. The fibres were soaked, beaten and spread on a {flat|flag|fast|flight} screen to dry. It was lighter than wood and far cheaper than silk, the two materials that had been {common|command|comment|complete} until then.',
      },
      {
        title: 'Paper travels west',
        text: 'The craft moved along the trade routes and {reached|reacted|realised|resulted} Europe only after a thousand years. There, the mills relied on old linen, and for centuries rags were so {scarce|scared|scattered|secure} that printers advertised for them. Paper made from wood, which is now the {usual|unusual|useful|urgent} kind, has been produced for less than two hundred years.',
      },
    ],
    question: {
      ask: 'What limited the production of paper in Europe for a long time?',
      right: 'There was not enough old cloth to make it from.',
      wrong: [
        'Printers preferred to work with silk.',
        'The method was kept secret by traders.',
        'There was too little wood for the mills.',
      ],
    },
    facts: {
      right: [
        'The earliest paper was made partly from old rope.',
        'Wood has been used for paper for less than two centuries.',
      ],
      wrong: [
        'Paper reached Europe soon after it was invented.',
        'Silk was cheaper than the first paper.',
        'European mills used tree bark.',
      ],
    },
    summary: {
      right:
        'Paper was invented in China from plant fibres and cloth, took a thousand years to reach Europe, where rags were always short, and has been made from wood only recently.',
      wrong: [
        'Paper was invented in China to replace expensive silk, spread quickly along the trade routes and was made from wood as soon as it reached the mills of Europe.',
        'European printers developed paper from linen rags, and when cloth became scarce they learned from Chinese traders how to produce it from the bark of trees.',
      ],
    },
  },
  {
    title: 'Why we sleep',
    paragraphs: [
      {
        title: 'Sleep and memory',
        text: 'While we sleep, the brain goes over what happened during the day. Connections that were {active|attractive|actual|absent} are strengthened, and others are allowed to fade. Students who sleep well after a lesson {remember|resemble|remain|recommend} more of it than those who stay up to study, even when the second group has {spent|sent|spread|spoken} far more time with the book.',
      },
      {
        title: 'The tired mind',
        text: 'Too little sleep harms more than memory. After one short night, people react more slowly and {judge|jump|join|just} risks badly, yet they often feel that they are doing well. That is what makes tiredness so {dangerous|generous|different|doubtful} on the road. A nap of twenty minutes helps for a while, but it cannot {replace|replay|repair|reply} a full night.',
      },
    ],
    question: {
      ask: 'Why is tiredness particularly dangerous for drivers?',
      right: 'Tired people do not notice how much worse they are doing.',
      wrong: [
        'Drivers are rarely allowed to take a nap.',
        'Most accidents happen after a long day of study.',
        'Tired people drive faster to get home sooner.',
      ],
    },
    facts: {
      right: [
        'Sleep after a lesson helps students to remember it.',
        'A short nap helps only for a limited time.',
      ],
      wrong: [
        'All connections in the brain grow stronger at night.',
        'Reactions are normal after one short night.',
        'Studying late is better than going to bed.',
      ],
    },
    summary: {
      right:
        'Sleep helps the brain to keep what it has learned, while a lack of it slows reactions and weakens judgement without people noticing, which a short nap cannot put right.',
      wrong: [
        'Students who study late remember more than those who go to bed early, as long as they take a nap of twenty minutes before the next lesson begins.',
        'A short night makes people careful because they notice that they react slowly, so tired drivers cause fewer accidents than one would expect.',
      ],
    },
  },
  {
    title: 'Farming under the sea',
    paragraphs: [
      {
        title: 'Seaweed',
        text: 'Seaweed needs no soil, no fresh water and no fertiliser. It is grown on long ropes that hang just below the {surface|service|purpose|surplus} of the sea, and some kinds are ready to be {harvested|invested|harmed|invited} after six weeks. Most of the crop is eaten, but it also goes into toothpaste, ice cream and {animal|annual|normal|animated} feed.',
      },
      {
        title: 'A farm that cleans the water',
        text: 'A seaweed farm can also help the water around it. The plants take up what has been {washed|watched|wasted|wished} off the fields, which would otherwise feed harmful algae. Young fish find {shelter|shoulder|filter|shatter} between the ropes. Researchers warn, however, that very large farms might keep the light from the sea floor, so their {growth|growl|group|ground} should be planned with care.',
      },
    ],
    question: {
      ask: 'What concern do researchers have about seaweed farms?',
      right: 'Very large farms could shade the bottom of the sea.',
      wrong: [
        'The ropes are a danger to young fish.',
        'The plants use up the fresh water near the coast.',
        'Seaweed makes harmful algae grow faster.',
      ],
    },
    facts: {
      right: [
        'Some seaweed can be cut after six weeks.',
        'Seaweed is used in toothpaste.',
        'The plants absorb what comes off the fields.',
      ],
      wrong: ['Seaweed has to be fertilised.', 'Most of the crop is fed to animals.'],
    },
    summary: {
      right:
        'Seaweed grows quickly without soil or fertiliser, has many uses and cleans the water around it, although very large farms could take the light from the sea floor.',
      wrong: [
        'Seaweed is a cheap crop that is grown on ropes, but it needs fertiliser, which feeds harmful algae and drives the young fish away from the coast.',
        'Researchers want seaweed farms to grow as fast as possible, because they are the only way to produce enough animal feed without using fresh water.',
      ],
    },
  },
  {
    title: 'The value of boredom',
    paragraphs: [
      {
        title: 'Nothing to do',
        text: 'Most of us reach for a phone as soon as we have to wait. In one study, people were first given a {dull|full|dual|doubtful} task, such as copying numbers, and then asked to think of new {uses|users|issues|houses} for a plastic cup. They had more ideas, and better ones, than a group that had begun {without|within|outside|whether} the boring part.',
      },
      {
        title: 'A wandering mind',
        text: 'When nothing holds our attention, the mind begins to wander. It {connects|corrects|collects|conducts} memories that have little to do with each other, and that is where new ideas often come from. Psychologists therefore {suggest|digest|succeed|support} leaving small gaps in the day, and letting children find out for {themselves|ourselves|selves|others} what to do with an empty afternoon.',
      },
    ],
    question: {
      ask: 'What did the study of the plastic cup show?',
      right: 'A boring task can make people more inventive afterwards.',
      wrong: [
        'People who use their phones have fewer ideas.',
        'Copying numbers improves concentration.',
        'Most people find it hard to be creative in a group.',
      ],
    },
    facts: {
      right: [
        'A wandering mind links memories that are far apart.',
        'Psychologists advise leaving gaps in the day.',
      ],
      wrong: [
        'The bored group had many ideas, but poor ones.',
        'Children should always be given something to do.',
        'Waiting makes people forget what they know.',
      ],
    },
    summary: {
      right:
        'Boredom lets the mind wander and connect distant memories, which leads to new ideas, so psychologists recommend leaving some time in the day empty.',
      wrong: [
        'Boring tasks such as copying numbers tire the mind, so psychologists recommend that people take out their phones for a moment whenever they have to wait.',
        'A study found that children are more creative than adults because they have more free afternoons and are not yet used to copying numbers.',
      ],
    },
  },
  {
    title: 'Bridges that move',
    paragraphs: [
      {
        title: 'Steel in the sun',
        text: 'A long steel bridge is never quite the same length. On a hot day the metal {expands|expects|extends|explains} a little, and a bridge of one kilometre may grow by half a metre. Engineers leave gaps in the road and cover them with steel teeth that slide into {each|such|teach|every} other. Without them, the bridge would push against its own ends and {bend|lend|blend|bind} upwards.',
      },
      {
        title: 'Wind and footsteps',
        text: 'Wind is harder to plan for. A steady breeze can make a light bridge swing, and each swing may {add|aid|act|ask} to the next. People can do the same: when a footbridge moves a little, everybody {adjusts|admits|adapts|adopts} their steps to it and so pushes at the same moment. Heavy weights under the deck now {absorb|observe|absent|abandon} such movements.',
      },
    ],
    question: {
      ask: 'Why do engineers leave gaps in the road of a steel bridge?',
      right: 'The metal needs room when it becomes longer in the heat.',
      wrong: [
        'Rain has to run off before it harms the steel.',
        'The gaps keep the bridge from swinging in the wind.',
        'Drivers slow down when they feel the joints.',
      ],
    },
    facts: {
      right: [
        'People can make a footbridge swing by walking in step.',
        'Weights under the deck reduce the movement.',
      ],
      wrong: [
        'Only strong storms can move a bridge.',
        'A bridge becomes longer in cold weather.',
        'Heavy bridges swing more than light ones.',
      ],
    },
    summary: {
      right:
        'Bridges change their length with the temperature and can be made to swing by wind or by walkers, so engineers build in gaps and heavy weights.',
      wrong: [
        'Long bridges are built with gaps so that the wind can pass through them, and heavy weights keep the road from growing longer on hot days.',
        'Footbridges are more dangerous than road bridges because walkers adjust their steps, so engineers have stopped building them from steel.',
      ],
    },
  },
  {
    title: 'What the ice remembers',
    paragraphs: [
      {
        title: 'Layers of snow',
        text: 'In Antarctica, the snow of one year is pressed down by the snow of the next until it {turns|tunes|trains|tends} to ice. The layers can be counted like the rings of a tree. Scientists {drill|thrill|dream|drive} down three kilometres and bring up long columns of ice, the {oldest|coldest|boldest|older} of which fell as snow almost a million years ago.',
      },
      {
        title: 'Old air',
        text: 'Each layer holds tiny bubbles of the air that was there when the snow fell. When the ice is {crushed|brushed|crashed|rushed} in a laboratory, that air can be measured. It shows that warm {periods|parades|patients|pieces} and high levels of carbon dioxide have always gone together, and that the level of today is higher than at any {point|paint|pound|part} in the record.',
      },
    ],
    question: {
      ask: 'What can scientists learn from the bubbles in the ice?',
      right: 'What the air was made of when the snow fell.',
      wrong: [
        'How deep the ice was in earlier times.',
        'How many trees grew in Antarctica.',
        'How quickly the snow turned into ice.',
      ],
    },
    facts: {
      right: [
        'Each year leaves a layer that can be counted.',
        'There is more carbon dioxide in the air today than in the whole record.',
      ],
      wrong: [
        'The oldest ice is found near the surface.',
        'The air is measured while it is still in the ground.',
        'Warm periods had little carbon dioxide.',
      ],
    },
    summary: {
      right:
        'Antarctic ice is made of yearly layers with bubbles of old air, which show that carbon dioxide rises with warm periods and has never been as high as it is today.',
      wrong: [
        'Scientists drill through the Antarctic ice to count how many trees grew there, and their rings show that the climate was warmer a million years ago.',
        'The ice of Antarctica is three kilometres deep, and its bubbles prove that the snow of cold periods held more carbon dioxide than the air of today.',
      ],
    },
  },
  {
    title: 'The rise of the bicycle',
    paragraphs: [
      {
        title: 'The safety bicycle',
        text: 'Early bicycles had a huge front wheel, and falling off one was a {serious|curious|various|series} matter. In the eighteen eighties, a new model appeared with two small wheels, a chain and soon air in its tyres. It was called the safety bicycle, and its {design|desire|sign|decision} has hardly changed since. Within ten years it was cheap {enough|rough|even|though} for ordinary workers.',
      },
      {
        title: 'Freedom on two wheels',
        text: 'The bicycle changed more than transport. For the first time, people could {live|leave|lift|lead} some distance from their work, and friends in the next village were suddenly close. Women in particular gained a new {freedom|kingdom|wisdom|friend} from it, and their clothes became simpler as a result. Cyclists also {demanded|defended|depended|delivered} better roads, long before there were many cars to use them.',
      },
    ],
    question: {
      ask: 'Who first asked for better roads?',
      right: 'People who rode bicycles.',
      wrong: [
        'Owners of the first cars.',
        'Workers who lived near the factories.',
        'Makers of air-filled tyres.',
      ],
    },
    facts: {
      right: [
        'Modern bicycles still look much like the safety bicycle.',
        'Cycling made simpler clothes for women more common.',
      ],
      wrong: [
        'The earliest bicycles had two small wheels.',
        'Only rich people rode the safety bicycle.',
        'Bicycles became popular after cars.',
      ],
    },
    summary: {
      right:
        'The safety bicycle was cheap and easy to ride, and it gave ordinary people, women above all, a new freedom to travel and led to better roads.',
      wrong: [
        'The safety bicycle replaced the early cars because it was cheaper, but roads were so poor that most people could only use it in their own village.',
        'Early bicycles were dangerous, so women wore simpler clothes until the safety bicycle was invented and workers moved closer to their factories.',
      ],
    },
  },
  {
    title: 'Learning a language as an adult',
    paragraphs: [
      {
        title: 'Is it too late?',
        text: 'Many people believe that only children can learn a language well. Children do {win|wind|want|wing} when it comes to accent, but adults make faster progress at first, because they already know how a language {works|words|walks|worths} and can plan their learning. What adults usually lack is not talent but time, and the {courage|carriage|average|message} to make mistakes in public.',
      },
      {
        title: 'A little every day',
        text: 'Research points to two habits that help at any age. The first is to spread the {effort|effect|export|comfort} out: fifteen minutes a day are better than two hours on a Sunday. The second is to recall words instead of {reading|leading|riding|needing} them again. It feels harder, and that is the reason why it {helps|hopes|holds|heals} so much.',
      },
    ],
    question: {
      ask: 'Why do adults often progress faster at the beginning?',
      right: 'They understand how languages work and can organise their study.',
      wrong: [
        'They have more time than children.',
        'They are less afraid of making mistakes.',
        'They can imitate an accent more easily.',
      ],
    },
    facts: {
      right: [
        'Short daily practice beats one long session a week.',
        'Recalling words is better than reading them again.',
      ],
      wrong: [
        'Adults usually lack the talent to learn a language.',
        'Children learn grammar from books.',
        'Methods that feel easy work best.',
      ],
    },
    summary: {
      right:
        'Adults can learn a language well, and at first even faster than children, if they practise a little every day and recall words rather than reread them.',
      wrong: [
        'Adults learn a language more slowly than children because they lack talent, but two hours of reading every Sunday can make up for the difference.',
        'Children learn faster than adults because they recall words every day, so schools should begin with a second language as early as possible.',
      ],
    },
  },
];
