namespace Engine2D;

// Interfaces that a component implements to receive selection events. An event goes to the nearest of the selected object and its
// ancestors that handles it, and to all handlers on that object.

public interface ISelect
{
    void OnSelect();
}

public interface IDeselect
{
    void OnDeselect();
}

/// <summary>The player confirmed the selected object by a key or button.</summary>
public interface ISubmit
{
    /// <summary>Return true to use up the press; false lets it also trigger an action of the screen.</summary>
    bool OnSubmit();
}

/// <summary>The player pressed the key or button to go back.</summary>
public interface ICancel
{
    /// <summary>Return true to use up the press; false lets it also close the screen.</summary>
    bool OnCancel();
}
