/*
 * Raises errors through ErrorManager and checks the popup they end in, both its window and the
 * mail link that its confirm button opens. The constructor sets the language and loads the
 * managers before the tests reach them through their static instances. Popup and Window look the
 * popup up afresh, so they give something only after an error was raised and frames have run.
 */
using ErrorSystem;
using Popups;
using UIFlow;

namespace Tests.ErrorSystemTests;

/// <summary>What the player sees of failures, and what support gets to read.</summary>
public sealed class ReportedErrors : GameTest
{
    /// <summary>
    /// Compared character for character with the unescaped mail body, so the blank lines and the
    /// number of dashes count.
    /// </summary>
    private const string Report = """
        What were you doing when it happened?





        --------------------------------
        Error Code: 31
        Error Message: The tea & the cup don't fit.
        --------------------------------
        """;

    public ReportedErrors()
    {
        Culture.SystemLanguage = "en";
        Assets.Load<Template>("Managers/All").Copy();
        Frames(3);
    }

    private static SceneObject? Popup => PopupManager.Instance.GetBelow<PopupModelContainer>()?.Object;

    private static SceneObject Window => Popup!.Child("Content/Panel/Popup")!;

    [Fact]
    public void Appear_with_a_way_to_support()
    {
        ErrorManager.Instance.NotifyError(new BasicError(31, "The tea & the cup don't fit.", ShowContactSupport: true));
        Seconds(0.5);
        Assert.Equal("The tea & the cup don't fit.", Window.Child("Description")!.Get<Label>()!.Text);

        Window.Child("Buttons/Confirm")!.Get<Button>()!.Click();
        var (address, subject, body) = Parts(Assert.Single(OpenedLinks));
        Assert.Equal(("mailto:support@kotonoha.example", "Pellucan Error Report", Report), (address, subject, body));
        // The click has to close the popup as well as open the link.
        Assert.Equal(0, Assets.Load<UIScreenStack>("Screens/Stack").Count);
    }

    [Fact]
    public void Share_one_popup_that_shows_the_last()
    {
        // The first error offers support and the second does not, so the hidden button below shows
        // that the later error replaces the button's state along with the text.
        ErrorManager.Instance.NotifyError(new BasicError(30, "No upload", ShowContactSupport: true));
        ErrorManager.Instance.NotifyError(new NoInternetException(), contactSupport: false);
        Frames(2);

        Assert.Equal("NoInternet", Window.Child("Description")!.Get<Label>()!.Text);
        Assert.False(Window.Child("Buttons/Confirm")!.ActiveSelf);
        Assert.Equal(1, Assets.Load<UIScreenStack>("Screens/Stack").Count);
    }

    [PictureFact]
    public void Can_be_looked_at()
    {
        Scenes.OpenOnTopNow("Scenes/Samples/Street");
        ErrorManager.Instance.NotifyError(new BasicError(30, "Your journey could not be copied to the cloud. It is safe on this device.", ShowContactSupport: true));
        Seconds(0.5);
        SavePicture("error");
    }

    private static (string Address, string Subject, string Body) Parts(string link)
    {
        // Splits before unescaping, so that escaped text can't be taken for a separator:
        // x?subject=a%20b&body=c gives x, "a b" and c.
        var parts = link.Split(["?subject=", "&body="], StringSplitOptions.None);
        return (parts[0], Uri.UnescapeDataString(parts[1]), Uri.UnescapeDataString(parts[2]));
    }
}
