import {
  TOSAttentionedParagraph,
  TOSOrderedItem,
  TOSSection,
  TOSTextInsert,
  TOSTitle,
  TOSUnorderedItem,
} from './termsBlocks';

/** The operator's legal text. It is English in every language of the app. */
export const TermsOfService = () => (
  <>
    <TOSTitle>Tavrel Ombrin Terms of Service</TOSTitle>

    <TOSSection index="1">
      <TOSAttentionedParagraph attention="Our Agreement">
        These terms are a contract between you and Tavrel Ombrin (“we”, “us”). They cover the Tavrel
        Ombrin app on phones and in the browser, our web site, and everything that we offer through
        them (together, the “Service”). By creating an account or using the Service, you accept
        these terms.
      </TOSAttentionedParagraph>
    </TOSSection>
    <TOSTextInsert>
      If you do not agree with them, please do not use the Service. You can read this text at any
      time in the settings of the app.
    </TOSTextInsert>

    <TOSSection index="2">
      <TOSAttentionedParagraph attention="Who May Use the Service">
        You must be at least 13 years old, or older where the law of your country asks for a higher
        age to agree to such terms yourself. If you are younger than that, a parent or guardian has
        to accept these terms for you and stays responsible for your use of the Service.
      </TOSAttentionedParagraph>
    </TOSSection>

    <TOSSection index="3">
      <TOSAttentionedParagraph attention="Your Account">
        Give us an email address that is yours and keep it up to date, because we use it to
        recognize you. Keep your password to yourself. You are responsible for what happens through
        your account, unless it happened without any fault of yours. If you think that somebody else
        has got into it, change your password and tell us without delay.
      </TOSAttentionedParagraph>
    </TOSSection>

    <TOSSection index="4">
      <TOSAttentionedParagraph attention="What We Offer">
        The Service helps you learn a language with flashcards that you make from words, sentences,
        pictures and sound, with reviews at the right time, with pronunciation training and with
        lessons. Which of these you can use depends on the language that you learn and on your
        device.
      </TOSAttentionedParagraph>
    </TOSSection>
    <TOSTextInsert>
      Some features need an internet connection, a microphone or a camera. Without them, or without
      your permission to use them, the rest of the Service still works.
    </TOSTextInsert>

    <TOSSection index="5">
      <TOSAttentionedParagraph attention="Fair Use">
        We want the Service to stay pleasant and safe for everybody who learns with it. You agree
        that you will not:
      </TOSAttentionedParagraph>
    </TOSSection>
    <TOSUnorderedItem>break the law with the help of the Service;</TOSUnorderedItem>
    <TOSUnorderedItem>
      upload anything that threatens, harasses, humiliates or deceives other people;
    </TOSUnorderedItem>
    <TOSUnorderedItem>
      upload pictures, texts or recordings that you have no right to use;
    </TOSUnorderedItem>
    <TOSUnorderedItem>
      upload pictures or recordings of other people against their will;
    </TOSUnorderedItem>
    <TOSUnorderedItem>
      pretend to be somebody else, or use another learner’s account;
    </TOSUnorderedItem>
    <TOSUnorderedItem>
      copy our lessons, sentences, videos or pictures in bulk, by hand or by program;
    </TOSUnorderedItem>
    <TOSUnorderedItem>
      sell, rent or publish the Service or parts of it as your own;
    </TOSUnorderedItem>
    <TOSUnorderedItem>
      spread viruses, overload our servers or get around our security measures;
    </TOSUnorderedItem>
    <TOSUnorderedItem>
      manipulate streaks, rankings or games, for example with automated answers.
    </TOSUnorderedItem>

    <TOSSection index="6">
      <TOSAttentionedParagraph attention="What Belongs to Us">
        The app, its design, its name and the lessons, sentences, drawings, videos and sounds that
        we provide belong to us or to those who have licensed them to us. Using the Service does not
        transfer any of these rights to you.
      </TOSAttentionedParagraph>
    </TOSSection>

    <TOSSection index="7">
      <TOSAttentionedParagraph attention="Your Right to Use the Service">
        For as long as you keep to these terms, you may install the app on your own devices and use
        it to learn. This right is personal: you cannot sell it or pass it on. Teachers are welcome
        to show the app in class.
      </TOSAttentionedParagraph>
    </TOSSection>

    <TOSSection index="8">
      <TOSAttentionedParagraph attention="What Belongs to You" />
    </TOSSection>
    <TOSOrderedItem index="a)" attention="Your Content">
      The texts, photos, drawings and recordings that you add to the Service remain yours. We claim
      no ownership of them.
    </TOSOrderedItem>
    <TOSOrderedItem index="b)" attention="What We May Do With It">
      You allow us to store, copy, convert and transmit your content as far as this is necessary to
      provide the Service to you: for example, to show your photo on a flashcard on each of your
      devices. This permission ends when you delete the content or your account.
    </TOSOrderedItem>
    <TOSOrderedItem index="c)" attention="What We May Remove">
      We do not check your content before you upload it. If we learn that it breaks the law or these
      terms, we may remove it. Where we can, we will tell you why.
    </TOSOrderedItem>

    <TOSSection index="9">
      <TOSAttentionedParagraph attention="Content and Services of Others">
        The Service shows pictures that are found on the internet, translations and dictionary
        entries from other providers, and links to web sites that we do not run. Their owners are
        responsible for them, and their own terms may apply.
      </TOSAttentionedParagraph>
    </TOSSection>
    <TOSTextInsert>
      If a picture or a text in the Service belongs to you and should not be there, write to us. We
      will look into it and remove it where you are right.
    </TOSTextInsert>

    <TOSSection index="10">
      <TOSAttentionedParagraph attention="Learning Takes Practice">
        We build the Service on what is known about memory and pronunciation, but how far you get
        depends on you, too. Levels, word counts and forecasts in the app are estimates. They do not
        replace a language examination or a certificate.
      </TOSAttentionedParagraph>
    </TOSSection>

    <TOSSection index="11">
      <TOSAttentionedParagraph attention="Streaks, Achievements and Rankings">
        These are there to keep you motivated. They have no monetary value and cannot be exchanged
        for money or goods. We may correct them if they came about through an error or by cheating.
      </TOSAttentionedParagraph>
    </TOSSection>

    <TOSSection index="12">
      <TOSAttentionedParagraph attention="Reminders and Messages">
        With your permission, the app reminds you to study. You can change the time or switch the
        reminders off in the settings. We also send you messages that concern your account, such as
        an email to confirm your address; these belong to the Service.
      </TOSAttentionedParagraph>
    </TOSSection>

    <TOSSection index="13">
      <TOSAttentionedParagraph attention="Your Device and Your Connection">
        You need a suitable device and an internet connection, and you pay their costs yourself.
        Pictures, sounds and videos can use a noticeable amount of data.
      </TOSAttentionedParagraph>
    </TOSSection>
    <TOSTextInsert>
      Please keep the app up to date. Old versions may stop working when we improve the Service or
      close a security gap.
    </TOSTextInsert>

    <TOSSection index="14">
      <TOSAttentionedParagraph attention="Changes to the Service">
        We keep working on the Service. We may add, change or end features, and we may interrupt the
        Service for maintenance. If we ever end the Service as a whole, we will announce it in the
        app in good time.
      </TOSAttentionedParagraph>
    </TOSSection>

    <TOSSection index="15">
      <TOSAttentionedParagraph attention="Ending This Agreement">
        You may stop using the Service at any time and without giving a reason. To end this
        agreement, delete your account in the settings of the app or ask us to do it for you.
      </TOSAttentionedParagraph>
    </TOSSection>
    <TOSTextInsert>
      We may suspend or close your account if you seriously or repeatedly break these terms. Unless
      the matter is urgent, we will warn you first and give you the chance to put it right.
    </TOSTextInsert>
    <TOSTextInsert>
      When an account is deleted, its flashcards, its progress and its settings are erased. This
      cannot be undone, so save what you want to keep before you do it.
    </TOSTextInsert>

    <TOSSection index="16">
      <TOSAttentionedParagraph attention="Your Data">
        To provide the Service, we process your email address, your flashcards, your answers, your
        settings and technical details of your device. We also record how the app is used, so that
        we can find errors and improve it. You may ask us which data we hold about you, have it
        corrected, or have it deleted.
      </TOSAttentionedParagraph>
    </TOSSection>

    <TOSSection index="17">
      <TOSAttentionedParagraph attention="Your Ideas">
        We are glad about every suggestion. If you send us one, we may use it to improve the Service
        without owing you anything for it. You remain free to use your idea elsewhere.
      </TOSAttentionedParagraph>
    </TOSSection>

    <TOSSection index="18">
      <TOSAttentionedParagraph attention="What We Cannot Promise, and Our Liability">
        We provide the Service with care, but as it is and as it is available. As far as the law
        allows, we do not promise that:
      </TOSAttentionedParagraph>
    </TOSSection>
    <TOSUnorderedItem>the Service is always available;</TOSUnorderedItem>
    <TOSUnorderedItem>the Service is free of errors;</TOSUnorderedItem>
    <TOSUnorderedItem>every translation and every example is correct;</TOSUnorderedItem>
    <TOSUnorderedItem>
      speech recognition understands and judges your pronunciation rightly;
    </TOSUnorderedItem>
    <TOSUnorderedItem>the Service works on every device;</TOSUnorderedItem>
    <TOSUnorderedItem>reminders always reach you, or reach you on time;</TOSUnorderedItem>
    <TOSUnorderedItem>you will reach a certain level by a certain day.</TOSUnorderedItem>
    <TOSTextInsert>
      Please do not rely on the Service where a wrong word could do harm, for example in medical or
      legal matters. Ask a qualified translator instead.
    </TOSTextInsert>
    <TOSTextInsert>As far as the law allows, we are not liable for:</TOSTextInsert>
    <TOSUnorderedItem>damage that neither we nor you could foresee;</TOSUnorderedItem>
    <TOSUnorderedItem>lost profit, lost business or lost opportunities;</TOSUnorderedItem>
    <TOSUnorderedItem>
      content, products and web sites of others, even if the Service leads to them;
    </TOSUnorderedItem>
    <TOSUnorderedItem>
      events beyond our control, such as power cuts or failures of the internet.
    </TOSUnorderedItem>
    <TOSTextInsert>
      In all other cases, our liability is limited to the amount that you have paid us for the
      Service in the twelve months before the damage occurred.
    </TOSTextInsert>
    <TOSTextInsert>
      None of this limits our liability for intent, for gross negligence, for death or injury, or
      for anything else for which the law does not allow a limit.
    </TOSTextInsert>
    <TOSTextInsert>
      If you are a consumer, you also keep all the rights that the law of your country gives you.
    </TOSTextInsert>

    <TOSSection index="19">
      <TOSAttentionedParagraph attention="If We Disagree">
        Most problems can be solved by talking about them. Please write to us first and describe
        what has happened and what you would like us to do.
      </TOSAttentionedParagraph>
    </TOSSection>
    <TOSTextInsert>
      We will try to find a solution with you within 30 days. During this time, neither of us will
      go to court, except where a deadline would otherwise pass or urgent protection is needed.
    </TOSTextInsert>
    <TOSTextInsert>
      This agreement is governed by the law of the place where Tavrel Ombrin is established.
    </TOSTextInsert>
    <TOSTextInsert>
      The courts of that place decide disputes that we cannot settle between us.
    </TOSTextInsert>
    <TOSTextInsert>
      If you are a consumer, you may also turn to the courts of the country where you live, and its
      mandatory rules continue to protect you.
    </TOSTextInsert>

    <TOSSection index="20">
      <TOSAttentionedParagraph attention="Changes to These Terms">
        We may change these terms when the Service or the law changes. We will tell you about
        important changes in the app or by email at least 30 days before they take effect. If you do
        not agree, you can delete your account before that day. If you go on using the Service
        afterwards, the new terms apply.
      </TOSAttentionedParagraph>
    </TOSSection>

    <TOSSection index="21">
      <TOSAttentionedParagraph attention="The Rest of the Agreement">
        If a part of these terms turns out to be invalid, the other parts remain in force. If we do
        not enforce a rule at once, we do not give it up. You may not transfer this agreement to
        somebody else; we may transfer it to a company that takes over the Service, as long as your
        rights remain the same.
      </TOSAttentionedParagraph>
    </TOSSection>

    <TOSSection index="22">
      <TOSAttentionedParagraph attention="How to Reach Us">
        For questions about these terms, your account or your data, choose “Contact Support” in the
        settings of the app. We are happy to help.
      </TOSAttentionedParagraph>
    </TOSSection>
  </>
);
