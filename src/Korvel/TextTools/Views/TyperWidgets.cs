using Tools;
using UITools;

namespace TextTools;

/// <summary>Shows its content depending on how far a typer is.</summary>
public abstract class TyperWidget : WidgetWithContent
{
    [Authored] protected TextTyper _typer = null!;
}

/// <summary>Offers to hear the text again once it is typed, if somebody has spoken it.</summary>
public sealed class GameTextRepeatAudioButtonView : TyperWidget
{
    private GameTextDataContainer? _gameTextData;

    protected override void OnCreated() => _gameTextData = this.GetAbove<GameTextDataContainer>();

    protected override void OnStarted()
    {
        Show(false);
        _typer.OnStartTyping.Subscribe(_ => Show(false)).AddTo(this);
        _typer.OnPageTyped.Subscribe(_ => Show(_gameTextData?.Value?.Audio != null)).AddTo(this);
    }
}

/// <summary>Tells that another page follows.</summary>
public sealed class NextStepIndicatorView : TyperWidget
{
    protected override void OnStarted()
    {
        Show(false);
        _typer.OnStartTyping.Subscribe(_ => Show(false)).AddTo(this);
        _typer.OnPageTyped.Subscribe(_ => Show(!_typer.IsLastPage)).AddTo(this);
    }
}

/// <summary>Tells that there is a page to go back to.</summary>
public sealed class PreviousStepIndicatorView : TyperWidget
{
    protected override void OnStarted()
    {
        Show(false);
        _typer.OnPageTyped.Subscribe(_ => Show(!_typer.IsFirstPage)).AddTo(this);
    }
}

/// <summary>Appears when the whole text is typed.</summary>
public sealed class WidgetDisplayerAfterTextIsTyped : TyperWidget
{
    [Authored] private bool _hideOnEnable = true;

    protected override void OnCreated()
    {
        _typer.OnStartTyping.Subscribe(_ => Show(false)).AddTo(this);
        _typer.OnFullTextTyped.Subscribe(_ => Show(true)).AddTo(this);
    }

    protected override void OnEnabled()
    {
        if (_hideOnEnable)
            Show(false);
    }
}

/// <summary>Shows the page before again, whole.</summary>
public sealed class PreviousTyperStepButton : BasicButton
{
    [Authored] private TextTyper _typer = null!;

    public override void ClickAction() => _typer.ReturnToPreviousPage(withTyping: false);
}
