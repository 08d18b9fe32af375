/*
 * Gives feedback around the cards: an intruder count, a spoken reaction, score labels and sounds,
 * with an option toggle and a developer button besides. The views do not call one another but
 * listen to shared sources, chiefly the success events, the dragged note and the dealt notes. One
 * success can thus raise the count, pick a sound and, paired with a score increment, show points
 * at its position. The developer button sends the same success events without any card.
 */
using Minigames;
using TextTools;
using Tools;
using UITools;

namespace VelmiraKanji.Views;

// What surrounds the cards.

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

    /// <summary>
    /// With the clue, 1/3 keeps the default colour, 3/3 gets the completed one and 0/0 the one for
    /// no intruders; without the clue, the colour gives nothing away.
    /// </summary>
    public Color GetTextColor() => !HasClue || _currentIntruders < _totalIntruders ? DefaultColor : _totalIntruders == 0 ? _noIntruderColor : _completedColor;

    public void RefreshView()
    {
        SetText(GetText());
        SetColor(GetTextColor());
    }

    protected override void OnStarted()
    {
        // Both subscriptions share this array: the first replaces it at each deal, the second
        // looks up the discarded note in it by reference.
        IKanjiNote[] dealt = [];
        this.GetAbove<KanjiNotesDataContainer>()!.Property.Subscribe(notes =>
        {
            dealt = notes ?? [];
            (_currentIntruders, _totalIntruders) = (0, dealt.Count(static note => note.IsIntruder()));
            RefreshView();
            // RefreshView has just written 0/0 or a question mark, so an empty table is blanked
            // after it.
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

/// <summary>Lets Velmira answer a card that is dropped on her, and triggers what stands beside it.</summary>
public sealed class NPCNoteDropReactionDisplayer : BaseTrigger, IDrop
{
    private const float DisplayDuration = 3;

    [Authored] private GameTextArrayDataHolder _possibleReactions = null!;
    [Authored] private KanjiNoteReactiveVariable _draggedNote = null!;
    [Authored] private CanvasGroup _canvasGroup = null!;
    [Authored] private Label _text = null!;

    private Tween? _fade;

    public void OnDrop(PointerEvent pointer)
    {
        if (_draggedNote.Value != null)
            DisplayReaction(_possibleReactions.Value.PickOneRandomElement()!);
    }

    public void DisplayReaction(string reaction)
    {
        _fade?.Kill();
        (_text.Text, _canvasGroup.Alpha) = (reaction, 1);
        _fade = _canvasGroup.FadeTo(0, DisplayDuration / 2).Ease(Easing.InOutCubic).Delay(DisplayDuration / 2);
        Trigger();
    }

    protected override void OnEnabled() => _canvasGroup.Alpha = 0;
}

/// <summary>Shows the points of each success where it happened.</summary>
public sealed class VelmiraKanjiScoreIncreaseDisplayer : Component
{
    private const float HoldSec = 0.4f;

    [Authored] private GameScoreVariable _score = null!;

    public void OnScoreIncremented(int increment, Vector2 position)
    {
        var pool = this.Get<PrefabBasedPoolHandler>()!;
        var points = pool.Get();
        points.GetBelow<Label>()!.Text = $"+{increment}";
        points.Transform.Position = position;
        var fade = points.Get<FadeAnimator>()!;
        // The label goes back to the pool only after the reverse fade; released earlier, it could
        // be taken for another success while still in view.
        fade.Animate(() => fade.ReverseAnimate(() => pool.Release(points), HoldSec));
    }

    /// <summary>
    /// CombineLatest emits when either stream does, so one success can yield two pairs, the first
    /// with an old increment or position; OncePerFrame lets one through a frame.
    /// </summary>
    protected override void OnEnabled() => _score.OnScoreIncremented
        .CombineLatest(VelmiraKanjiEvents.Instance.OnSuccess, static (increment, success) => (increment, success.Position))
        .OncePerFrame()
        .Subscribe(scored => OnScoreIncremented(scored.increment, scored.Position))
        .AddToEnabled(this);
}

/// <summary>
/// Picks the sound by the note of the success: one for intruders, the other for any other note.
/// </summary>
public sealed class VelmiraKanjiSuccessSoundHandler : EventSoundHandler
{
    [Authored] private GameSound? _garbageSuccess;
    [Authored] private GameSound? _stackSuccess;

    protected override Observable<GameSound?> Sounds =>
        VelmiraKanjiEvents.Instance.OnSuccess.Select(success => success.Note.IsIntruder() ? _garbageSuccess : _stackSuccess);
}

public sealed class TakeDropNoteSoundHandler : EventSoundHandler
{
    [Authored] private KanjiNoteReactiveVariable _draggedNote = null!;
    [Authored] private GameSound? _takeSound;
    [Authored] private GameSound? _dropSound;

    /// <summary>
    /// Skip(1) passes over the value present at subscription, so that no sound plays at the start;
    /// after that, null means that the drag has ended, even without a target.
    /// </summary>
    protected override Observable<GameSound?> Sounds => _draggedNote.Property.Skip(1).Select(note => note != null ? _takeSound : _dropSound);
}

public sealed class VelmiraKanjiZenModeOptionToggle() : OptionToggle(VelmiraKanjiOptions.Instance.ZenMode);

/// <summary>For developers: completes the step.</summary>
public sealed class VelmiraKanjiCheatButton : BasicButton
{
    public override void ClickAction()
    {
        // A second click would otherwise run two loops at once and send too many successes.
        StopRoutines();
        StartRoutine(Complete(this.GetAbove<NextStepValidator>()!));
    }

    private static IEnumerator<Wait> Complete(NextStepValidator step)
    {
        // The number left is taken once, so successes counted meanwhile do not shorten the loop: 5
        // needed and 2 done give 3 events, one a frame.
        for (var left = step.SuccessNeeded - step.CurrentSuccess; left > 0; left--)
        {
            VelmiraKanjiEvents.Instance.NotifySuccess(new EmptyNote(), Vector2.Zero);
            yield return Wait.Frame;
        }
    }
}
