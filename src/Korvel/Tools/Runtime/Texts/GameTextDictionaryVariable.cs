namespace Tools;

/// <summary>Texts by their keys.</summary>
public class GameTextDictionaryVariable : DictionaryDataVariable
{
    /// <summary>The text under the key; a key without one stands for itself, and an empty key has none.</summary>
    public virtual IGameText? GetText(string? key)
    {
        if (string.IsNullOrEmpty(key))
            return null;

        return Dictionary.TryGetValue(key, out var text) ? (IGameText)text : new SimpleText(key);
    }

    /// <summary>What is wrong with a key that an author wrote, or nothing.</summary>
    public string? FindFault(string key) =>
        key.Length == 0 || Contains(key) ? null : $"There is no text \"{key}\" in {Id}{Spelling.Suggest(key, Keys)}";
}
