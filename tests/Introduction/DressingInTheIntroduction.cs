/*
 * Follows the look a player picks in the introduction into the saved game. Begin brings the
 * introduction to the skin step, Worn reads the saved look, and Describe turns a skin into pairs
 * of key and colour that can be compared by value, even after a restart. One test goes through all
 * of it with each device, the other mixes mouse and keyboard.
 */
using CharacterSkins;
using SaveSystem;
using Tests.GameFlowTests;

namespace Tests.IntroductionTests;

public sealed class DressingInTheIntroduction : TitleTest
{
    private static IntroductionScreenType Shown =>
        Assets.Load<IntroductionData>("Story/Introduction").GetStep(Scenes.Find<IntroductionDataContainer>()!.CurrentStepIndex).ScreenType;

    [Theory, InlineData("mouse"), InlineData("keyboard"), InlineData("gamepad")]
    public void The_chosen_look_is_kept_and_shown_on_the_saved_game(string device)
    {
        Begin();
        var hands = HandsWith(device);
        // Reset lies between two random looks, so the one that counts is the second.
        foreach (var button in new[] { "Dress", "Random", "Reset", "Random", "Done" })
        {
            hands.Press(Widget(button));
            Seconds(0.6);
        }

        Assert.Equal(("", IntroductionScreenType.PlayerSkin), (OpenScreens, Shown));
        var look = Worn();
        hands.Press(Widget("Confirm"));
        Seconds(6);

        Restart();
        StartGame();
        Assets.Load<UIFlow.UIScreen>("Screens/LoadGame").Open();
        Seconds(1);
        // Nine parts are expected, which keeps two empty looks from passing as equal.
        Assert.Equal(9, look.Length);
        Assert.Equal(look, Describe(Scenes.Find<SkinSetterFromModel>()!.Get<CharacterSkinDataContainer>()!.Value!));
    }

    [Fact]
    public void An_own_look_made_with_the_mouse_is_what_the_confirm_key_takes()
    {
        Begin();
        var isTaken = false;
        Scenes.Find<IntroductionDataContainer>()!.OnIntroductionFinished.Subscribe(_ => isTaken = true);
        // The dressing screen is opened a second time and left unchanged, which must not lose the
        // look.
        foreach (var button in new[] { "Dress", "Random", "Done", "Dress", "Done" })
            ClickOn(button);
        Seconds(0.5);
        var look = Worn();
        Tap(Key.Enter);
        Seconds(0.5);
        Assert.True(isTaken);
        Assert.Equal(look, Worn());
    }

    private static void Begin()
    {
        StartGame();
        ClickOn("NewGame");
        Seconds(12);
        // The loop steps ahead without any input and ends only if the skin step is still to come.
        // The name step is skipped with it, so a name is set below.
        while (Shown != IntroductionScreenType.PlayerSkin)
            Scenes.Find<IntroductionDataContainer>()!.GoToNextStep();
        Assets.Load<CharacterNameSavedDataHolder>("Saves/CharacterName").ChangeName("Aki");
        Seconds(8);
    }

    private static (string, Color)[] Worn() => Describe(Assets.Load<SkinSavedDataHolder>("Saves/Skin").Skin);

    private static (string, Color)[] Describe(CharacterSkin skin) => [.. skin.SkinElements.Select(static part => (part.GetSkin()!.Key, part.Color))];
}
