/** User names that the bank keeps for itself. */
const userNameRestrict = [
  'admin',
  'administrator',
  'customerservice',
  'customersupport',
  'support',
  'root',
  'customer_service',
  'customer_support',
];

/** Passwords that everybody tries first, in lower case. */
const passwordRestrict = `
  00000000 01234567 0987654321 10101010 10203040 1029384756 1111111 11111111 111111111 11112222 111222333
  11223344 1122334455 112233445566 11235813 12121212 12131415 12312312 123123123 12332112 12341234 12344321
  123454321 123456654321 1234567 12345678 123456789 1234567890 123456789012 1234567890123 12345678910
  1234567a 123456aa 12345abc 12345qwe 1234abc 1234abcd 1234asdf 1234qwer 12369874 123qwe123 12qwaszx
  13131313 13243546 147258369 14789632 1a2b3c4d 1q2w3e4r 1q2w3e4r5t 1q2w3e4r5t6y 1qaz2wsx 1qaz2wsx3edc
  1qazxsw2 22222222 23456789 25802580 2wsx3edc 31415926 33333333 43211234 44444444 55555555 66666666 7654321
  7777777 77777777 78945612 789456123 87654321 88888888 98765432 987654321 99999999 a1234567 a1b2c3d4
  aa123456 aabbccdd aardvark abc1234 abc12345 abcabc12 abcd1234 abcdef11 abcdef12 abcdefg1 abcdefgh
  abcdefghi abcdefghij abcdefghijkl aberdeen access11 access12 account1 achilles admin123 airborne airforce
  alphabet amanda11 amanda12 america1 american anaconda andrew11 andrew12 angelica angels11 angels12
  anthony1 apple123 applepie aquarius arizona1 asdf1234 asdfasdf asdfghj asdfghjk asdfghjkl ashley11
  ashley12 atlantis autumn11 autumn12 awesome1 babyblue babyface babygirl backdoor bailey11 bailey12
  balloons banana11 banana12 baseball baseball1 baseball123 benjamin berlin11 berlin12 bernardo beverley
  birthday black123 blackcat blackdog blahblah blessing bluebird blueeyes bluemoon bonehead bookworm
  boomboom boomer11 boomer12 brandon1 brighton brooklyn bubbles1 bulldog1 bullseye business buttons1
  cameron1 captain1 caroline cavalier cerberus chainsaw champion changeme charles1 charlie charlie1 checkers
  cheese11 cheese12 chester1 chicago1 chicken1 chickens chris123 chuckles cinnamon clarinet colombia
  colorado commando computer computer1 computer123 concrete cookie11 cookie12 country1 courtney creative
  cricket1 crusader crystal1 cupcake1 dakota11 dakota12 daniel11 daniel12 danielle darkness david123
  december designer destiny1 diamond1 diamonds digital1 dingdong dinosaur discover dolphin1 dolphins
  dominic1 doomsday dragon11 dragon12 dragon123 dreamer1 drummer1 dynamite eagle123 eastside eclipse1
  einstein eldorado electron elephant emerald1 eternity explorer extreme1 family11 family12 fantasy1
  february fernando fireman1 firewall fishing1 flamingo flexible florida1 flower11 flower12 flowers1
  football football1 football123 forever1 francois freckles freedom freedom1 friend11 friend12 frontier
  fullmoon gabriel1 gabriela gargoyle general1 george11 george12 geronimo getmoney ginger11 ginger12
  giovanni giraffe1 giuseppe golden11 golden12 goldfish goldstar golfball goodbye1 goodluck goodtime
  green123 greenday guardian guest123 hannah11 hannah12 hannibal happy123 happyday hawaiian heather1
  hedgehog hello123 henry123 highland hockey11 hockey12 holiday1 hongkong hunter11 hunter12 hyperion
  icecream illusion iloveyou iloveyou1 iloveyou12 iloveyou123 immortal infinity internet intrepid intruder
  isabella islander jackson1 james123 january1 jasmine1 jennifer jessica jessica1 johannes jonathan joshua11
  joshua12 jupiter1 justdoit justice1 justin11 justin12 kamikaze kangaroo kathleen kevin123 keyboard
  keystone kimberly kingkong kingston kittycat labrador lacrosse laura123 leonardo leopard1 letmein letmein1
  letmein12 letmein123 liberty1 login123 lollipop lollypop london11 london12 lonestar longhorn love123
  love1234 lovelove lucky123 luckydog madeline madison1 magic123 magician magicman majestic mamapapa
  marathon margaret maria123 marianne mariners market11 market12 master11 master12 master123 matthew1
  maverick maximus1 maxwell1 meatball mechanic melissa1 member11 member12 meowmeow mercury1 meridian michael
  michael1 michelle midnight monalisa money123 mongoose monkey11 monkey12 monkey123 monster monster1
  montana1 montreal moonbeam mortgage mountain mushroom music123 musicman natasha1 nebraska newyork1
  nicholas nicole11 nicole12 november oblivion october1 octopus1 office11 office12 oliver11 oliver12
  operator orange11 orange12 p4ssword pa55w0rd pa55word panther1 paradise pass123 pass1234 passcode passpass
  passport passw0rd password password1 password11 password12 password123 patches1 patricia patrick1 peace123
  peaches1 penelope penguin1 penguins people11 people12 pepper11 pepper12 peter123 peterpan pharmacy
  phoenix1 pianoman pingpong platinum plymouth popcorn1 portland portugal poseidon preacher precious
  princess princess1 princess123 private1 pumpkin1 pumpkins purple11 purple12 q1w2e3r4 q1w2e3r4t5 qazwsx11
  qazwsx12 qazwsx123 qazwsxed queen123 qwe12345 qwer1234 qwerqwer qwert123 qwerty11 qwerty12 qwerty123
  qwerty1234 qwerty12345 qwerty123456 qwertyu qwertyui qwertyuiop qwertyuiop12 qwertyuiop123 rainbow
  rainbow1 rainbows rebecca1 reckless renegade robert11 robert12 rocket11 rocket12 sailboat samantha
  sandman1 santiago sapphire sarah123 saturday scooter1 scorpio1 scotland scrabble seahawks secret11
  secret12 security sentinel server12 shadow11 shadow12 shadow123 shamrock shanghai shannon1 sherlock
  showtime silver11 silver12 simon123 skittles skyline1 smile123 sneakers snowball soccer11 soccer12
  socrates softball software soulmate spaceman sparkle1 sparky11 sparky12 spartan1 spectrum spencer1
  spitfire splinter spring11 spring12 squirrel stallion stardust starfire starfish starship stranger
  success1 summer11 summer12 summer123 sunbeams sunnyday sunshine sunshine1 sunshine12 sunshine123 super123
  swimming sydney11 sydney12 syracuse system11 system12 talisman test123 test1234 testtest thailand thankyou
  theodore thomas11 thomas12 thunder1 thursday tiffany1 tiger123 tigger11 tigger12 titanic1 titanium
  traveler treasure triangle trinity1 trombone trouble1 truelove trustme1 turtle11 turtle12 twilight
  ultimate umbrella underdog user1234 vacation valkyrie vanguard veronica victoria virginia warrior1
  warriors waterloo welcome welcome1 welcome12 welcome123 werewolf westwood whatever whiskers white123
  wildcard wildcats wildfire william1 winston1 winter11 winter12 winter123 wishbone wolfgang woodland
  yellow11 yellow12 yosemite zaq12wsx zxcv1234 zxcvbnm zxcvbnm1 zxcvzxcv
`
  .trim()
  .split(/\s+/);

/** What nobody may choose, whatever his language. */
export const restrictedTokens = { language: { en: { data: { userNameRestrict, passwordRestrict } } } };
