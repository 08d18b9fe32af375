/*
 * Drives the calligraphy screen in the running game and checks the stroke data, the playing of
 * strokes, tracing, writing from memory, and the use of the same drawer in lessons, dialogue and
 * the stroke browser. Tests that open the screen themselves call Show, which fills a shared
 * variable asset and then opens the screen. Results are read back through Drawn, the characters
 * now in the drawer's displayers, and Lines, the number of traced lines in the scene. The waits
 * matter, because strokes are revealed over game time and several checks look at a moment halfway
 * through.
 */
using Dialogue;
using Japanese;
using JapaneseCalligraphy;
using RPG2D;
using SceneTools;
using UILineDrawing;
using UITools;

namespace Tests.BookTests;

public sealed class WritingCharacters : BookTest
{
    private static JapaneseCharacterDrawer Drawer => JapaneseCharacterDrawer.Instance;

    /// <summary>
    /// A displayer without strokes gives null, which Concat takes as empty text, so a cleared
    /// drawer reads as "" and a pair such as しょ reads as its two characters in displayer order.
    /// </summary>
    private static string Drawn => string.Concat(Drawer.Displayers.Select(static displayer => displayer.CharacterStrokes.Value?.Character));

    private static int Lines => Scenes.FindAll<UILineRenderer>().Count;

    [Fact]
    public void Every_character_of_the_tables_has_as_many_strokes_as_the_book_says()
    {
        var characters = AllWords.SelectMany(static word => word.Word.Word).Where(static character => character.IsKana() || character.IsKanji());
        // Joining the characters that lack strokes makes a failure print exactly which ones are
        // missing.
        Assert.Equal("", string.Concat(characters.Distinct().Where(static character => Drawer.GetStrokes(character) == null)));

        var counts = Assets.Load<KanjidexDictionary>("Dictionary/Kanji").Values.Select(static kanji => ($"{kanji.Kanji}", kanji.Stroke))
            .Concat(JapaneseConstants.GetAllKana().Select(static kana => (kana, new Kana(kana).GetStrokes())));
        foreach (var (written, count) in counts)
        {
            // A written form may hold several characters, so the paths of all its records are
            // added up before the comparison.
            var records = written.Select(static character => Drawer.GetStrokes(character)!).ToArray();
            Assert.Equal((written, count), (written, records.Sum(static record => record.Paths.Length)));
            // Only control point lists with two or more points count as strokes here, and there
            // must be as many of them as the record has strokes.
            Assert.All(records, static record => Assert.Equal(record.Strokes.Length, record.Cp.Count(static stroke => stroke.P.Length >= 2)));
        }
    }

    [Fact]
    public void A_pair_is_drawn_stroke_by_stroke_and_the_turns_go_round()
    {
        var order = new List<string>();
        // The subscriptions come before Show so that the first stroke is not missed. Negative
        // values are left out, and "1.0" means the first stroke of the second displayer.
        foreach (var displayer in Drawer.Displayers)
            displayer.CurrentStroke.Where(static stroke => stroke >= 0).Subscribe(stroke => order.Add($"{displayer.Index}.{stroke}"));
        Show("しょ山");
        Assert.Equal("しょ", Drawn);
        Assert.Contains(Scenes.FindAll<StrokeMask>(), static mask => mask.Revealed == 0);
        Seconds(2);
        Assert.Equal(["0.0", "1.0", "1.1"], order);
        Assert.All(Scenes.FindAll<StrokeMask>(), static mask => Assert.Equal(1, mask.Revealed));

        // しょ山 makes two turns, the pair and then 山, so Previous on the first turn has to wrap
        // round to the last, and Next wraps back.
        Click("Previous");
        Assert.Equal("山", Drawn);
        Click("Next");
        Assert.Equal("しょ", Drawn);
        Click("Done");
        Assert.Equal("", Drawn);
        // Once the screen is done, no camera that renders into a target may go on running.
        Assert.DoesNotContain(Scenes.FindAll<Camera>(), static camera => camera is { Target: not null, IsRunning: true });
    }

