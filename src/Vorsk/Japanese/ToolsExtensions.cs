using Tools;

public static class ToolsExtensions
{
    /// <summary>The sentence of a Japanese text; null for any other text.</summary>
    public static JapaneseSentence? GetSentenceByBlock(this GameText gameText) =>
        (gameText.GetOriginalGameText() as JapaneseTextEntry)?.GetJapaneseSentence();
}
