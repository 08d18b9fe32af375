using Tools;

public static class ToolsExtensions
{
    /// <summary>The blocks of a Japanese text; none for any other text.</summary>
    public static JapaneseSentence? GetSentenceByBlock(this GameText gameText) =>
        (gameText.GetOriginalGameText() as JapaneseTextEntry)?.GetJapaneseSentence();
}
