using TextTools;
using Tools;

namespace VelmiraKanji.Views;

/// <summary>Counts the discarded intruders of the step, as long as the game gives that clue.</summary>
public sealed class IntrudersTextView : BasicText
{
    [Authored] private IntReactiveVariable _step = null!;
    [Authored] private GameConfig _config = null!;
    [Authored] private Color _noIntruderColor;
    [Authored] private Color _completedColor;

    private int _currentIntruders;
    private int _totalIntruders;

    private bool HasClue => _config.CanDisplayIntruderClue(_step.Value);

    public string GetText() => HasClue ? $"{_currentIntruders}/{_totalIntruders}" : "?";

    public Color GetTextColor() => !HasClue || _currentIntruders < _totalIntruders ? DefaultColor : _totalIntruders == 0 ? _noIntruderColor : _completedColor;

    public void RefreshView()
    {
        SetText(GetText());
        SetColor(GetTextColor());
    }

    protected override void OnStarted()
    {
        IKanjiNote[] dealt = [];
        this.ListenAbove<IKanjiNote[]>().Subscribe(notes =>
        {
            dealt = notes ?? [];
            (_currentIntruders, _totalIntruders) = (0, dealt.Count(static note => note.IsIntruder()));
            RefreshView();
            if (dealt.Length == 0)
                SetText("");
        }).AddTo(this);

        // The success that ends a step may arrive after the next step is dealt, and must not count for that one.
        VelmiraKanjiEvents.Instance.OnSuccess
            .Where(success => success.Note.IsIntruder() && Array.Exists(dealt, note => ReferenceEquals(note, success.Note)))
            .Subscribe(_ =>
            {
                _currentIntruders++;
                RefreshView();
            })
            .AddTo(this);
    }
}
