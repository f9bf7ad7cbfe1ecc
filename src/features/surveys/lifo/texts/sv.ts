/*
 * Holds the Swedish words of the LIFO report as four Markdown strings. They come in through the
 * dynamic import in `loadReportTexts`, and `Report` then lays them out around two charts: aims and
 * introduction above the first, pressure between the two, styles at the end. The strings lean on
 * that layout. Steps 1 to 3 run from the introduction into the pressure text, and both of these
 * end with a section about the chart right below them. Moving a paragraph to another string, or a
 * chart to another place, breaks such references.
 */
import type { ReportTexts } from './texts';

/**
 * The figures in the prose have to agree with each other. With 30, 28, 20 and 12 points, which
 * make 90, the most preferred styles are 30 and 28 (down to 27), the least preferred is 12 (up to
 * 15), and 20 is the reserve. Four styles can be ranked in 4 × 3 × 2 × 1 = 24 ways, and two such
 * rankings give 24 × 24 = 576. Lines start at the margin because indentation inside a template
 * literal becomes part of the text, and four spaces can turn a Markdown paragraph into a code
 * block.
 */
export const sv: ReportTexts = {
  aims: `
# SYFTE

- Att se dina styrkor och använda dem medvetet
- Att märka när en styrka slår över
- Att lättare förstå dem som inte är som du
`,

  introduction: `
# Börja med det som fungerar

*”Den som känner sina styrkor vet också när det är dags att ta hjälp av någon annans.”*

Den här rapporten visar hur du helst gör när allt går som det ska, och vad som händer med det när det inte gör det. Den bygger på dina egna svar och beskriver alltså dig som du ser dig själv. Inget resultat är bättre än något annat. Varje stil är en styrka, och varje styrka kan gå till överdrift.

Vi använder alla fyra stilar: stödjande givande, styrande tagande, bevarande hållande och anpassande förhandlande. Det som skiljer oss åt är hur mycket vi tycker om var och en av dem, och hur snabbt vi tar till den. Det är vad siffrorna berättar.

# Vad siffrorna betyder

Varje stil har mellan 9 och 36 poäng, och tillsammans blir de fyra alltid 90. Sortera dina stilar med hjälp av dem:

- **Mest föredragen:** stilen med högst poäng, och de stilar som ligger högst 3 poäng under den. Den tar du till först, ofta utan att märka det.
- **Minst föredragen:** stilen med lägst poäng, och de stilar som ligger högst 3 poäng över den. Du kan använda den, men den kostar mer kraft, och du ser kanske inte när den skulle hjälpa.
- **Reserv:** det som ligger däremellan. Hit vänder du dig när ditt förstahandsval inte för dig vidare.

Ligger alla dina poäng nära varandra? Då växlar du lätt mellan stilarna. Det gör dig flexibel, men andra kan ha svårare att veta var de har dig.

# Så läser du ditt resultat

**Steg 1.** Börja med de gynnsamma förhållandena. Poängen står i det första diagrammet, och i den övre summaraden om din rapport har tabeller. Skriv upp vilka stilar du föredrar mest och minst och vilka som är din reserv. Tänk sedan på en dag i förra veckan som gick bra. Var känner du igen dig?

# När det går bra

**Så här är du när du är som bäst.** Varje fjärdedel av diagrammet är en stil, och ju längre ut den når, desto hellre använder du den. Den övre halvan handlar om människor och den undre om uppgiften. Till höger handlar du, till vänster tänker du efter. Finns det en punkt i diagrammet visar den vart dina fyra poäng drar dig.
`,

  pressure: `
# Samma person en svårare dag

**Steg 2.** Titta nu på de ogynnsamma förhållandena: det andra diagrammet, och den nedre summaraden om det finns tabeller. Där ser du hur du gör när du är stressad, hamnar i en konflikt eller inte når fram till någon. Sortera dina stilar på samma sätt som förut.

**Steg 3.** Jämför de två resultaten, en stil i taget.

- En stil som **får fler** poäng är en som du stöder dig på under press. Fråga dig om det då blir för mycket av den. Beslutsamhet kan bli otålighet, och omsorg kan bli tvekan.
- En stil som **får färre** poäng är en som du släpper när det blir svårt. Det kan vara just den som de andra saknar hos dig då.
- Är det nästan ingen skillnad? Då vet folk var de har dig, vad som än händer. Se bara till att det som fungerar en bra dag också fungerar en dålig.

Välj en sak att pröva nästa gång du känner att pressen ökar, och berätta om den för någon du litar på. Andra ser ofta förändringen före dig.

# När det blir svårt

Det här diagrammet läser du som det första. Har det punkter visar den gröna var du står när allt är bra och den röda var du hamnar under press. Pilen mellan dem är vägen du rör dig. En lång pil betyder att andra möter en ganska annorlunda person när det är svårt.
`,

  styles: `
Ingen är bara en enda stil. Du har alla fyra, i en egen blandning: de kan rangordnas på 24 sätt, och eftersom ordningen kan bli en annan under press finns det 576 kombinationer. Se därför beskrivningarna här nedanför som färger att måla med, och inte som fack att hamna i.

Läs först om den stil som du föredrar mest, och sedan om den som du föredrar minst. Den andra säger ofta mer. Den beskriver människor som du kan ha svårt att förstå, och som kan bidra med just det du själv saknar.

### Stödjande givande

Du vill göra det rätta, och göra det ordentligt. Du ställer höga krav, mest på dig själv, och vill gärna vara till nytta. Andra litar på dig eftersom du lyssnar, håller vad du lovar och låter dem få äran. Under press kan du ta på dig för mycket, ha svårt att säga nej och bli besviken när ingen märker det. Du trivs bäst med människor som är ärliga och uppskattar att man anstränger sig. Det här hjälper dig: be om stöd innan du behöver det, och låt bra vara bra nog.

### Styrande tagande

Du vill få saker gjorda, och du vill få dem gjorda nu. Du ser möjligheter, bestämmer dig snabbt och tycker om utmaningar. Andra följer dig eftersom du vet vart du är på väg och vågar ta första steget. Under press kan du bli otålig, avbryta och köra över dem som behöver mer tid. Du trivs bäst när du har fria händer och får raka besked om vad som förväntas. Det här hjälper dig: ställ en fråga till innan du bestämmer, och räkna till tio innan du tar över.

### Bevarande hållande

Du vill veta vad du gör. Du samlar fakta, väger för och emot och bygger på det som har visat sig hålla. Andra förlitar sig på dig eftersom du är lugn, saklig och väl förberedd, och avslutar det du påbörjar. Under press kan du dra dig undan, fastna i detaljer eller hålla fast vid en plan som inte längre passar. Du trivs bäst när du får information i god tid, och skäl till det som ska ändras. Det här hjälper dig: säg högt vad du tänker, och bestäm när du senast ska ha fattat ett beslut.

### Anpassande förhandlande

Du vill att människor ska komma överens. Du känner av stämningen i ett rum, hittar de rätta orden och kan se en sak från flera håll. Andra vill gärna ha dig med eftersom du är öppen, glad och lätt att prata med. Under press kan du ge med dig för tidigt, skämta om det som är allvar och lämna andra osäkra på vad du tycker. Du trivs bäst bland vänliga människor och med lite omväxling. Det här hjälper dig: bestäm vad du tycker innan du hör de andra, och säg det även om någon inte kommer att gilla det.
`,
};
