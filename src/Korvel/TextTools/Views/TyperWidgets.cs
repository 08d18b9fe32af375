using Tools;
using UITools;

namespace TextTools;

/// <summary>Shows its content depending on the progress of a <see cref="TextTyper"/>.</summary>
public abstract class TyperWidget : WidgetWithContent
{
    [Authored] protected TextTyper _typer = null!;
}

/// <summary>Shows the replay button once the text is typed, if it has audio.</summary>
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

/// <summary>Indicates that another page follows.</summary>
public sealed class NextStepIndicatorView : TyperWidget
{
    protected override void OnStarted()
    {
        Show(false);
        _typer.OnStartTyping.Subscribe(_ => Show(false)).AddTo(this);
        _typer.OnPageTyped.Subscribe(_ => Show(!_typer.IsLastPage)).AddTo(this);
    }
}

/// <summary>Indicates that there is a previous page.</summary>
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

/// <summary>Goes back to the previous page, without typing it again.</summary>
public sealed class PreviousTyperStepButton : BasicButton
{
    [Authored] private TextTyper _typer = null!;

    public override void ClickAction() => _typer.ReturnToPreviousPage(withTyping: false);
}
