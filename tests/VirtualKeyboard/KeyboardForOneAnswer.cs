/*
 * Checks which kana keys are offered for an answer: its own distinct kana plus decoys. The
 * constructor opens the sample scene anew for each test case, and the properties find the
 * keyboard's parts in it at each use. Init sets the keys for an answer, while the choice of decoys
 * and the numbers for battles are tested through static methods without it.
 */
using InputSystemTools;
using Japanese;
using Japanese.VirtualKeyboards;

namespace Tests.VirtualKeyboardTests;

/// <summary>The keyboard has the kana of the expected answer and some more.</summary>
public sealed class KeyboardForOneAnswer : GameTest
{
    private static readonly WordsSavedDataHolder Known = Assets.Load<WordsSavedDataHolder>("Saves/Words");

    public KeyboardForOneAnswer()
    {
        Scenes.OpenOnTopNow("Scenes/Samples/Answer");
        Frames(2);
    }

    private static VirtualKanaKeyboardKeysInitialiser Initialiser => Scenes.Find<VirtualKanaKeyboardKeysInitialiser>()!;

    private static VirtualKeyboard Keyboard => Scenes.Find<VirtualKeyboard>()!;

    private static VirtualKeyboardInputData Text => Scenes.Find<VirtualKeyboardInputData>()!;

    /// <summary>
    /// Joins the enabled character keys in the order GetKeys returns them, so the tests can compare
    /// order as well as content.
    /// </summary>
    private static string Usable =>
        string.Concat(Keyboard.GetKeys().OfType<KeyboardCharKey>().Where(key => key.IsInteractable()).Select(key => key.Value));

    [Fact]
    public void Offers_the_answer_among_look_alikes_in_the_order_of_the_dictionary()
    {
        var optional = Initialiser.GetNumberOfOptionalKeys();
        Assert.Equal(Known.WordCount / 25 + 2, optional);

        Initialiser.Init("カタカナ");
        Assert.True(Scenes.Find<VirtualKeyboardKanaDataContainer>()!.IsKatakana.Value);
        // カタカナ has four characters but three different ones: the limit counts 4, the keys 3 plus
        // the decoys.
        Assert.Equal((3 + optional, 4), (Usable.Length, Text.CharLimit.Value));
        Assert.Equal(string.Concat(Usable.Order()), Usable);
        Assert.Equal(3, Usable.Intersect("カタナ").Count());

        GameOptions.Instance.HideNumberOfCharactersInputClue.Value = true;
        Initialiser.Init("さかな");
        Assert.Equal((0, false), (Text.CharLimit.Value, Scenes.Find<VirtualKeyboardKanaDataContainer>()!.IsKatakana.Value));
    }

    /// <summary>
    /// へ, ヘ and ゃ are in the pool of each case but in no accepted set. For the answer へ, nine are
    /// asked and four come: the answer, its twin and the small ゃ stay out even though there is
    /// room.
    /// </summary>
    [Theory]
    [InlineData("さかな", 2, "そきざカがた")]
    [InlineData("へ", 9, "べぺあい")]
    [InlineData("へへへ", 1, "べぺ")]
    public void Decoys_are_known_kana_that_look_alike_before_others(string answer, int number, string among)
    {
        var decoys = VirtualKanaKeyboardKeysInitialiser.GetOptionalKeys(answer, "そきざカがたへヘべぺあいゃ".Where(kana => among.Contains(kana) || kana is 'へ' or 'ヘ' or 'ゃ').ToHashSet(), number);
        Assert.Equal(Math.Min(number, among.Length), decoys.Length);
        Assert.Empty(decoys.Except(among));
    }

    [Fact]
    public void No_two_decoys_look_the_same()
    {
        // Six are asked of three pairs of hiragana and katakana; only one of each pair may come.
        var decoys = VirtualKanaKeyboardKeysInitialiser.GetOptionalKeys("さ", "へヘべベぺペ".ToHashSet(), 6);
        Assert.Equal(3, decoys.Length);
        Assert.DoesNotContain(decoys, kana => decoys.Contains(JapaneseConstants.ExtremelyRessemblingKanaDictionary[kana]));
    }

    [Fact]
    public void A_long_answer_gets_more_keys()
    {
        const string answer = "あいうえおかきくけこさしすせそたちつて";
        Initialiser.Init(answer);
        Frames(2);
        Assert.Equal(answer, Usable);

        foreach (var key in Keyboard.GetKeys().OfType<KeyboardCharKey>())
        {
            var (x, y) = key.Rect.ToWorld(key.Rect.Area.Min + key.Rect.Size / 2);
            Click(x, y);
        }

        Assert.Equal(answer, Text.Value);
    }

    /// <summary>
    /// The last column includes the 2 added below: group 99 means 6 more in prefecture 1 but 99 in
    /// prefecture 2.
    /// </summary>
    [Theory]
    [InlineData(0, 3, 3)]
    [InlineData(1, 7, 5)]
    [InlineData(2, 99, 101)]
    [InlineData(1, 99, 8)]
    public void Battles_add_more_with_each_place(int prefecture, int group, int decoys) => Assert.Equal(
        decoys,
        BattleVirtualKanaKeyboardKeysInitialiser.GetAdditionalWords(BattleVirtualKanaKeyboardKeysInitialiser.GetWeight(prefecture, group)) + 2);
}
