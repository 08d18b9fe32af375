using Tools;

namespace TextTools;

public sealed class BuildVersionTextView : BasicText
{
    /// <summary>"#VALUE" in it is replaced by the version.</summary>
    [Authored] private GameText _gameText = null!;

    protected override void OnEnabled() => Observable.Return(Unit.Default)
        .AgainInNewLanguage()
        .Subscribe(_ => SetText(_gameText.ToString().Replace("#VALUE", App.Version)))
        .AddToEnabled(this);
}
