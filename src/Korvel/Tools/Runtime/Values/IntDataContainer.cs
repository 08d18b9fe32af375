namespace Tools;

/// <summary>A number inside other authored data.</summary>
public sealed class IntDataContainer
{
    [Authored] private int _value;

    public int Value => _value;
}
