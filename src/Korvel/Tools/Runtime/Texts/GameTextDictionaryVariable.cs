namespace Tools;

/// <summary>Texts by their keys.</summary>
public class GameTextDictionaryVariable : DictionaryDataVariable
{
    /// <summary>The text for the key. An unknown key is returned as its own text; a null or empty key gives null.</summary>
    public virtual IGameText? GetText(string? key)
    {
        if (string.IsNullOrEmpty(key))
            return null;

        return Dictionary.TryGetValue(key, out var text) ? (IGameText)text : new SimpleText(key);
    }

    /// <summary>The error message for an authored key, or null if it is valid.</summary>
    public string? FindFault(string key) =>
        key.Length == 0 || Contains(key) ? null : $"There is no text \"{key}\" in {Id}{Spelling.Suggest(key, Keys)}";
}
