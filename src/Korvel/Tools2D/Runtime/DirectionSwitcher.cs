/*
 * Passes its fixed direction to the assigned DirectionDataContainer when triggered, whatever the
 * source; without a container, the trigger does nothing.
 */
using Tools;

namespace Tools2D;

/// <summary>Sets a character's direction when triggered.</summary>
public sealed class DirectionSwitcher : Component, ITriggerable
{
    [Authored] private DirectionDataContainer? _directionData;
    [Authored] private Direction2D _newDirection;

    public void Trigger(SceneObject? source = null) => _directionData?.SetDirection(_newDirection);

    public bool HasNoEffect() => !_directionData.Exists();
}
