/*
 * Prepares the solution text as soon as the question changes, before any answer is given. Show
 * hides the object for questions without such a text, and GetText builds it for the others.
 */
using Japanese;
using TextTools;

/// <summary>The right answer with its other writing and its meaning.</summary>
public sealed class TestQuestionAnswerTextView : BasicText
{
    private const string RightAnswerStyle = "RightAnswer";
    private const float MeaningSize = 0.8f;

    public string GetText(TestQuestion testQuestion)
    {
        var answer = testQuestion.Answer.GetFirstAnswer();
        var text = answer.Bold().WithStyle(RightAnswerStyle);
        if (testQuestion is not IJapaneseWordRelated { JapaneseWord: var word })
            return text;

        // Brackets hold the writing that the answer lacks. For 猫, read ねこ, the answer ねこ gives "ねこ
        // (猫)" and the answer 猫 gives "猫 (ねこ)". A word without kanji that is itself the answer
        // gets no brackets.
        if (answer != word.Word)
            text += $" ({word.Word})";
        else if (word.HasKanji())
            text += $" ({word.Reading})";
        return text + "<br>" + word.Meaning.WithStyle(TextStyle.Meaning).Size(MeaningSize);
    }

    protected override void OnStarted() => this.GetAbove<TestDataContainer>()!.CurrentQuestion.Subscribe(Show).AddTo(this);

    private void Show(TestQuestion? question)
    {
        // False for a null question as well, which is why the question can be used without a check
        // below.
        var isShown = question is { Answer: not ISentenceAnswer };
        Object.SetActive(isShown);
        if (isShown)
            SetText(GetText(question!));
    }
}
