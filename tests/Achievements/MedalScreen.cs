/*
 * Opens the game's own medal screen and checks that a secret medal shows a placeholder title and
 * picture until it is won, then its real ones. The local function Look opens the screen, scrolls
 * to the secret, reads its row and closes the screen again, once before and once after the unlock.
 */
using Achievements;
using UIFlow;

namespace Tests.AchievementTests;

/// <summary>The list of medals, as the game has it.</summary>
public sealed class MedalScreen : GameTest
{
    [Fact]
    public void Keeps_secrets_until_they_are_won()
    {
        var medals = Assets.Load<AchievementDataList>("Story/Achievements").Value;
        var secret = medals.First(static medal => medal.IsSecret);
        var won = Assets.Load<AchievementSaveDataHolder>("Saves/Achievements");
        Scenes.Add(Assets.Load<Template>("Templates/Game/Journey").Copy());
        Frames(2);
        Assert.Equal(("??", secret.NotUnlockedImage), Look());

        won.Unlock(secret, save: false);
        Assert.Equal((secret.Title, secret.Image), Look());

        (string, Sprite?) Look()
        {
            var screen = Assets.Load<UIScreen>("Screens/Medals");
            screen.Open();
            Seconds(0.5);
            var list = Scenes.Find<RecyclingList>()!;
            list.ScrollTo(medals.ToList().IndexOf(secret));
            Frames(2);
            // The row is recognised by its picture, and either one counts because Look runs in
            // both states.
            var row = list.View.Content.Object.Children.First(row => row.ActiveSelf && row.Child("Picture")!.Get<Image>()!.Sprite is { } sprite && (sprite == secret.Image || sprite == secret.NotUnlockedImage));
            screen.Close();
            Seconds(0.5);
            return (row.Child("Title")!.Get<Label>()!.Text, row.Child("Picture")!.Get<Image>()!.Sprite);
        }
    }
}
