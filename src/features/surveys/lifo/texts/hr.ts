/*
 * Holds the Croatian prose of the report, with the same keys and the same Markdown structure as
 * the English one. Here `aims` has a heading and a list of three goals. The steps run on from
 * `introduction` into `pressure`, so the two only make sense in that order. Scores, limits and the
 * meaning of the chart's halves are repeated in words, so a change to them has to be made in both
 * languages.
 */
import type { ReportTexts } from './texts';

/**
 * The reader is addressed as "ti", in wording that avoids endings that show gender, such as
 * "prilagodljivom osobom" or "dolaziš s dobrom pripremom"; new sentences should keep to that. The
 * style names are inflected in `introduction` ("podržavanjem i davanjem") but stand in the
 * nominative as headings in `styles` ("Podržavanje i davanje"), so searching for one form misses
 * the other. The sorting rule is the same: with 30, 24, 20 and 16, only 30 is "najdraži", as 24
 * lies 6 below it, only 16 is "najmanje drag", and the two between are "pričuvni".
 */
export const hr: ReportTexts = {
  aims: `
# CILJ

- Upoznati svoje snage i svjesno ih koristiti
- Primijetiti kad neka snaga prijeđe u pretjerivanje
- Lakše razumjeti one koji nisu poput tebe
`,

  introduction: `
Ovo izvješće pokazuje kako najradije postupaš kad je sve u redu i što se s time događa kad nije. Temelji se na tvojim odgovorima, pa te opisuje onako kako vidiš sebe. Nijedan rezultat nije bolji od drugoga. Svaki je stil snaga, a u svakoj se snazi može pretjerati.

Svi se služimo četirima stilovima: podržavanjem i davanjem, kontroliranjem i preuzimanjem, čuvanjem i zadržavanjem te prilagođavanjem i dogovaranjem. Razlikujemo se po tome koliko nam je koji od njih drag i koliko brzo za njim posežemo. Upravo to govore brojke.

# Što znače brojevi

Svaki stil ima od 9 do 36 bodova, a sva četiri zajedno uvijek daju 90. Prema bodovima razvrstaj svoje stilove:

- **Najdraži:** stil s najviše bodova i svaki koji za njim zaostaje najviše 3 boda. Za njim posežeš najprije, često a da to i ne primijetiš.
- **Najmanje drag:** stil s najmanje bodova i svaki koji ima najviše 3 boda više. Možeš se njime služiti, ali te stoji više truda i možda ne vidiš kad bi ti pomogao.
- **Pričuvni:** sve što je između. Njemu se okrećeš kad te prvi izbor ne vodi dalje.

Jesu li ti svi rezultati blizu jedan drugome? Tada lako prelaziš iz jednog stila u drugi. To te čini prilagodljivom osobom, ali drugima može biti teže znati što od tebe očekivati.

# Kako čitati rezultat

**Prvi korak.** Počni od povoljnih uvjeta. Njihovi su bodovi na prvom grafikonu, a ako izvješće ima tablice, i u gornjem retku sa zbrojevima. Zapiši koji su ti stilovi najdraži, koji najmanje dragi, a koji pričuvni. Zatim se sjeti nekog dana iz prošlog tjedna koji je dobro prošao. U čemu se prepoznaješ?

# Kad sve ide dobro

**Ovo si ti u najboljem izdanju.** Svaka je četvrtina grafikona jedan stil, a što dalje seže, to se njime radije služiš. Gornja polovica govori o ljudima, a donja o zadatku. Desna je strana djelovanje, a lijeva promišljanje. Ako je na grafikonu točka, ona pokazuje kamo te vuku tvoja četiri rezultata.
`,

  pressure: `
# Ista osoba u težem danu

**Drugi korak.** Pogledaj sada nepovoljne uvjete: drugi grafikon, a ako ima tablica, i donji redak sa zbrojevima. Oni pokazuju kako postupaš pod stresom, u sukobu ili kad do nekoga ne uspijevaš doprijeti. Razvrstaj svoje stilove na isti način kao prije.

**Treći korak.** Usporedi dva rezultata, stil po stil.

- Stil koji **dobiva** bodove onaj je na koji se pod pritiskom oslanjaš. Zapitaj se ima li ga tada previše. Odlučnost može prijeći u nestrpljenje, a pažljivost u oklijevanje.
- Stil koji **gubi** bodove onaj je koji napuštaš kad postane teško. Možda drugima kod tebe tada nedostaje baš on.
- Gotovo se ništa nije promijenilo? Tada ljudi znaju na čemu su s tobom, što god se dogodilo. Samo provjeri pomaže li ti ono što vrijedi u dobrom danu i u lošem.

Odaberi jednu stvar koju ćeš isprobati kad idući put osjetiš da pritisak raste, i reci za nju nekome kome vjeruješ. Drugi promjenu često primijete prije tebe.

# Kad postane teško

Ovaj se grafikon čita kao i prvi. Ako su na njemu točke, zelena pokazuje gdje si kad je sve u redu, a crvena gdje završiš pod pritiskom. Strelica između njih put je koji prelaziš. Duga strelica znači da drugi u teškom danu susreću prilično drukčiju osobu.
`,

  styles: `
# Četiri stila

Nitko nije samo jedan stil. Imaš sva četiri, u vlastitoj mješavini: prema tome koliko su ti dragi mogu se poredati na 24 načina, a kako poredak pod pritiskom može biti drukčiji, mogućih je kombinacija 576. Zato opise u nastavku shvati kao boje kojima slikaš, a ne kao ladice u koje te treba spremiti.

Najprije pročitaj opis stila koji ti je najdraži, a zatim onoga koji ti je najmanje drag. Drugi često kaže više. Opisuje ljude koje možda teško razumiješ, a koji mogu pridonijeti upravo onim što tebi nedostaje.

### Podržavanje i davanje

Želiš činiti ono što je ispravno i činiti to dobro. Postavljaš visoka mjerila, najviše sebi, i voliš biti od koristi. Ljudi ti vjeruju jer slušaš, držiš riječ i zasluge prepuštaš drugima. Pod pritiskom možeš preuzeti previše, teško reći „ne” i razočarati se kad to nitko ne primijeti. Najbolje surađuješ s ljudima koji su iskreni i cijene trud. Što ti pomaže: zatraži podršku prije nego što ti zatreba i dopusti da dobro bude dovoljno dobro.

### Kontroliranje i preuzimanje

Želiš da stvari budu gotove, i to odmah. Vidiš prilike, brzo odlučuješ i voliš izazove. Ljudi te slijede jer znaš kamo ideš i usuđuješ se napraviti prvi korak. Pod pritiskom možeš izgubiti strpljenje, upadati drugima u riječ i pregaziti one kojima treba više vremena. Najbolje radiš kad imaš slobodne ruke i kad ti se otvoreno kaže što se očekuje. Što ti pomaže: postavi još jedno pitanje prije nego što odlučiš i izbroji do deset prije nego što preuzmeš stvar.

### Čuvanje i zadržavanje

Želiš znati što radiš. Prikupljaš činjenice, važeš razloge za i protiv i gradiš na onome što se pokazalo dobrim. Ljudi se oslanjaju na tebe jer čuvaš mir, držiš se činjenica, dolaziš s dobrom pripremom i završavaš što započneš. Pod pritiskom se možeš povući, zapeti u pojedinostima ili se držati plana koji više ne odgovara. Najbolje radiš kad informacije dobiješ na vrijeme, zajedno s razlozima za ono što se mijenja. Što ti pomaže: reci naglas što misliš i odredi rok do kojeg ćeš odlučiti.

### Prilagođavanje i dogovaranje

Želiš da se ljudi međusobno slažu. Osjećaš raspoloženje u prostoriji, nalaziš prave riječi i stvar vidiš s više strana. Ljudi te rado imaju u društvu jer zračiš vedrinom i s tobom je lako razgovarati. Pod pritiskom možeš prerano popustiti, šaliti se na račun ozbiljnih stvari i ostaviti druge u nedoumici o tome što zapravo misliš. Najbolje radiš među srdačnim ljudima i uz malo raznolikosti. Što ti pomaže: odluči što misliš prije nego što čuješ druge i reci to čak i ako se nekome neće svidjeti.
`,
};
