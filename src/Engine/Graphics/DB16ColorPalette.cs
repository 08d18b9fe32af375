/*
 * Holds a fixed set of colours in get-only properties, filled once when the type is initialised,
 * and lets text data pick one through a case-sensitive switch on a single letter; a character with
 * no case there, such as 'K' or a space, gives null instead of an exception, so callers have to
 * handle it.
 */
namespace Engine2D;

/// <summary>The sixteen colours of the game's art.</summary>
public static class DB16ColorPalette
{
    /// <summary>
    /// The default background in Camera repeats these numbers instead of reading this property, so
    /// changing only one makes them differ.
    /// </summary>
    public static Color VeryDarkViolet { get; } = new(20, 12, 28);
    public static Color ShadowyLavender { get; } = new(68, 36, 52);
    public static Color DeepKoamaru { get; } = new(48, 52, 109);
    public static Color RegentGrey { get; } = new(78, 74, 78);
    public static Color RedEarth { get; } = new(133, 76, 48);
    public static Color HunterGreen { get; } = new(52, 101, 36);
    public static Color FadedRed { get; } = new(208, 70, 72);
    public static Color RootBeer { get; } = new(117, 113, 97);
    public static Color Indigo { get; } = new(89, 125, 206);
    public static Color Bronze { get; } = new(210, 125, 44);
    public static Color Flint { get; } = new(133, 149, 161);
    public static Color Leaf { get; } = new(109, 170, 44);
    public static Color BirthdaySuit { get; } = new(210, 170, 153);
    public static Color CadetBlue { get; } = new(109, 194, 202);
    public static Color Banana { get; } = new(218, 212, 94);
    /// <summary>
    /// Its letter in Find is 'w', since 'p' already gives ShadowyLavender; letters need not match a
    /// name's initial.
    /// </summary>
    public static Color Peppermint { get; } = new(222, 238, 214);

    /// <summary>The colour that a letter stands for in text grids and character skins.</summary>
    public static Color? Find(char letter) => letter switch
    {
        'k' => VeryDarkViolet,
        'p' => ShadowyLavender,
        'n' => DeepKoamaru,
        'd' => RegentGrey,
        'e' => RedEarth,
        'g' => HunterGreen,
        'r' => FadedRed,
        'a' => RootBeer,
        'b' => Indigo,
        'o' => Bronze,
        'f' => Flint,
        'l' => Leaf,
        's' => BirthdaySuit,
        'c' => CadetBlue,
        'y' => Banana,
        'w' => Peppermint,
        _ => null,
    };
}
