namespace Japanese;

/// <summary>One character as the player sees it: a kana, a digraph such as きゃ, or a kanji. Equal texts are equal characters.</summary>
public abstract class JapaneseCharacter(string value)
{
    public string Value { get; } = value;

    public bool IsEmpty() => string.IsNullOrEmpty(Value);

    public override bool Equals(object? obj) => obj is JapaneseCharacter other && other.ToString() == ToString();

    public override int GetHashCode() => ToString().GetHashCode();

    public override string ToString() => Value;

    public static implicit operator string(JapaneseCharacter character) => character.ToString();
}
