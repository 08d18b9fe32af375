/*
 * Gives words and cards their shared selection and feedback. A selection goes through OnSelected
 * to the association handler, which pairs it a frame later and publishes the result; both elements
 * of the pair then deselect, lock and take a colour in React. A wrong pair unlocks after the
 * feedback delay, a correct one only in Reset, when the exercise changes. The subclasses supply
 * the word or card index that the handler checks.
 */
using UITools;

/// <summary>A selectable word or card. It stays coloured after a correct match until the next exercise, and briefly after a wrong one.</summary>
public abstract class AssociationExerciceAssociableElement : Component
{
    private const float WrongFeedbackDurationSec = 1;

    /// <summary>An icon shown with the colour.</summary>
    [Authored] private Image? _mark;

    [Authored] private Sprite? _right;
    [Authored] private Sprite? _wrong;

    private ReactiveSelectableButton? _button;
    private GameColorApplier _colorApplier = null!;
    /// <summary>
    /// Lets OnEnabled finish a wrong feedback whose routine never reached its end; otherwise the
    /// button would stay locked.
    /// </summary>
    private bool _wasInWrongFeedbackRoutine;

    /// <summary>
    /// Skips the value that is replayed on subscribing, so only later selections count.
    /// </summary>
    public Observable<Unit> OnSelected => Button.IsSelected.Skip(1).Where(static isSelected => isSelected).AsUnitObservable();

    public bool IsSelected => IsRunning && Button.IsSelected.Value;

    /// <summary>
    /// Fetched on first use, because the handler may subscribe to OnSelected before OnCreated has
    /// run here.
    /// </summary>
    private ReactiveSelectableButton Button => _button ??= this.Get<ReactiveSelectableButton>()!;

    protected override void OnCreated()
    {
        _colorApplier = this.Get<GameColorApplier>()!;
        ShowMark(null);
        this.GetAbove<AssociationExerciceAssociationHandler>()!.OnAssociationDone
            .Where(response => response.FlashCardElement == this || response.WordElement == this)
            .Subscribe(response => React(response.IsCorrect))
            .AddTo(this);
        this.GetAbove<LessonDataContainer>()!.CurrentExercice.Skip(1).Subscribe(_ => Reset()).AddTo(this);
    }

    protected override void OnEnabled()
    {
        if (_wasInWrongFeedbackRoutine)
            EndWrongFeedback();
    }

    private void React(bool isCorrect)
    {
        Button.Select(false, forceNotify: false);
        Button.Disable();
        _colorApplier.OverrideColor(isCorrect ? ColorConstants.CorrectColor : ColorConstants.WrongColor);
        ShowMark(isCorrect ? _right : _wrong);
        if (!isCorrect)
            StartRoutine(WrongFeebackRoutine());
    }

    private IEnumerator<Wait> WrongFeebackRoutine()
    {
        _wasInWrongFeedbackRoutine = true;
        yield return Wait.Seconds(WrongFeedbackDurationSec);
        EndWrongFeedback();
    }

    private void EndWrongFeedback()
    {
        _wasInWrongFeedbackRoutine = false;
        _colorApplier.ApplyDefaultColor();
        ShowMark(null);
        Button.Enable();
    }

    private void ShowMark(Sprite? sign)
    {
        if (_mark == null)
            return;

        _mark.Enabled = sign != null;
        _mark.Sprite = sign;
    }

    private void Reset()
    {
        // Must come first: after a mistake at 0 s and a new exercise at 0.4 s, the old routine
        // would still fire at 1 s and unlock a pair matched at 0.7 s.
        StopRoutines();
        // Also clears the colour, mark and lock of a correct match.
        EndWrongFeedback();
        Button.Select(false, forceNotify: false);
    }
}

public sealed class AssociationExerciceWordAssociableElement : AssociationExerciceAssociableElement
{
    private AssociationExerciceWordElementDataContainer _data = null!;

    /// <summary>
    /// While this is null, the handler publishes no association.
    /// </summary>
    public DictionaryEntry? Word => _data.Word.Value;

    protected override void OnCreated()
    {
        _data = this.Get<AssociationExerciceWordElementDataContainer>()!;
        base.OnCreated();
    }
}

public sealed class AssociationExerciceFlashCardAssociableElement : AssociationExerciceAssociableElement
{
    private AssociationExerciceFlashCardElementDataContainer _data = null!;

    public int FlashCardIndex => _data.Index;

    protected override void OnCreated()
    {
        _data = this.Get<AssociationExerciceFlashCardElementDataContainer>()!;
        base.OnCreated();
    }
}
