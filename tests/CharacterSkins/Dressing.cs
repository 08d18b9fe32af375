/*
 * Plays through the wardrobe as a player would, with mouse, keyboard and gamepad, and checks
 * earning, wearing, colouring, undoing, resetting and keeping outfits. Actions go through Hands
 * objects or direct clicks and keys, and UseInRow presses a named button in the row of one body
 * slot. The outcome is read from the saved skin asset, either part by part or as the single text
 * that Look builds from it. Many steps need a short wait before the next one, and where a test
 * leaves the wait out, the immediate effect is the thing being checked.
 */
using CharacterSkins;
using ColorPicker;
using Quest;
using Tests.SmartTestTests;
using Tools;

namespace Tests.CharacterSkinTests;

/// <summary>The wardrobe, as the game has it.</summary>
public sealed class Dressing : LearnerTest
{
    private static SkinSavedDataHolder Saved => Assets.Load<SkinSavedDataHolder>("Saves/Skin");

    /// <summary>
    /// Writes the visible, non-empty parts in sort order as key:colour, so two looks are equal only
    /// when parts, colours and order all agree.
    /// </summary>
    private static string Look => string.Join(' ', Saved.Skin.GetVisibleSkinsBySortOrder().Where(static part => !part.GetSkin()!.IsEmpty()).Select(static part => $"{part.GetSkin()!.Key}:{part.Color.PackedValue}"));

    [Theory, InlineData("mouse"), InlineData("keyboard"), InlineData("mouse and keyboard"), InlineData("gamepad")]
    public void An_earned_outfit_is_put_on_coloured_and_kept(string device)
    {
        var hands = HandsWith(device);
        Assets.Load<QuestSaveDataHolder>("Saves/Quests").CompleteQuest(Assets.Load<Quest.Quest>("Story/Quests/gardenCats"), save: true);
        Seconds(12);
        // The quest is completed before the wardrobe is unlocked, so the outfit is already earned
        // but no badge may show. Unlocking "skins" then brings up the badge for that one outfit.
        Assert.Null(BadgeOn("PlayerMenu"));
        Unlock("skins");
        Assert.Equal("1", BadgeOn("PlayerMenu"));

        Seconds(4);
        Open("PlayerMenu");
        Use(hands, "Wardrobe");
        UseInRow(hands, "Hat", "Choose");
        // The crane hat has not been earned, so it is listed but cannot be pressed.
        Assert.False(Item("hat_crane").IsInteractable);
        Assert.Single(Scenes.FindAll<SkinElementBadgeView>(), static badge => badge.IsShown());
        hands.Press(Item("hat_cat_ears"));
        // Pressing the only item with a badge must also clear the badges of the categories.
        Assert.DoesNotContain(Scenes.FindAll<SkinCategoryBadgeView>(), static badge => badge.IsShown());
        UseInRow(hands, "Hat", "Colour");
        Use(hands, "Leaf");
        // Hands other than the mouse have to close the colour panel first, the gamepad with East
        // and the others with Escape, before they can get to Done.
        if (hands is not MouseHands)
            Tap(hands is GamepadHands ? Input.Gamepad!.East : Input.Keyboard[Key.Escape]);
        Use(hands, "Done");
        Assert.Equal("PlayerMenu", OpenScreens);

        Continue();
        var hat = Saved.Skin.GetFirstSkinPart(Assets.Load<BodyElement>("Wardrobe/Slots/hat"))!;
        Assert.Equal(("hat_cat_ears", DB16ColorPalette.Leaf), (hat.GetSkin()!.Key, hat.Color));
        Assert.Equal(7, Scenes.FindTagged("Player")!.GetAllBelow<CharacterSkinElementRenderer>().Count(static layer => layer.Get<SpriteRenderer>()!.Enabled));
        Assert.Null(BadgeOn("PlayerMenu"));
    }

    [Fact]
    public void Every_outfit_is_earned_by_a_quest()
    {
        foreach (var quest in Assets.Load<QuestArrayDataHolder>("Story/Quests").Value)
            Assets.Load<QuestSaveDataHolder>("Saves/Quests").CompleteQuest(quest, save: false);
        Seconds(3);
        // The element's key is passed as the message, so a failure names the outfit that no quest
        // gives.
        Assert.All(Assets.Load<SkinCollectionDataHolder>("Wardrobe/Unlockable").Value, static element =>
            Assert.True(Assets.Load<SkinsUnlockedSavedDataHolder>("Saves/UnlockedSkins").IsUnlocked(element), element.Key));
        Assert.True(Assets.Load<Achievements.AchievementSaveDataHolder>("Saves/Achievements").IsUnlocked("outfits10"));
    }

