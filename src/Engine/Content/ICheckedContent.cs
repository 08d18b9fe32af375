namespace Engine2D;

/// <summary>Something authored that can be wrong in a way that only it knows, such as the key of a text that isn't there.</summary>
public interface ICheckedContent
{
    /// <summary>Each fault with the field that holds it. Asked by the content check only, when everything is loaded.</summary>
    IEnumerable<(string Field, string Fault)> FindFaults();
}
