namespace TextTools;

public sealed class BuildVersionTextView : BasicText
{
    protected override void OnEnabled() => SetText("Build Version: " + App.Version);
}
