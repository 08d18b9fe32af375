using TextTools;
using Tools;
using UIFlow;
using UITools;

// Views of the introduction's steps.

/// <summary>Shows Pombel's text with a typewriter effect. Going back shows the last page of the previous text.</summary>
public sealed class IntroductionTextView : Component
{
    private TextTyper _typer = null!;
    private int _previousStepIndex;
    private IntroductionDataContainer _data = null!;

    protected override void OnCreated()
    {
        _typer = this.Get<TextTyper>()!;
        _data = this.GetAbove<IntroductionDataContainer>()!;
        _typer.ResetContent();
        _data.OnStepChanged.Subscribe(Show).AddTo(this);
    }

    private void Show(IntroductionData.Step step)
    {
        _typer.ResetContent();
        _typer.Type(step.Text, startFromLastPage: _data.CurrentStepIndex < _previousStepIndex);
        _previousStepIndex = _data.CurrentStepIndex;
    }
}

/// <summary>Shows its content during steps of certain types.</summary>
public sealed class IntroductionScreenDisplayer : WidgetWithContent
{
    [Authored] private IntroductionScreenType[] _types = [];

    public void OnScreenChanged(IntroductionScreenType type) => Show(_types.Contains(type));

    protected override void OnCreated() =>
        this.GetAbove<IntroductionDataContainer>()!.OnStepChanged.Subscribe(step => OnScreenChanged(step.ScreenType)).AddTo(this);
}

/// <summary>Base of the widgets that observe the parent <see cref="IntroductionDataContainer"/> and the typing of its text.</summary>
public abstract class IntroductionWidget : WidgetWithContent
{
    protected IntroductionDataContainer Data { get; private set; } = null!;

    protected override void OnCreated() => Data = this.GetAbove<IntroductionDataContainer>()!;
}

public sealed class IntroductionBackButtonView : IntroductionWidget
{
    protected override void OnCreated()
    {
        base.OnCreated();
        Data.OnStepChanged.Subscribe(step => Show(step.CanGoBack)).AddTo(this);
    }
}

/// <summary>Enables the next button a moment after the text is typed, so that a hasty press doesn't skip a step.</summary>
public class IntroductionGoToNextStepButtonView : IntroductionWidget
{
    private const double DelayToAllowExit = 0.3;

    [Authored] protected TextTyper _typer = null!;

    private readonly SerialDisposable _pending = new();
    private IntroductionData.Step? _currentStep;

    protected override void OnCreated()
    {
        base.OnCreated();
        _pending.AddTo(this);
        Data.OnStepChanged.Subscribe(step => _currentStep = step).AddTo(this);
        _typer.OnStartTyping.Subscribe(_ => Hide()).AddTo(this);
        _typer.OnFullTextTyped.Subscribe(_ => ShowSoon()).AddTo(this);
    }

    private void Hide()
    {
        _pending.Disposable = null;
        Show(false);
    }

    private void ShowSoon() =>
        _pending.Disposable = After.Seconds(DelayToAllowExit).Subscribe(_ => Show(_currentStep is { AutoNextStep: true }));
}

/// <summary>Shows the mark that a press continues: with the next button, and at once where another page follows.</summary>
public sealed class IntroductionNextStepIndicatorView : IntroductionGoToNextStepButtonView
{
    protected override void OnCreated()
    {
        base.OnCreated();
        _typer.OnPageTyped.Where(_ => !_typer.IsLastPage).Subscribe(_ => Show(true)).AddTo(this);
    }
}

/// <summary>Shows the exit button during a replay.</summary>
public sealed class IntroductionExitButtonView : IntroductionWidget
{
    protected override void OnCreated()
    {
        base.OnCreated();
        Data.OnIntroductionStarted.Take(1).Subscribe(Show).AddTo(this);
    }
}

/// <summary>Puts a replay on the screen stack while its object is enabled, so that the back action closes it.</summary>
public sealed class IntroductionReplayScreenOpener : Component
{
    [Authored] private UIScreen _screen = null!;

    protected override void OnEnabled()
    {
        _screen.Open();
        _screen.IsInStack.Where(isOpen => !isOpen && IsRunning).Take(1).Subscribe(_ => Leave()).AddToEnabled(this);
    }

    protected override void OnDisabled() => _screen.Close();

    private void Leave() => this.GetAbove<IntroductionDataContainer>()!.FinishIntroduction();
}

/// <summary>Shows its content when the introduction finishes, except after a replay.</summary>
public sealed class IntroductionEndingLayoutView : IntroductionWidget
{
    protected override void OnCreated()
    {
        base.OnCreated();
        Show(false);
        Data.OnIntroductionFinished.Subscribe(Show).AddTo(this);
    }
}

/// <summary>Shrinks the text area while the player chooses a look.</summary>
public sealed class IntroductionBottomTextSizeAdapter : Component
{
    [Authored] private int _standardHeight = 500;
    [Authored] private int _skinSelectionHeight = 350;

    protected override void OnCreated()
    {
        var element = this.Get<LayoutItem>()!;
        this.GetAbove<IntroductionDataContainer>()!.OnStepChanged
            .Subscribe(step => element.PreferredHeight = step.ScreenType == IntroductionScreenType.PlayerSkin ? _skinSelectionHeight : _standardHeight)
            .AddTo(this);
    }
}

public sealed class IntroductionStepVoiceHandler : Component
{
    protected override void OnStarted()
    {
        var source = this.Get<AudioSource>()!;
        this.GetAbove<IntroductionDataContainer>()!.OnStepChanged
            .Where(static step => step.VoiceClip != null)
            .Subscribe(step => source.PlayIfPossible(step.VoiceClip, volume: 1, stopCurrent: true))
            .AddTo(this);
    }
}
