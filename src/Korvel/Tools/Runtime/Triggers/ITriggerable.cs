namespace Tools;

/// <summary>An action that runs when a trigger on the same object fires.</summary>
public interface ITriggerable
{
    /// <param name="source">The object that caused the trigger to fire, if there is one.</param>
    void Trigger(SceneObject? source = null);

    /// <summary>True when firing would change nothing.</summary>
    bool HasNoEffect() => false;

    /// <summary>Cancels anything that was triggered but has not happened yet.</summary>
    void Cancel() { }
}
