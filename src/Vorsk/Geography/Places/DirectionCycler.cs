using Tools;
using Tools2D;

/// <summary>Turns its object to the next direction of a list on each trigger.</summary>
public sealed class DirectionCycler : Component, ITriggerable
{
    private int _turns;

    public Direction2D[] Directions { get; set; } = [];

    public void Trigger(SceneObject? source = null) => this.GetAbove<DirectionDataContainer>()!.SetDirection(Directions[_turns++ % Directions.Length]);

    protected override void OnStarted() => Trigger();
}
