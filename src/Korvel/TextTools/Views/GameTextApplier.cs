using Tools;

namespace TextTools;

/// <summary>Shows an authored text. If dynamic, it also updates when the language changes.</summary>
public sealed class GameTextApplier : BasicText
{
    [Authored] private GameText _gameText = null!;
    [Authored] private bool _dynamic = true;

    public void RefreshText() => SetText(_gameText);

    protected override void OnEnabled()
    {
        RefreshText();
        if (_dynamic)
            _gameText.IsDictionaryDirty.Where(static isDirty => isDirty).Subscribe(_ => RefreshText()).AddToEnabled(this);
    }
}
