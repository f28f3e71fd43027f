/**
 * Holds the sample legal texts as HTML fragments, which `legalDocuments` serves, most of them
 * encoded. Each template begins and ends with a line break, because the markup starts on the line
 * after the backtick. Between them they contain headings, a list, a table, a mail link and
 * characters outside ASCII, so whatever displays them has to cope with all of these.
 */
export const termsOfUse = `
<p>These terms apply to everybody who uses this app at a site of Halden Voss (“we”, “us”).</p>
<h2>1. Your account</h2>
<p>Your account is yours alone. Choose a password that you use nowhere else, and tell reception if you think that somebody knows it. When you leave the site for good, your account is closed within 30 days.</p>
<h2>2. What you send us</h2>
<p>Requests, pictures and comments go to the people who look after your site. Please show no faces and no screens in your pictures.</p>
<h2>3. Fair use</h2>
<ul>
  <li>Report what is broken, not who broke it.</li>
  <li>For an emergency call the site’s emergency number, never use this app.</li>
  <li>Don’t book, order or request on behalf of somebody who doesn’t know about it.</li>
</ul>
<h2>4. Availability</h2>
<p>We do our best to keep the app running day and night. Maintenance is announced two days ahead — usually on a Sunday.</p>
`

/**
 * Goes out as Base64 over UTF-8 bytes. The “ë” in it takes two bytes, 195 and 171, so a reader
 * that turns each byte into a character of its own would show two wrong letters.
 */
export const privacyPolicy = `
<p>We collect as little as we can, keep it as briefly as we can, and sell none of it.</p>
<h2>What we know about you</h2>
<table>
  <tr><th>What</th><th>Why</th><th>How long</th></tr>
  <tr><td>Name, e-mail address, phone number</td><td>So that we can answer you</td><td>As long as you have an account</td></tr>
  <tr><td>Your site and your preferred place</td><td>So that help finds you</td><td>As long as you have an account</td></tr>
  <tr><td>Requests and their pictures</td><td>To do the work and to learn from it</td><td>24 months</td></tr>
  <tr><td>Orders and invoices</td><td>The law asks for it</td><td>10 years</td></tr>
</table>
<h2>Where you are</h2>
<p>The app asks for your position to sort sites by distance. It stays on your device.</p>
<h2>Your rights</h2>
<p>You can see, correct, export and delete your data. Write to <a href="mailto:privacy@haldenvoss.example">privacy@haldenvoss.example</a>; Zoë Lindqvist, our data protection officer, answers within a week.</p>
`

/**
 * Served as it stands, without any encoding. Apostrophes, the euro sign and the dash are written
 * as entities, so the text itself is plain ASCII.
 */
export const termsOfSale = `
<p>They apply to everything that you order and pay for in this app: meals, snacks and goods of the site&rsquo;s shop.</p>
<h2>Prices</h2>
<p>Prices include VAT. An order under 5&nbsp;&euro; can only be paid at the counter.</p>
<h2>Pick-up</h2>
<p>Your order waits for you for 30 minutes after the time that you chose. After that we give it away, and we can&rsquo;t refund it.</p>
<h2>Something is wrong?</h2>
<p>Tell the counter the same day, and you get it replaced or your money back &mdash; whichever you prefer.</p>
`

/**
 * Encoded twice, first to entities and then to Base64, so a reader has to undo the Base64 before
 * the entities.
 */
export const imprint = `
<p>Halden Voss Europe SAS<br>14 quai des Aulnes, 69002 Lyon, France</p>
<p>Represented by Hélène Marchetti<br>Telephone +33 4 55 00 12 00</p>
`
