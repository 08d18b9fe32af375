namespace Tools;

/// <summary>Shows an object while the bool in the parent container is true.</summary>
public sealed class ObjectEnablerRelatedToBoolReactiveData : Component
{
    [Authored] private SceneObject _object = null!;
    [Authored] private Optional<ReactiveBoolDataContainer> _reactiveData;
    [Authored] private bool _isInverted;

    protected override void OnCreated()
    {
        var container = _reactiveData.Enabled ? _reactiveData.Value : this.GetAbove<ReactiveBoolDataContainer>()!;
        container.Property.Subscribe(value => _object.SetActive(value != _isInverted)).AddTo(this);
    }
}

/// <summary>Shows its own object while the string in the parent container is not empty.</summary>
public sealed class ObjectEnablerAccordingToStringData : Component
{
    protected override void OnStarted() =>
        this.ListenAbove<string>().Subscribe(text => Object.SetActive(!string.IsNullOrEmpty(text))).AddTo(this);
}
