namespace Engine2D;

/// <summary>Authored content with its own validation, such as a text whose key must exist.</summary>
public interface ICheckedContent
{
    /// <summary>Each error with its field. Only called by <see cref="ContentCheck"/>, after everything is loaded.</summary>
    IEnumerable<(string Field, string Fault)> FindFaults();
}