    [Fact]
    public void The_apprentice_notices_what_the_player_wears()
    {
        Assets.Load<UnlockUntilCommand>("Commands/UnlockUntil").Process(["hinase"]);
        Seconds(9);
        GoTo("bizen_kiln");
        var apprentice = Scenes.Find<RPG2D.DialogueBasedOnSkinSelector>()!;
        Assert.Equal("eyebrows", apprentice.GetDialogue()!.Name);
        // The skin is changed while the apprentice is already in the scene, so the selector must
        // look at the current skin each time it is asked.
        Saved.ChangeSkin(new(Assets.Load<BodyElement>("Wardrobe/Slots/hat")), Assets.Load<SkinElementData>("Wardrobe/Elements/hat_crane"), save: false);
        Assert.Equal("crane", apprentice.GetDialogue()!.Name);
    }

    [Fact]
    public void Undo_skips_no_look_however_quickly_it_is_pressed_and_reset_returns_to_the_first()
    {
        var hands = new MouseHands();
        Open("Wardrobe");
        var undo = Scenes.Find<SkinSelectionRollbackButton>()!.Button;
        Assert.False(undo.IsInteractable);
        UseInRow(hands, "Top", "Colour");

        // Each look is pushed before Random replaces it, so popping returns the looks newest
        // first, in the order in which undo must bring them back.
        var looks = new Stack<string>();
        for (var i = 0; i < 4; i++)
        {
            Seconds(0.3);
            looks.Push(Look);
            hands.Press(Widget("Random"));
            // Random may pick only from the default skins, never from those that have to be
            // earned.
            Assert.All(Saved.Skin.SkinElements, static part => Assert.True(Assets.Load<AvailableSkinsRuntimeData>("Wardrobe/Available").IsDefaultSkin(part.GetSkin()!)));
        }

        // A stack is enumerated from the top down, so Last is the look that was pushed first, the
        // one the player came in with.
        var first = looks.Last();
        while (looks.TryPop(out var look))
        {
            // No wait stands between the presses, so a press that was dropped would show up at
            // once as the wrong look.
            hands.Press(undo);
            Assert.Equal(look, Look);
        }

        Seconds(0.5);
        Assert.False(undo.IsInteractable);
        ClickOn("Random");
        ClickOn("Reset");
        Assert.Equal(first, Look);
    }

    [Fact]
    public void The_confirm_key_never_leaves_with_a_look_that_was_only_tried()
    {
        Open("Wardrobe");
        Seconds(1);
        ClickOn("Random");
        for (var presses = 0; presses < 3; presses++)
        {
            // Enter acts on whatever has the focus after Random was clicked, and that must not be
            // a button that leaves the wardrobe.
            Tap(Key.Enter);
            Seconds(0.7);
            Assert.Equal("Wardrobe", OpenScreens);
        }
    }

    [Theory]
    [InlineData("left")]
    [InlineData("kept")]
    [InlineData("recoloured")]
    [InlineData("recoloured and undone")]
    public void Reset_still_knows_the_own_look_next_time_unless_the_player_has_kept_a_random_one(string random)
    {
        var own = Look;
        // Two visits are made because Reset must still find the player's own look after more than
        // one visit with random ones.
        for (var visit = 0; visit < 2; visit++)
        {
            Open("Wardrobe");
            Seconds(1);
            ClickOn("Random");
            if (random.StartsWith("recoloured", StringComparison.Ordinal))
            {
                UseInRow(new MouseHands(), "Top", "Colour");
                ClickOn("Leaf");
                // This Escape closes only the colour panel; the one further down leaves the
                // wardrobe.
                Tap(Key.Escape);
                Seconds(1);
                if (random.EndsWith("undone", StringComparison.Ordinal))
                    ClickOn("Undo");
            }

            if (random == "kept")
                ClickOn("Done");
            else
                Tap(Key.Escape);
            Seconds(1);
            Assert.DoesNotContain("Wardrobe", OpenScreens, StringComparison.Ordinal);
        }

        // Done, or a recolouring that was not undone, makes the random look the player's own. With
        // "left" and "recoloured and undone", Reset has to go back to the look from before the
        // first visit.
        var kept = random is "kept" or "recoloured" ? Look : own;
        GoTo("takamatsu_arcade");
        Open("Wardrobe");
        Seconds(1);
        UseInRow(new MouseHands(), "Top", "Colour");
        // Recolouring first makes the look differ from the expected one, so Reset has something to
        // take back.
        ClickOn("Leaf");
        ClickOn("Reset");
        Assert.Equal(kept, Look);
    }

    [Fact]
    public void One_press_too_many_on_undo_tries_no_other_look()
    {
        Open("Wardrobe");
        Seconds(1);
        ClickOn("Random");
        // The keyboard press leaves the focus on Undo, and the only step is now used up. Further
        // Enter presses must not reach another button, such as Random, that would change the look.
        new KeyboardHands().Press(Widget("Undo"));
        var look = Look;
        for (var presses = 0; presses < 3; presses++)
        {
            Seconds(0.7);
            Tap(Key.Enter);
            Assert.Equal(look, Look);
        }
    }

