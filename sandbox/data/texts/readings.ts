import type { Topic } from './topic.ts';

/** Topics that are only read. */
export const readings: Topic[] = [
  {
    title: 'The price of free shipping',
    paragraphs: [
      {
        title: 'Free delivery',
        text: 'Online shops have found that customers dislike paying for delivery far more than they dislike a {higher|hired|harder|heavier} price. A shirt for thirty dollars with free delivery sells better than the same shirt for twenty-five dollars plus five for the post, although the {total|toll|title|tool} is the same in both cases.',
      },
      {
        title: 'A full basket',
        text: 'Many shops therefore offer free delivery only above a certain sum. Customers who are just {below|blow|beyond|behind} it tend to add something small that they did not plan to buy. The sum is {usually|unusually|casually|urgently} set a little above what an average order is worth, so that most people have a reason to {continue|contain|confuse|convince} shopping.',
      },
    ],
    question: {
      ask: 'How do shops choose the sum above which delivery is free?',
      right: 'It lies slightly above the value of a typical order.',
      wrong: [
        'It covers the exact cost of the delivery.',
        'It is the price of the most popular product.',
        'It lies well below what most customers spend.',
      ],
    },
    facts: {
      right: [
        'Customers prefer one higher price to a separate charge for delivery.',
        'Some people buy things only to avoid paying for delivery.',
      ],
      wrong: [
        'Free delivery makes products cheaper in total.',
        'Customers pay no attention to the cost of the post.',
        'Most shops have stopped offering free delivery.',
      ],
    },
  },
  {
    title: 'Octopus arms',
    paragraphs: [
      {
        title: 'Eight clever arms',
        text: 'An octopus has about as many nerve cells as a dog, but most of them are not in its head. Two thirds {sit|set|seat|suit} in its eight arms, which can taste what they touch and decide for themselves how to {hold|hole|hope|hire} it. While one arm opens a shell, another may be exploring a gap in the rocks.',
      },
      {
        title: 'A brain that lets go',
        text: 'The central brain does not seem to know exactly where each arm is. It gives a general {order|border|offer|older} and leaves the details to the arm. Engineers find this idea {attractive|attentive|attached|active} because a robot whose parts can think for themselves would react faster than one in which every movement has to be {planned|planted|played|placed} in one place.',
      },
    ],
    question: {
      ask: 'Why are engineers interested in the octopus?',
      right: 'Robots with independent parts could react more quickly.',
      wrong: [
        'Its arms are stronger than those of any robot.',
        'Its brain plans every movement with great precision.',
        'Its shell could protect machines under water.',
      ],
    },
    facts: {
      right: [
        'Most of the nerve cells of an octopus are in its arms.',
        'An octopus can taste with its arms.',
      ],
      wrong: [
        'An octopus moves only one arm at a time.',
        'A dog has many more nerve cells than an octopus.',
        'The brain always knows the position of each arm.',
      ],
    },
  },
  {
    title: 'Working four days',
    paragraphs: [
      {
        title: 'A shorter week',
        text: 'Several hundred companies have tried a week of four working days for the same pay. In most of them, the work that was {done|down|dawn|gone} stayed the same or even grew. Meetings became shorter, and people were ill less {often|open|soften|once} than before. Nine out of ten firms that took part decided to {keep|keen|kept|creep} the shorter week.',
      },
      {
        title: 'Not for everyone',
        text: 'The results should be read with some care. The companies had volunteered, and most of them were {small|smell|still|smart} offices. In a hospital or a school, somebody has to be there on the fifth day, which means that more staff must be {employed|enjoyed|explained|exposed} and paid. A few employees also said that four busy days were more {tiring|tidying|trying|timing} than five normal ones.',
      },
    ],
    question: {
      ask: 'Why does the writer advise care in reading the results?',
      right: 'The companies that took part were not typical of all employers.',
      wrong: [
        'Most companies gave up the shorter week later.',
        'The employees were paid less than before.',
        'The amount of work fell in nearly all the firms.',
      ],
    },
    facts: {
      right: [
        'Employees had fewer days of illness.',
        'Hospitals would need more staff for a shorter week.',
        'Some people found the four days exhausting.',
      ],
      wrong: ['Meetings took longer than before.', 'Only large companies took part.'],
    },
  },
  {
    title: 'How maps lie',
    paragraphs: [
      {
        title: 'Flat and round',
        text: 'It is impossible to draw the round earth on flat paper without an error. A map can show the right {shapes|ships|shares|shades} of the continents or their right sizes, but never both. The map that hangs in most classrooms was {made|mad|met|mate} for sailors, who needed to read directions from it and did not care how large Greenland {looked|locked|liked|lacked} beside Africa.',
      },
      {
        title: 'Choosing a map',
        text: 'On that map, Greenland and Africa appear to be equally big, while in fact Africa is fourteen {times|teams|tames|terms} larger. Other maps correct this but stretch the countries near the equator until they look {strange|strong|string|stranger} to us. No map is wrong as such; the question is only what it is {meant|mean|melt|mended} to be used for.',
      },
    ],
    question: {
      ask: 'What does the writer say about the map in most classrooms?',
      right: 'It suits the purpose for which it was drawn.',
      wrong: [
        'It should no longer be used in schools.',
        'It shows the true sizes of the continents.',
        'It was drawn by people who had never been to Africa.',
      ],
    },
    facts: {
      right: [
        'A flat map cannot show both shape and size correctly.',
        'Sailors used maps to find directions.',
      ],
      wrong: [
        'Greenland is about as large as Africa.',
        'Modern maps contain no errors.',
        'Countries near the equator look too small on every map.',
      ],
    },
  },
  {
    title: 'The spread of coffee houses',
    paragraphs: [
      {
        title: 'The penny university',
        text: 'In the seventeenth century, a cup of coffee in London cost a penny, and for that price a guest could {stay|say|stray|stand} as long as he liked, read the newspapers and join in the talk. People called the coffee houses penny universities. Merchants, writers and scientists each had their {favourite|favourable|fortunate|familiar} house, where news often arrived {before|behind|beyond|become} it was printed.',
      },
      {
        title: 'Business over coffee',
        text: 'Some coffee houses turned into something bigger. Ship owners met in one of them to share the {risk|rise|rush|ring} of their voyages, and from these meetings grew one of the largest insurance markets in the world. The king once tried to {close|clothe|chose|clean} all the coffee houses, because he feared what was said there, but he had to {withdraw|withhold|without|withstand} the order within days.',
      },
    ],
    question: {
      ask: 'Why did the king want to close the coffee houses?',
      right: 'He was afraid of the opinions that people exchanged there.',
      wrong: [
        'They kept merchants away from their work.',
        'They did not pay enough tax on coffee.',
        'They competed with the universities.',
      ],
    },
    facts: {
      right: [
        'Guests could read newspapers for the price of one coffee.',
        'An insurance market began in a coffee house.',
      ],
      wrong: [
        'Only scientists were allowed to enter.',
        'The coffee houses remained closed for years.',
        'A cup of coffee was too expensive for most people.',
      ],
    },
  },
  {
    title: 'Silent letters',
    paragraphs: [
      {
        title: 'Knights and knees',
        text: 'English spelling keeps the memory of how words used to sound. Five hundred years ago, people really did {pronounce|propose|provide|promote} the first letter of knight and knee. Then printing spread, and printers began to {fix|fit|fax|fist} the spelling of words at the very time when their sound was {changing|charging|chasing|chaining} faster than ever before.',
      },
      {
        title: 'Letters that were never spoken',
        text: 'A few silent letters have another history. Scholars who admired Latin put a b into the word debt to {show|shoe|slow|shore} where it came from, though nobody had ever said it. Attempts to make spelling simpler have mostly {failed|filled|felled|faded} since then, partly because no single accent could serve as the {model|modern|medal|middle} for all speakers of English.',
      },
    ],
    question: {
      ask: 'Why does English spelling often differ from pronunciation?',
      right: 'Spelling was fixed while the sound of words was still changing.',
      wrong: [
        'Printers made many mistakes that were never corrected.',
        'People in the past could not hear some of the letters.',
        'Scholars wanted English to sound like Latin.',
      ],
    },
    facts: {
      right: [
        'The k in knee was once spoken.',
        'The b in debt was added by scholars.',
        'English has too many accents for one simple spelling.',
      ],
      wrong: ['Printing made words sound different.', 'All silent letters were once pronounced.'],
    },
  },
  {
    title: 'Desert plants',
    paragraphs: [
      {
        title: 'Waiting for rain',
        text: 'Some desert plants simply wait. Their seeds can lie in the sand for ten years, and a short shower is not {enough|rough|tough|through} to wake them: a chemical in the shell has to be washed away first, which {takes|tasks|talks|tastes} heavy rain. When that falls, the plants grow, flower and {produce|introduce|reduce|process} new seeds within a few weeks.',
      },
      {
        title: 'Storing and searching',
        text: 'Others are active all year. A cactus has {wide|wild|white|wise} roots just under the surface, which take in the lightest rain, and a thick stem that stores it. The mesquite tree does the {opposite|opponent|composite|option} and sends its roots fifty metres down to water that never {dries|tries|dyes|drives} up.',
      },
    ],
    question: {
      ask: 'Why do the seeds not grow after a short shower?',
      right: 'It takes more water to remove a substance that holds them back.',
      wrong: [
        'The sand above them is too heavy.',
        'They have to be at least ten years old.',
        'The sun dries them before they can open.',
      ],
    },
    facts: {
      right: ['A cactus can use very light rain.', 'Some plants complete their life within weeks.'],
      wrong: [
        'The roots of a cactus reach deep water.',
        'The mesquite tree stores water in its stem.',
        'Desert seeds die if there is no rain for a year.',
      ],
    },
  },
  {
    title: 'Choosing from too much',
    paragraphs: [
      {
        title: 'Twenty-four jams',
        text: 'In a well-known experiment, a shop let customers taste either six or twenty-four kinds of jam. The large table {attracted|attacked|attached|attended} more people, but only three in a hundred of them bought a jar. At the small table, thirty in a hundred {did|dead|deed|died} so. Too many choices, it seemed, made people unable to {decide|divide|describe|deserve} at all.',
      },
      {
        title: 'A second look',
        text: 'Later studies did not always find the same effect. It appears when the choices are hard to {compare|compete|compose|complain} and when people do not know what they want. Someone who always buys strawberry jam is not {troubled|doubled|travelled|tripled} by twenty-three other jars. For shops, good order may therefore be more {important|imported|impatient|impossible} than a small range.',
      },
    ],
    question: {
      ask: 'When is a large choice a problem, according to later studies?',
      right: 'When people have no clear preference and the options are hard to judge.',
      wrong: [
        'When the products are too expensive.',
        'Whenever there are more than twenty options.',
        'When customers always buy the same product.',
      ],
    },
    facts: {
      right: [
        'More people came to the table with more kinds of jam.',
        'A larger share of people bought jam at the small table.',
      ],
      wrong: [
        'All later studies confirmed the first result.',
        'Most customers preferred strawberry jam.',
        'Shops should always offer fewer products.',
      ],
    },
  },
  {
    title: 'Light at night',
    paragraphs: [
      {
        title: 'Lost birds',
        text: 'Many birds travel at night and find their way by the stars. The lights of a large city can {confuse|confess|conclude|confirm} them, so that they circle until they are exhausted or fly into windows. In some cities, tall buildings now {switch|stitch|search|swift} off their lights in spring and autumn, and the number of birds that {die|day|dye|dry} has fallen by half.',
      },
      {
        title: 'Insects and lamps',
        text: 'Insects suffer as well. A street lamp draws them from the fields around it, and the plants there are {visited|revised|vested|invited} less often. Replacing white lamps by yellow ones helps, and so does {pointing|painting|posting|printing} them at the ground. Few environmental problems are so {easy|eager|early|uneasy} to solve: when the light goes out, the harm stops at once.',
      },
    ],
    question: {
      ask: 'What makes light at night unusual among environmental problems?',
      right: 'It ends as soon as its cause is removed.',
      wrong: [
        'It affects animals but not plants.',
        'It occurs only in spring and autumn.',
        'It is caused by a small number of buildings.',
      ],
    },
    facts: {
      right: [
        'Some birds use the stars to find their way.',
        'Yellow lamps are better for insects than white ones.',
        'Plants near street lamps receive fewer insects.',
      ],
      wrong: ['Birds are attracted by dark buildings.', 'Lamps should point at the sky.'],
    },
  },
  {
    title: 'The first vaccines',
    paragraphs: [
      {
        title: 'A country doctor',
        text: 'In the eighteenth century, smallpox killed one person in ten. Edward Jenner, a country doctor, had {heard|heart|hard|herd} that people who milked cows never caught it. They did catch cowpox, a similar but {harmless|hopeless|homeless|careless} illness. In 1796 he gave cowpox to a boy of eight, and later {showed|shoved|shared|shaped} that smallpox could no longer make the boy ill.',
      },
      {
        title: 'The end of smallpox',
        text: 'The idea met with laughter at first. Newspapers {printed|painted|pointed|planted} drawings of people who were turning into cows. But the method worked, and it {spread|spent|speed|spoke} across the world within a few years. In 1980, smallpox was declared the first human disease to have {disappeared|disappointed|disagreed|appeared} for good. An experiment like that of Jenner would not be allowed today.',
      },
    ],
    question: {
      ask: 'What observation led Jenner to his experiment?',
      right: 'People who worked with cows did not get smallpox.',
      wrong: [
        'Children recovered from smallpox faster than adults.',
        'Cows never became ill with cowpox.',
        'Smallpox was rare in the countryside.',
      ],
    },
    facts: {
      right: [
        'Cowpox is much less dangerous than smallpox.',
        'Smallpox no longer exists as a disease.',
      ],
      wrong: [
        'Newspapers praised the idea from the start.',
        'Jenner tested his idea on himself.',
        'The method took a century to reach other countries.',
      ],
    },
  },
  {
    title: 'Why songs stick',
    paragraphs: [
      {
        title: 'Songs in the head',
        text: 'Nearly everyone knows the feeling of a song that will not go away. Such songs are usually {fast|first|fist|feast} and simple, but contain one unexpected jump in the melody. They come when the mind is only {half|help|hall|hold} busy, for example while we walk or wash the dishes, and they often {begin|being|bargain|belong} with a word or a place that reminds us of them.',
      },
      {
        title: 'Getting rid of them',
        text: 'Trying not to think of the song makes it {worse|worth|words|worst} in most cases. It helps to listen to it once from beginning to end, since it is mostly a fragment that {repeats|reports|replies|regrets} itself in our heads. Chewing gum works, too: it occupies the muscles with which we {silently|similarly|suddenly|slightly} sing along, and without them the song finds it hard to go on.',
      },
    ],
    question: {
      ask: 'Why does chewing gum help against a song in the head?',
      right: 'It keeps the muscles busy that we use for singing.',
      wrong: [
        'It reminds us of other songs.',
        'It makes the mind concentrate on the taste.',
        'It helps us to remember the end of the song.',
      ],
    },
    facts: {
      right: ['Songs that stick are mostly simple.', 'Hearing the whole song can make it go away.'],
      wrong: [
        'Songs come back mainly when we concentrate hard.',
        'Slow songs stick more often than fast ones.',
        'It is best to force oneself to forget the song.',
      ],
    },
  },
  {
    title: 'Houses made of wood',
    paragraphs: [
      {
        title: 'Tall and wooden',
        text: 'For a century, anyone who wanted to build high used steel and concrete. Now wooden towers of more than twenty floors {stand|stamp|sand|spend} in several cities. Their walls are made of thin boards that are {glued|glowed|glad|guided} across each other, which makes them as strong as concrete with only a fifth of the {weight|wait|height|width} to carry.',
      },
      {
        title: 'What about fire?',
        text: 'The first question is always about fire. Thick wood burns slowly and from the outside, and the black layer that {forms|firms|farms|frames} protects the rest. Steel, by contrast, becomes soft in great heat. The real {advantage|average|adventure|allowance} lies elsewhere: a growing tree takes carbon from the air, and a wooden house {stores|stars|stories|starts} it for as long as the house exists.',
      },
    ],
    question: {
      ask: 'What does the writer see as the main advantage of wooden towers?',
      right: 'They keep carbon out of the air.',
      wrong: [
        'They are cheaper than towers of concrete.',
        'They can be built higher than steel towers.',
        'They cannot catch fire.',
      ],
    },
    facts: {
      right: [
        'The glued boards are as strong as concrete.',
        'Steel loses its strength in a fire.',
        'Burnt wood on the surface protects the wood below it.',
      ],
      wrong: [
        'Wooden walls are heavier than concrete.',
        'There are no wooden buildings above ten floors.',
      ],
    },
  },
  {
    title: 'Small talk',
    paragraphs: [
      {
        title: 'Talking to strangers',
        text: 'Passengers on a train were asked either to sit in silence or to talk to the person {beside|besides|behind|because} them. Most expected the silent journey to be more pleasant. In fact, those who had talked {enjoyed|employed|enquired|endured} the trip more, and so, as far as the researchers could tell, did the strangers. We seem to {underestimate|understand|undertake|underline} how willing other people are to have a conversation.',
      },
      {
        title: 'Weak ties',
        text: 'Even very short exchanges matter. People who smile at the person who {serves|saves|solves|severs} their coffee, and say a few words, feel that they belong to a place. Sociologists {speak|spark|speed|sneak} of weak ties: people we know a little. It is often through them, rather than through close friends, that we {hear|hair|here|heal} of a new job or a free flat.',
      },
    ],
    question: {
      ask: 'What did the study on the train reveal?',
      right: 'People wrongly expect that they will not enjoy talking to strangers.',
      wrong: [
        'Most passengers prefer to travel in silence.',
        'Strangers feel disturbed when they are spoken to.',
        'Conversations make journeys seem longer.',
      ],
    },
    facts: {
      right: [
        'A short chat can give a feeling of belonging.',
        'People often find work through those they hardly know.',
      ],
      wrong: [
        'Weak ties are friendships that have ended.',
        'Close friends are the best source of news.',
        'Most passengers refused to talk.',
      ],
    },
  },
  {
    title: 'Rivers and borders',
    paragraphs: [
      {
        title: 'A moving border',
        text: 'A river seems to be a perfect border: it is easy to see and hard to cross. But rivers move. When the Rio Grande {shifted|shipped|sifted|shafted} its bed in the nineteenth century, a piece of Mexico suddenly {lay|lie|lead|lied} on the northern side. The two countries argued about it for a hundred years, until they {agreed|angered|argued|greeted} to put the river into a bed of concrete.',
      },
      {
        title: 'Sharing the water',
        text: 'Water itself causes more trouble than land. More than two hundred rivers are shared by {several|severe|seven|separate} countries, and a dam in one of them can dry the fields in the next. Yet real wars over water have been {rare|rear|rate|rural} in history. In most cases, neighbours who {disagree|disappear|discover|discuss} about nearly everything else have still signed a treaty about their river.',
      },
    ],
    question: {
      ask: 'How was the dispute about the Rio Grande settled?',
      right: 'The river was given a fixed bed.',
      wrong: [
        'The border was moved away from the river.',
        'Mexico sold the land to its neighbour.',
        'A dam was built to share the water.',
      ],
    },
    facts: {
      right: [
        'Over two hundred rivers belong to more than one country.',
        'Countries seldom go to war over water.',
      ],
      wrong: [
        'Rivers make borders that never change.',
        'The dispute lasted only a few years.',
        'Enemies are unable to agree on the use of a river.',
      ],
    },
  },
  {
    title: 'Teaching others',
    paragraphs: [
      {
        title: 'Learning by teaching',
        text: 'Students who expect to teach a text to somebody else learn it better than those who expect a test. They look for the main {points|paints|prints|pints} and arrange them in an order that makes sense. It is not even {necessary|accessory|successful|nervous} that the lesson takes place: the expectation alone changes how they {read|ride|ready|red} the page.',
      },
      {
        title: 'Where understanding ends',
        text: 'Explaining something aloud also shows us what we have not understood. We may feel sure that we know how a lock {works|wakes|walks|worries} until somebody asks us to describe it. Teachers make use of this when they let pupils {explain|explore|expand|exclaim} a topic in pairs. The pupil who speaks often {gains|games|gives|grains} more from it than the one who listens.',
      },
    ],
    question: {
      ask: 'What effect does the expectation of having to teach have?',
      right: 'Students organise what they read more carefully.',
      wrong: [
        'Students become too nervous to concentrate.',
        'Students read faster than before a test.',
        'Students learn the text by heart.',
      ],
    },
    facts: {
      right: [
        'Explaining reveals gaps in what we know.',
        'The speaker often learns more than the listener.',
      ],
      wrong: [
        'The effect disappears if the lesson is cancelled.',
        'Preparing for a test is the best way to learn.',
        'Pupils should work alone on new topics.',
      ],
    },
  },
];