    [Fact]
    public void A_loop_stays_drawn_where_the_brush_crosses_it_again()
    {
        Show("な");
        // Strokes count from zero, so this waits for the fourth one, the same stroke that Cp[3]
        // describes below. The extra 0.3 seconds leave the brush partway along it.
        while (Drawer.Displayers[0].CurrentStroke.Value < 3)
            Frames();
        Seconds(0.3);

        var points = Drawer.GetStrokes('な')!.Cp[3].P;
        var drawn = Scenes.FindAll<StrokeTrail>()[0].Build();
        // Y is negated because the control points and the trail's mesh run in opposite vertical
        // directions. The first two points must be covered already and the last one not yet.
        Assert.True(drawn.Contains(new Vector2(points[0].X, -points[0].Y)) && drawn.Contains(new Vector2(points[1].X, -points[1].Y)));
        Assert.False(drawn.Contains(new Vector2(points[^1].X, -points[^1].Y)));
    }

    [Fact]
    public void Tracing_stays_in_its_square_and_is_wiped_with_the_character()
    {
        Unlock("calligraphy");
        Show("山川");
        // This stretch lies outside the writing square, so it must leave no line.
        Trace(from: 200, to: 300);
        Assert.Equal(0, Lines);

        foreach (var wiper in new[] { "Wipe", "Next", "Hide" })
        {
            // The two traces meet at 700, but each has its own press and release and so counts as
            // its own line.
            Trace(from: 560, to: 700);
            Trace(from: 700, to: 1000);
            Assert.Equal(2, Lines);
            Click(wiper);
            Assert.Equal(0, Lines);
        }

        // Hide was the last wiper, so the character is now hidden: nothing is revealed and the
        // guides are off until Again is clicked.
        Assert.All(Scenes.FindAll<StrokeMask>(), static mask => Assert.Equal(0, mask.Revealed));
        Assert.All(Scenes.FindAll<StrokeGuideView>(), static guide => Assert.False(guide.Get<StrokeDiagram>()!.Enabled));
        Click("Again");
        Assert.All(Scenes.FindAll<StrokeGuideView>(), static guide => Assert.True(guide.Get<StrokeDiagram>()!.Enabled));

        var gamepad = PlugInGamepad();
        PointWithGamepad(gamepad, new Vector2(560, 360));
        Hold(gamepad.RightTrigger);
        PointWithGamepad(gamepad, new Vector2(700, 360));
        Release(gamepad.RightTrigger);
        // The gamepad pointer goes from 560 to 700, a width of 140, which the range allows for
        // with some room for the line's thickness.
        Assert.InRange(Assert.Single(Scenes.FindAll<UILineRenderer>()).GetMesh().Area.Width, 100, 200);
    }

    [Fact]
    public void From_memory_nothing_shows_the_character_until_it_is_written()
    {
        Unlock("calligraphy");
        Show("火山");
        Click("Next");
        Click("Hide");
        Assert.DoesNotContain(Texts, static text => text.Contains('山'));
        // Except leaves the expected texts that are not on screen, so an empty result means that
        // all three are shown. The circle stands in for the hidden 山 in the word.
        Assert.Empty(((string[])["火○", "mountain", "Write it here from memory"]).Except(Texts));
        Assert.Null(Scenes.Find<StrokeStepsView>());

        // 山 has three strokes. The check runs before each trace, so it covers the states after
        // none, one and two strokes, when nothing may be revealed yet.
        for (var stroke = 0; stroke < 3; stroke++)
        {
            Assert.All(Scenes.FindAll<StrokeMask>(), static mask => Assert.Equal(0, mask.Revealed));
            Trace(from: 560, to: 700);
        }

        Seconds(3);
        Assert.Contains("山", Texts);
        Assert.DoesNotContain("mountain", Texts);
        Assert.All(Scenes.FindAll<StrokeMask>(), static mask => Assert.Equal(1, mask.Revealed));
        Assert.Equal(3, Lines);

        Click("Done");
        // Here the hidden character occurs twice in the word, and neither occurrence may show it;
        // the hint is its reading.
        Show("いい");
        Click("Hide");
        Assert.DoesNotContain(Texts, static text => text.Contains('い'));
        Assert.Contains("i", Texts);

        Click("Done");
        Show("ッ");
        Click("Hide");
        Assert.Contains("small tsu", Texts);
    }

