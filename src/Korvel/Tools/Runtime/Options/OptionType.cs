namespace Tools;

/// <summary>What kind of value an option has. Save slots contain these numbers.</summary>
public enum OptionType
{
    String = 0,
    Boolean = 1,
    Float = 2,
    Int = 3,
}
