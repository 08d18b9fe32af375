namespace Tools;

/// <summary>A shared variable that can be reset to its initial value, for example when another save slot is loaded.</summary>
public interface IResettable
{
    void Reset();
}
