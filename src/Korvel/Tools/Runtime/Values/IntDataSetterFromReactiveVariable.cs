namespace Tools;

/// <summary>Copies a shared int variable into the container on its object.</summary>
public sealed class IntDataSetterFromReactiveVariable : Component
{
    [Authored] private IntReactiveVariable _variable = null!;

    protected override void OnStarted()
    {
        var container = this.Get<ReactiveIntDataContainer>()!;
        _variable.Property.Subscribe(value => container.SetValue(value)).AddTo(this);
    }
}
