namespace Tools;

/// <summary>Closes the parent <see cref="IOpenable"/> a frame after this component is disabled.</summary>
public sealed class OpenableCloserOnDisable : Component
{
    protected override void OnDisabled() =>
        After.Frames(1).Subscribe(_ => this.GetAbove<IOpenable>()?.Show(false)).AddTo(this);
}