    [Fact]
    public void Dragging_in_the_square_recolours_the_figure_in_the_same_frame()
    {
        Open("Wardrobe");
        UseInRow(new MouseHands(), "Top", "Colour");
        var top = Saved.Skin.GetFirstSkinPart(Assets.Load<BodyElement>("Wardrobe/Slots/top"))!;
        var picker = Scenes.Find<HSVColorPickerDataContainer>()!;
        Assert.Equal(DB16ColorPalette.FadedRed, picker.CurrentColor.Value);
        var square = Scenes.Find<SaturationAndValueSelectorView>()!.Rect;
        var layer = Scenes.FindAll<CharacterSkinElementUIView>().Select(static view => view.Get<Image>()!).First(static image => image.Object.Path().Contains("/Front/") && image.Object.SiblingIndex == 3);

        var (x, y) = square.ToWorld(square.Area.Center);
        MovePointer(x, y);
        Hold(Input.Mouse.Primary);
        // The offsets are measured from the centre. The first reaches 0.75 on both axes, a quarter
        // of the size past the middle, so the half sizes are about 246 and 104. The other two
        // therefore lie beyond the corners and must be held at 1 and 0.
        foreach (var (way, saturation, value) in new[] { (new Vector2(123, 52), 0.75f, 0.75f), (new Vector2(280, 200), 1, 1), (new Vector2(-400, -300), 0, 0) })
        {
            var before = layer.Sprite;
            var frame = Time.Frame;
            var place = square.ToWorld(square.Area.Center + way);
            MovePointer(place.X, place.Y);
            // The pointer move takes exactly one frame, so the colour and the sprite checked next
            // must have changed within that same frame.
            Assert.Equal(frame + 1, Time.Frame);
            Assert.Equal(new Hsv(picker.H.Value, saturation, value).ToColor(), top.Color);
            Assert.NotSame(before, layer.Sprite);
        }
    }

    [Fact]
    public void Keys_come_back_from_a_panel_to_the_row_that_opened_it()
    {
        Open("Wardrobe");
        Tap(Key.Down);
        UseInRow(new KeyboardHands(), "Top", "Colour");
        var within = Focus.Highlighted!.Object.Path();
        Assert.DoesNotContain("Rows", within, StringComparison.Ordinal);

        Read();
        Tap(Key.Escape);
        Seconds(0.5);
        Assert.EndsWith("Top/Colour", Focus.Highlighted!.Object.Path().Replace(" > ", "/", StringComparison.Ordinal), StringComparison.Ordinal);
    }

    [Fact]
    public void Keys_move_the_three_sliders_and_each_changes_its_own_component()
    {
        Open("Wardrobe");
        Tap(Key.Down);
        UseInRow(new KeyboardHands(), "Top", "Colour");
        var top = Saved.Skin.GetFirstSkinPart(Assets.Load<BodyElement>("Wardrobe/Slots/top"))!;
        // The three flags say which of hue, saturation and value must drop; the other two must
        // not.
        foreach (var (slider, lowered) in new[] { ("Hue", (true, false, false)), ("Saturation", (false, true, false)), ("Brightness", (false, false, true)) })
        {
            // Steps down until the slider has the focus, five times at most. If it is never
            // reached, the keys move something else and the comparison below fails.
            for (var steps = 0; Focus.Highlighted != Widget(slider) && steps < 5; steps++)
                Tap(Key.Down);
            var before = Hsv.From(top.Color);
            Tap(Key.Left);
            Tap(Key.Left);
            var after = Hsv.From(top.Color);
            // The margin of 0.02 keeps rounding to whole colour bytes from counting as a change.
            Assert.Equal(lowered, (before.H - after.H > 0.02f, before.S - after.S > 0.02f, before.V - after.V > 0.02f));
        }
    }

    [Fact]
    public void Colours_come_back_from_hue_saturation_and_value_unchanged()
    {
        // A step of 997 samples about 16,800 of the 16.7 million colours while varying all three
        // channels.
        for (var rgb = 0; rgb < 1 << 24; rgb += 997)
        {
            // The shift binds tighter than the mask, so green is bits 8 to 15. For example, 997
            // gives red 0, green 3 and blue 229.
            var color = new Color(rgb >> 16, rgb >> 8 & 255, rgb & 255);
            Assert.Equal(color, Hsv.From(color).ToColor());
        }
    }

    /// <summary>
    /// Single throws when the key is missing or listed twice, so an item has to appear exactly
    /// once.
    /// </summary>
    private static Button Item(string key) => Scenes.FindAll<SkinElementDataContainer>().Single(item => item.Value!.Key == key).Get<Button>()!;

    /// <summary>
    /// Finds the row by its object name and the button among its children, then waits 0.3 seconds
    /// so that the panel it opens can be used by the next step.
    /// </summary>
    private static void UseInRow(Hands hands, string row, string button)
    {
        hands.Press(Scenes.FindAll<SkinSelectionElementDataContainer>().Single(found => found.Object.Name == row).Object.Child(button)!.Get<Button>()!);
        Seconds(0.3);
    }
}
