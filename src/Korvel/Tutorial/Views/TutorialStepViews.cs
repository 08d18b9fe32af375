using TextTools;
using Tools;
using UITools;

namespace Tutorial;

// The views of a tutorial step on the panel.

/// <summary>Types the step's text.</summary>
public sealed class TutorialStepTextView : Component
{
    private TextTyper _typer = null!;

    protected override void OnStarted()
    {
        _typer = this.Get<TextTyper>()!;
        TutorialManager.Instance?.CurrentTutorialStep.Subscribe(Show).AddTo(this);
    }

    private void Show(TutorialStep? step)
    {
        if (step == null)
            _typer.ResetContent();
        else if (step.Text is { } text)
            _typer.Type(text);
        else
            // An empty text finishes typing immediately, so wait a frame until all subscribers have received the step.
            After.Frames(1).Subscribe(_ => _typer.Type("")).AddTo(this);
    }
}

/// <summary>Shows the speaker, if it is a sprite.</summary>
public sealed class TutorialStepCharacterImageView : Component
{
    private Image _image = null!;

    protected override void OnStarted()
    {
        _image = this.Get<Image>()!;
        TutorialManager.Instance?.CurrentTutorialStep.Where(static step => step != null).Subscribe(step => Show(step!.Character)).AddTo(this);
    }

    private void Show(TutorialCharacter? character)
    {
        _image.Enabled = character is SpriteBasedTutorialCharacter;
        if (character is SpriteBasedTutorialCharacter speaker)
            _image.Sprite = speaker.Image;
    }
}

/// <summary>Shows the control that finishes the typing, while there is more to type.</summary>
public sealed class TutorialTextTypingFinisherDisplayer : WidgetWithContent
{
    [Authored] private TextTyper _typer = null!;

    protected override void OnStarted()
    {
        Show(false);
        TutorialManager.Instance?.CurrentTutorialStep.Subscribe(step => Show(step?.Text != null)).AddTo(this);
        _typer.OnFullTextTyped.Subscribe(_ => Show(false)).AddTo(this);
    }
}

/// <summary>Indicates that another page or step follows.</summary>
public sealed class TutorialNextStepIndicatorView : WidgetWithContent
{
    [Authored] private StringDataHolder _defaultNextStepButtonKey = null!;

    protected override void OnCreated()
    {
        var typer = this.GetBelow<TextTyper>(includeInactive: true)!;
        typer.OnStartTyping.Subscribe(_ => Show(false)).AddTo(this);
        typer.OnPageTyped.Subscribe(_ => Show(LeadsOn(typer))).AddTo(this);
    }

    private bool LeadsOn(TextTyper typer) => TutorialManager.Instance?.CurrentTutorialStep.Value is { } step
        && (!typer.IsLastPage || step.ButtonKey == _defaultNextStepButtonKey.Value || !TutorialNextStepButton.IsThere(step.ButtonKey));
}

/// <summary>
/// Shows the panel's own next button once the text is typed, for steps that have no button or whose button is not on the screen.
/// While typing and while this button is shown, all other input is blocked.
/// </summary>
public sealed class TutorialDefaultNextStepButtonDisplayer : WidgetWithContent
{
    [Authored] private TextTyper _typer = null!;
    [Authored] private StringDataHolder _defaultButtonKey = null!;
    [Authored] private SceneObject _raycastBlocker = null!;

    protected override void OnStarted()
    {
        if (TutorialManager.Instance is not { } manager)
            return;

        manager.CurrentTutorialStep.Subscribe(step => Refresh(isBlocked: step != null, isOffered: false)).AddTo(this);
        manager.OnTutorialFinished.Subscribe(_ => _raycastBlocker.SetActive(false)).AddTo(this);
        _typer.OnFullTextTyped
            .Select(_ => manager.CurrentTutorialStep.Value is { } step
                && (step.ButtonKey == _defaultButtonKey.Value || !TutorialNextStepButton.IsThere(step.ButtonKey)))
            .Subscribe(isOffered => Refresh(isOffered, isOffered))
            .AddTo(this);
    }

    private void Refresh(bool isBlocked, bool isOffered)
    {
        _raycastBlocker.SetActive(isBlocked);
        Show(isOffered);
    }
}

/// <summary>Shows its content during one tutorial.</summary>
public sealed class TutorialContentDisplayer : WidgetWithContent
{
    [Authored] private TutorialData _tutorial = null!;

    protected override void OnStarted() => TutorialManager.Instance?.CurrentTutorial.Subscribe(tutorial => Show(tutorial == _tutorial)).AddTo(this);
}
