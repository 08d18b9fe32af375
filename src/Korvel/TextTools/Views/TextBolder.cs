using Tools;

namespace TextTools;

/// <summary>Bold while the bool in the nearest parent container has the given value.</summary>
public sealed class TextBolderAccordingToBoolData : BasicText
{
    [Authored] private bool _enableAtTrue;

    protected override void OnStarted() =>
        this.ListenAbove<bool>().Subscribe(value => SetBold(value == _enableAtTrue)).AddTo(this);
}

/// <summary>Bold while its toggle is on.</summary>
public sealed class TextBolderAccordingToToggleState : BasicText
{
    private Toggle _toggle = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        _toggle = this.GetAbove<Toggle>()!;
    }

    protected override void OnEnabled() => SetBold(_toggle.IsOn);

    protected override void OnStarted() => _toggle.Changed.Subscribe(SetBold).AddTo(this);
}
