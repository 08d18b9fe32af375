/// <summary>The colours that have a fixed meaning throughout the game.</summary>
public static class ColorConstants
{
    /// <summary>
    /// Some meanings share a colour: KanjiColor equals WrongColor, and HiraganaColor equals
    /// FlashCardWordColor. Use the name that fits the meaning, so that each can change alone.
    /// </summary>
    public static readonly Color WrongColor = DB16ColorPalette.FadedRed;
    public static readonly Color CorrectColor = DB16ColorPalette.Leaf;
    public static readonly Color FlashCardWordColor = DB16ColorPalette.HunterGreen;
    public static readonly Color HiraganaColor = DB16ColorPalette.HunterGreen;
    public static readonly Color KatakanaColor = DB16ColorPalette.Indigo;
    public static readonly Color KanjiColor = DB16ColorPalette.FadedRed;
}
