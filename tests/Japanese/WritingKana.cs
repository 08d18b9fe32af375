/*
 * Drives the on-screen kana keyboard by pointer, gamepad and real keys, and reads what was written
 * from Data. The constructor opens the sample scene with the keyboard on top. Kana finds a key by
 * the character it shows at that moment, Middle turns the key's area into a point in the world,
 * and Click presses there. Timing matters: quick taps on one key walk through its row, while
 * another key or a wait of a second begins a new kana.
 */
using InputSystemTools;
using Japanese;
using Japanese.VirtualKeyboards;

namespace Tests.JapaneseTests;

/// <summary>The keyboard on which kana are written as on a Japanese phone.</summary>
public sealed class WritingKana : GameTest
{
    public WritingKana()
    {
        Scenes.OpenOnTopNow("Scenes/Samples/KanaKeyboard");
        Frames(2);
    }

    private static VirtualKeyboardInputData Data => Scenes.Find<VirtualKeyboardInputData>()!;

    /// <summary>Taps the keys, named by what is written on them, one right after the other; a blank waits until a new kana begins.</summary>
    [Theory]
    [InlineData("か", "か")]
    [InlineData("かかか", "く")]
    [InlineData("かかかかかか", "か")]
    [InlineData("かさか", "かさか")]
    [InlineData("か か", "かか")]
    [InlineData("あああああああああああ", "あ")]
    [InlineData("ややや", "よ")]
    [InlineData("、、", "。")]
    [InlineData("は゛", "ば")]
    [InlineData("は゛゛", "ぱ")]
    [InlineData("は゛゛゛", "は")]
    [InlineData("たたた゛゛", "づ")]
    [InlineData("゛わわわ゛", "ん")]
    [InlineData("アハ゛゛", "アパ")]
    [InlineData("アアカカ", "イキ")]
    public void Taps_go_through_the_row_and_marks_through_the_forms(string taps, string written)
    {
        // Must come before the taps: keys are found by what they show, and no key shows ア until
        // the script is switched.
        if (taps[0].IsKatakana())
            Click(Find<KeyboardSwitchHiraganaKatakanaToggleKey>());
        foreach (var tap in taps)
            if (tap == ' ')
                Seconds(1);
            else
                Click(tap == '゛' ? Find<KeyboardDakutenKey>() : Kana(tap));

        // The row wraps, so the sixth か is か again. Marks walk through the forms of the last kana
        // and back: は, ば, ぱ, は. For つ the small form comes first, so two marks are needed for づ.
        Assert.Equal(written, Data.Value);
    }

    /// <summary>Drags from a key by so many pixels and lets go there.</summary>
    [Theory]
    [InlineData('あ', -70, 0, "い")]
    [InlineData('あ', 0, 80, "う")]
    [InlineData('あ', 70, 0, "え")]
    [InlineData('あ', 0, -80, "お")]
    [InlineData('や', -70, 0, "「")]
    [InlineData('わ', 0, -80, "")]
    [InlineData('あ', -510, 0, "")]
    [InlineData('あ', 30, 30, "あ")]
    public void A_flick_writes_the_kana_in_its_direction(char key, float x, float y, string written)
    {
        var middle = Middle(Kana(key));
        MovePointer(middle.X, middle.Y);
        Hold(Input.Mouse.Primary);
        // The key is still held during this move, so the release happens at the end of the drag. A
        // drag of 30 each way is too short to leave あ.
        MovePointer(middle.X + x, middle.Y + y);
        Release(Input.Mouse.Primary);
        Frames(2);
        Assert.Equal(written, Data.Value);

        // Nothing stays selected that hiding the keyboard could write.
        Find<VirtualKeyboard>().Object.SetActive(false);
        Assert.Equal(written, Data.Value);
    }

    [Fact]
    public void A_held_key_shows_its_row_and_rests_the_others()
    {
        // A point near the key's corner, away from its middle: holding there must open the row
        // without counting as a flick.
        var corner = Middle(Kana('な')) + new Vector2(48, 52);
        MovePointer(corner.X, corner.Y);
        Hold(Input.Mouse.Primary);
        Seconds(0.6);
        Assert.Equal("なにぬねの", string.Concat(Keyboard.GetKeys().OfType<KeyboardMultiKanaKey>().Select(key => key.Value)));
        Assert.DoesNotContain(Keyboard.GetKeys().OfType<KeyboardKanaKey>(), key => key.IsInteractable());

        Release(Input.Mouse.Primary);
        Frames(2);
        Assert.Equal("な", Data.Value);
        // The release lands on a key of the opened row and not on the one first pressed, and the
        // resting keys wake up again.
        Assert.IsType<KeyboardMultiKanaKey>(Keyboard.LastKeyPressed);
        Assert.All(Keyboard.GetKeys().OfType<KeyboardKanaKey>(), key => Assert.True(key.IsInteractable()));
    }

    [Fact]
    public void A_full_text_still_lets_its_last_kana_change()
    {
        Data.SetCharLimit(1);
        Click(Kana('か'));
        Click(Kana('か'));
        // The second tap changes か to き in place, so the limit of 1 is kept. That is why か stays
        // usable while さ rests.
        Assert.Equal("き", Data.Value);
        Assert.False(Kana('さ').IsInteractable());

        // After a second the kana can no longer be changed by tapping, so か would have to add one
        // and rests as well.
        Seconds(1);
        Assert.False(Kana('か').IsInteractable());
    }

    [Fact]
    public void Without_the_option_each_tap_writes()
    {
        // The option must be off before the first tap. The same two taps that otherwise give き
        // then write か twice.
        JapaneseOptions.Instance.AllowFlickKeyboardMultiTaping.Value = false;
        Click(Kana('か'));
        Click(Kana('か'));
        Assert.Equal("かか", Data.Value);
    }

    [Fact]
    public void Gamepad_and_real_keys_write_too()
    {
        var gamepad = PlugInGamepad();
        Focus.SelectByKeys(Kana('か').Object);
        Tap(gamepad.South);
        // Two quick presses on the selected key act like two taps, so か moves on to き.
        Tap(gamepad.South);
        Assert.Equal("き", Data.Value);

        Type("n");
        Type("a");
        Assert.Equal("きな", Data.Value);

        // Typed n and a were stored as one kana, so a single delete removes な whole.
        Click(Find<KeyboardDelKey>());
        Assert.Equal("き", Data.Value);
    }

    private static VirtualKeyboard Keyboard => Find<VirtualKeyboard>();

    private static T Find<T>() where T : Component => Scenes.Find<T>()!;

    /// <summary>
    /// Single throws if no key, or more than one, shows the character, so a wrong script or layout
    /// fails here and not in a later comparison.
    /// </summary>
    private static KeyboardKanaKey Kana(char shown) => Keyboard.GetKeys().OfType<KeyboardKanaKey>().Single(key => key.Value == shown);

    private static Vector2 Middle(Component key) => key.Rect.ToWorld(key.Rect.Area.Min + key.Rect.Size / 2);

    private static void Click(Component key)
    {
        var (x, y) = Middle(key);
        Click(x, y);
    }
}
