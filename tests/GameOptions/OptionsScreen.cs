using Tests.GameFlowTests;

namespace Tests.GameOptionsTests;

public sealed class OptionsScreen : TitleTest
{
    private static void OpenPage(string tab)
    {
        StartGame();
        ClickOn("Options");
        ClickOn(tab);
    }

    private static bool IsOn(string choice) => ((Toggle)Widget(choice)).IsOn;

    [Fact]
    public void Of_several_numbers_the_chosen_one_is_on()
    {
        OpenPage("Study");
        Assert.False(IsOn("5"));

        ClickOn("5");
        Assert.Equal((5, true, 20), (GameOptions.Instance.TestQuestionNumber.Value, IsOn("5"), GameOptions.Instance.NumberOfReviewPerDay.Value));
        ClickOn("5");
        Assert.Equal((5, true), (GameOptions.Instance.TestQuestionNumber.Value, IsOn("5")));
    }

    [PictureFact]
    public void It_can_be_looked_at()
    {
        OpenPage("Sound");
        foreach (var tab in (string[])["Sound", "Picture", "Text", "Study", "Keys"])
        {
            ClickOn(tab);
            SavePicture("options, " + tab);
        }
    }
}
