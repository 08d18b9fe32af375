/*
 * Presents the new kana of a word as a panel, a heading and a note on the verb's dictionary form.
 * Each view subscribes to NewKanaProperty of the parent LessonNewKanaDataContainer and treats null
 * and an empty list alike, as nothing to show. The note also reads the current topic at the moment
 * the kana arrive, so the topic has to be set before them.
 */
using Japanese;
using Localization;
using TextTools;
using Tools;
using UITools;

/// <summary>Shows the kana that the word introduces, one in each child container.</summary>
public sealed class LessonNewKanaPanelView : WidgetWithContent
{
    [Authored] private SceneObject _noKanaContent = null!;

    private List<KanaDataContainer> _kanaDataContainers = [];

    /// <summary>
    /// Includes inactive containers, because ShowKana switches off those it doesn't need and must
    /// find them again later.
    /// </summary>
    protected override void OnCreated() => _kanaDataContainers = this.GetAllBelow<KanaDataContainer>(includeInactive: true);

    protected override void OnStarted() => this.GetAbove<LessonNewKanaDataContainer>()!.NewKanaProperty.Subscribe(ShowKana).AddTo(this);

    private void ShowKana(List<Kana>? kana)
    {
        var hasKana = !kana.IsNullOrEmpty();
        Show(hasKana);
        _noKanaContent.SetActive(!hasKana);
        // Two kana in five containers fill the first two and hide the other three. Kana beyond the
        // last container are not shown.
        for (var i = 0; hasKana && i < _kanaDataContainers.Count; i++)
        {
            var container = _kanaDataContainers[i];
            container.Object.SetActive(i < kana!.Count);
            if (i < kana.Count)
                container.SetValue(kana[i]);
        }
    }
}

/// <summary>The heading of the new kana.</summary>
public sealed class LessonNewKanaText : BasicText
{
    private const string NewHiragana = "Lesson/NewHiragana";
    private const string NewKatakana = "Lesson/NewKatakana";

    protected override void OnStarted() =>
        this.GetAbove<LessonNewKanaDataContainer>()!.NewKanaProperty.Subscribe(kana => SetText(GetText(kana))).AddTo(this);

    /// <summary>
    /// The first kana alone decides the heading, even for a mixed list.
    /// </summary>
    private static string GetText(List<Kana>? kana) => kana switch
    {
        null or [] => "",
        [{ IsHiragana: true }, ..] => new LocalizedString(NewHiragana).GetText().WithStyle(TextStyle.Hiragana),
        _ => new LocalizedString(NewKatakana).GetText().WithStyle(TextStyle.Katakana),
    };
}

/// <summary>Shows the dictionary form of a verb when some of the new kana come only from there.</summary>
public sealed class LessonNewKanaOriginText : BasicText
{
    protected override void OnStarted()
    {
        var run = this.GetAbove<LessonDataContainer>()!;
        this.GetAbove<LessonNewKanaDataContainer>()!.NewKanaProperty.Subscribe(kana => SetText(GetText(run.CurrentTopic.Value, kana))).AddTo(this);
    }

    private static string GetText(ILessonTopic? topic, List<Kana>? newKana)
    {
        if (topic is not DictionaryEntry { ConjugableEntry: { } verb } entry || newKana == null)
            return "";

        var letters = string.Concat(newKana.Select(static kana => kana.Value));
        // If る is new and the entry reads たべます, る is missing there, so the form たべる is shown with
        // only る coloured. When the reading has all the new kana, the note stays empty.
        if (letters.All(entry.Reading.Contains) || verb.GetConjugatedWord(ConjugatedFormTagConstants.GetDictionaryFormTag()) is not { } form)
            return "";

        var reading = string.Concat(form.Reading.Select(letter => letters.Contains(letter) ? $"{letter}".WithStyle(TextStyle.Hiragana) : $"{letter}"));
        return new LocalizedString("Lesson/DictionaryForm").Replace("#VALUE", reading);
    }
}
