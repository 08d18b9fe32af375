namespace Engine2D;

// What a component implements to hear of the selection. As with the pointer, the nearest object at or above
// the selected one receives the event, in all its components that handle it.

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
    void OnSubmit();
}

/// <summary>The player pressed the key or button to go back.</summary>
public interface ICancel
{
    /// <summary>True when that was all the key meant; false lets it also close the screen.</summary>
    bool OnCancel();
}
