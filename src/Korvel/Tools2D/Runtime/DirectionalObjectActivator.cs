namespace Tools2D;

/// <summary>Shows an object while the character faces a given direction.</summary>
public sealed class DirectionalObjectActivator : Component
{
    [Authored] private Direction2D _direction;
    [Authored] private SceneObject _content = null!;

    public void Activate(bool active) => _content.SetActive(active);

    protected override void OnCreated() =>
        this.GetAbove<DirectionDataContainer>()!.DirectionProperty.Subscribe(direction => Activate(direction == _direction)).AddTo(this);
}
