namespace Tools;

/// <summary>A shared value that can go back to its start, for example when another save slot is loaded.</summary>
public interface IResettable
{
    void Reset();
}
