/// <summary>The colours of the school years in which kanji are learnt.</summary>
public static class SchoolGradeConstants
{
    /// <summary>
    /// The grade must match exactly, case included. Any other value, null among them, gives white
    /// instead of an exception.
    /// </summary>
    public static Color GetColorFromSchoolGrade(string grade) => grade switch
    {
        "1" => DB16ColorPalette.Peppermint,
        "2" => DB16ColorPalette.Leaf,
        "3" => DB16ColorPalette.CadetBlue,
        "4" => DB16ColorPalette.Indigo,
        "5" => DB16ColorPalette.RootBeer,
        "6" => DB16ColorPalette.Flint,
        "J1" => DB16ColorPalette.BirthdaySuit,
        "J2" => DB16ColorPalette.Banana,
        "J3" => DB16ColorPalette.Bronze,
        _ => Color.White,
    };
}
