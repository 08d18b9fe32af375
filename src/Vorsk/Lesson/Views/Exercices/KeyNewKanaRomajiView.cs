using InputSystemTools;
using Japanese;

/// <summary>
/// Shows what types a key's kana in the expected answer, while the kana is new in the current lesson: in おちゃ, ち is "ch" and ゃ "a".
/// </summary>
public sealed class KeyNewKanaRomajiView : Component
{
    private KeyboardCharKey _key = null!;
    private Label _label = null!;
    private string _answer = "";
    private List<Kana> _newKana = [];
    private char _shown;

    protected override void OnStarted()
    {
        _key = this.GetAbove<KeyboardCharKey>()!;
        _label = this.Get<Label>()!;
        if (this.GetAbove<LessonDataContainer>() is not { } lesson)
            return;

        this.GetAbove<LessonNewKanaDataContainer>()!.NewKanaProperty
            .CombineLatest(lesson.CurrentExercice, static (kana, exercice) => (kana ?? [], (exercice as TextAnswerBasedExercice)?.GetCorrectAnswer() ?? ""))
            .Subscribe(shown =>
            {
                (_newKana, _answer) = shown;
                Show(_key.Value);
            })
            .AddTo(this);
    }

    protected override void OnLateUpdate()
    {
        if (_key.Value != _shown)
            Show(_key.Value);
    }

    private void Show(char character)
    {
        _shown = character;
        var letters = _answer.Contains(character) ? _answer.GetTypedLetters() : [];
        _label.Text = string.Join('/', letters.Where((_, i) => _answer[i] == character && IsNew(i)).Distinct());
    }

    /// <summary>True also for a known kana that a new small one changes, and for ー and ッ, which are in no chart.</summary>
    private bool IsNew(int place) =>
        !_answer.Substring(place, 1).IsKanaWithUniquePronunciation() || _newKana.Exists(kana => Covers(kana.Value, place));

    private bool Covers(string kana, int place)
    {
        for (var start = Math.Max(0, place - kana.Length + 1); start <= place; start++)
            if (_answer.AsSpan(start).StartsWith(kana))
                return true;

        return false;
    }
}
