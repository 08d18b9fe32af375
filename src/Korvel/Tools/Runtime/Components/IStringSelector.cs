namespace Tools;

/// <summary>Chooses a text each time that one is needed.</summary>
public interface IStringSelector
{
    string? SelectString();
}