    [Fact]
    public void A_lesson_goes_through_its_word_and_gets_its_drawing_back_from_the_new_kana()
    {
        LessonManager.Instance.StartLesson(Assets.Load<LessonData>("Lessons/p0g1"));
        Seconds(4);
        Click("Continue");
        Assert.Equal("は", Drawn);
        Seconds(8);
        Assert.Equal("い", Drawn);
        Click("Turns/Previous");
        Seconds(8);
        Assert.Equal("は", Drawn);

        // The heading opens the calligraphy screen on top of the lesson, and both draw through the
        // one drawer, so closing it has to put the lesson's は back.
        Click("Kana/Heading");
        Assert.Equal(("Lesson Calligraphy", "い"), (OpenScreens, Drawn));
        Click("Done");
        Assert.Equal("は", Drawn);
    }

    [Fact]
    public void The_menu_board_of_the_noodle_house_is_traced()
    {
        Assets.Load<GoToSceneCommand>("Commands/GoToScene").Process(["noodleHouse_shop"]);
        Seconds(9);
        NPCDialogueManager.Instance.StartDialogueWithNPC(Assets.Load<DialogueNodeData>("Story/Nodes/menu/write"), Assets.Load<NPCData>("Story/People/torbek"));
        // The limit of 20 keeps a dialogue that never reaches the board from looping forever; the
        // assertion after the loop then fails.
        for (var i = 0; i < 20 && OpenScreens != "Calligraphy"; i++)
        {
            Tap(Key.Enter);
            Seconds(1);
        }

        Assert.Equal(("Calligraphy", "う"), (OpenScreens, Drawn));
        Assert.Contains("From memory", Texts);
    }

    [Fact]
    public void The_steps_of_a_long_kanji_follow_the_brush_without_new_objects()
    {
        Show("曜");
        var list = Scenes.Find<HorizontalRecyclingListView>()!;
        // Inactive items are counted too, so that items held in reserve cannot hide the creation
        // of new ones later.
        var items = list.GetAllBelow<HorizontalRecyclingListViewItem>(includeInactive: true).Count;
        Assert.Null(list.GetColItem(17));
        Seconds(11);

        // Columns count from zero while labels count from one, so the last of the 18 steps is
        // column 17. Column 0 has scrolled out and given up its item.
        Assert.Equal("18", list.GetColItem(17)!.GetBelow<Label>()!.Text);
        Assert.Null(list.GetColItem(0));
        Assert.Equal(items, list.GetAllBelow<HorizontalRecyclingListViewItem>(includeInactive: true).Count);
    }

    [Fact]
    public void The_browser_numbers_the_control_points_by_point_and_stroke()
    {
        Open("StrokeBrowser");
        ClickOn("Hiragana");
        ClickOn("Control points");
        Assert.Equal("さ", Drawn);
        // The label has the point first and the stroke second, so these are the first points of
        // the three strokes of さ.
        Assert.Equal(["1,1", "1,2", "1,3"], Scenes.FindAll<DigitsRenderer>().Select(static label => label.Text).Where(static text => text.StartsWith("1,", StringComparison.Ordinal)).Order());
    }

    private static void Show(string word)
    {
        // The characters are set before the screen opens, so that it finds them when it starts.
        Assets.Load<CalligraphyCharactersReactiveVariable>("Strokes/Characters").SetValue(CalligraphyCharactersWithIndex.FromWord(word));
        Open("Calligraphy");
    }

    /// <summary>
    /// Draws a level line at height 360 in steps of 20 while the button is held. From 560 to 700
    /// this makes eight moves, the first of them on the spot where the button went down.
    /// </summary>
    private static void Trace(float from, float to)
    {
        MovePointer(from, 360);
        Hold(Input.Mouse.Primary);
        for (var x = from; x <= to; x += 20)
            MovePointer(x, 360);
        Release(Input.Mouse.Primary);
    }
}
