using Tools;

namespace TextTools;

/// <summary>Shows an authored text.</summary>
public sealed class GameTextApplier : BasicText
{
    [Authored] private GameText _gameText = new();

    /// <summary>Follows the language while it is shown.</summary>
    [Authored] private bool _dynamic = true;

    public void RefreshText() => SetText(_gameText);

    protected override void OnEnabled()
    {
        RefreshText();
        if (_dynamic)
            _gameText.IsDictionaryDirty.Where(static isDirty => isDirty).Subscribe(_ => RefreshText()).AddToEnabled(this);
    }
}

/// <summary>Shows the text that the nearest container holds.</summary>
public sealed class SimpleGameTextView : BasicText
{
    protected override void OnStarted() =>
        this.GetAbove<GameTextDataContainer>()!.Property.Subscribe(text => SetText(text?.ToString() ?? "")).AddTo(this);
}
