namespace Tutorial;

/// <summary>Something on the screen for which a step can wait: a button, or a field in which the player writes.</summary>
public interface ITutorialNextStep
{
    /// <summary>The key by which steps name it.</summary>
    string Key { get; }
}
