/*
 * Types into the game's text fields and checks that letters, Enter and arrows stay with the text
 * and do not trigger the shortcuts of the screen around it. Write does most of the work: it types
 * and then compares the whole content of the one usable field. The constructor starts a game and
 * unlocks the dictionary before a screen is opened.
 */
using FeatureUnlock;
using Tests.OnlineTests;
using Tools;
using UIFlow;

namespace Tests.InputSystemToolsTests;

/// <summary>What is typed goes into the text that the player is writing, whatever the same keys do elsewhere.</summary>
public sealed class LettersAreText : OnlineTest
{
    public LettersAreText()
    {
        NewGame("home");
        Assets.Load<FeaturesSavedDataHolder>("Saves/Features").UnlockFeature(Assets.Load<FeatureData>("Story/Features/dictionary"), save: true);
    }

    private static TextField[] Fields => [.. Scenes.FindAll<TextField>().Where(static text => text.IsInteractable)];

    private static void Open(string screen)
    {
        Assets.Load<UIScreen>("Screens/" + screen).Open();
        Seconds(0.5);
    }

    /// <summary>
    /// Takes the whole expected text, not just the new part. Assert.Single also fails if no field
    /// or a second one is usable.
    /// </summary>
    private static void Write(string text, string written)
    {
        Type(text);
        Assert.Equal(written, Assert.Single(Fields).Text);
    }

    [Fact]
    public void In_a_search()
    {
        Open("Book");
        ClickOn("Field");
        Write("mizu", "mizu");
        // Clearing must leave the field in use, as the next letters come without another click.
        ClickOn("Clear");
        Write("ve", "ve");
        // Neither Right at the end of the text nor Enter may end the writing: "ve" grows to "ver"
        // and then "verb".
        Tap(Key.Right);
        Write("r", "ver");
        Tap(Key.Enter);
        Write("b", "verb");
        Assert.Equal("Book", OpenScreens);
    }

    [Fact]
    public void In_a_message()
    {
        Open("Feedback");
        ClickOn("Message");
        Write("hello", "hello");
        // Enter adds nothing to the message, which goes on as "hello v".
        Tap(Key.Enter);
        Seconds(0.2);
        Write(" v", "hello v");
        Tap(Key.Right);
        Write("b", "hello vb");
        Assert.Equal("Feedback", OpenScreens);
    }

    [Fact]
    public void In_the_console_from_its_first_moment()
    {
        // No click comes before the typing: the console's field must take letters one frame after
        // the key.
        Tap(Key.F1);
        Frames();
        Write("help", "help");
    }

    [Fact]
    public void In_a_form_from_its_first_moment()
    {
        OpenOnlineOptions();
        var (x, y) = Widget("Link").Rect.GetRealCenterWorldPosition();
        Click(x, y);
        Frames();
        Type("yuki@home.example");

        // The last letter is still down as Enter goes to the password.
        Hold(Key.E);
        Tap(Key.Enter);
        Frames(3);
        Release(Key.E);
        Type("secret");
        // The button beside the password must not take the writing away, so "eve!" follows
        // "secret".
        ClickOn("Eye");
        Type("eve!");
        Assert.Equal(["yuki@home.example", "secreteve!"], Fields.Select(static field => field.Text));
    }
}
