/*
 * Checks that newly learned words fly across the screen only once the book is closed: both words
 * half a second after Escape, and the kanji again once its dictionary is unlocked.
 */
namespace Tests.BookTests;

public sealed class NewWordsFlying : BookTest
{
    private static string[] Flying => Shown<NewWordsUnlockedAnimatedElementView>();

    [Fact]
    public void They_wait_for_the_screens_to_close_and_kanji_for_their_dictionary()
    {
        Open("Book");
        Learn("みず", "海");
        Seconds(3);
        Assert.Empty(Flying);

        Tap(Key.Escape);
        Seconds(0.5);
        Assert.Equal(["みず", "海"], Flying);
        Seconds(4);
        Assert.Empty(Flying);

        Unlock("kanjidex");
        Seconds(1.5);
        Assert.Equal(["海"], Flying);
        Seconds(4);
        Learn("山");
        Seconds(1.5);
        Assert.Equal(["山", "山"], Flying);
    }
}
