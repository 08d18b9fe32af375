/*
 * Checks how a character's skin is drawn and how it reports changes, together with the list of
 * skins the wardrobe offers. The constructor dresses a fresh copy of the player in three parts
 * before each test and keeps its sprite layers. Tests then change the facing or the skin directly
 * and read the sprites of the enabled layers through Seen. The order in which parts are added
 * matters, since tests address them by index.
 */
using CharacterSkins;
using Tools2D;

namespace Tests.CharacterSkinsTests;

public sealed class Looks : GameTest
{
    private readonly CharacterSkin _skin = new();
    private readonly DirectionDataContainer _facing;
    private readonly List<SpriteRenderer> _layers;

    /// <summary>Somebody in trousers, shirt and hair stands in the world.</summary>
    public Looks()
    {
        // This order fixes the indexes: body 0, shirt 1 and hair 2, so the next part added gets
        // index 3.
        foreach (var element in (string[])["body", "top_shirt", "hair_bob"])
            _skin.AddSkin(Element(element), Color.White);
        var player = Assets.Load<Template>("World/Player").Copy();
        // With the movement controller off, only the tests decide the facing and whether the
        // figure moves.
        player.Get<PlayerMovementController>()!.Enabled = false;
        player.Get<CharacterSkinDataContainer>()!.SetValue(_skin);
        _facing = player.Get<DirectionDataContainer>()!;
        _layers = player.Child("Look")!.GetAllBelow<SpriteRenderer>();
        Frames();
    }

    private string Seen => string.Join(" ", _layers.Where(layer => layer.Enabled).Select(layer => layer.Sprite!.Name));

    private static SkinElementData Element(string name) => Assets.Load<SkinElementData>("Wardrobe/Elements/" + name);

    [Fact]
    public void A_walk_shows_its_steps_and_ends_with_feet_together()
    {
        Assert.Equal("down_0 down_0 down_0", Seen);
        _facing.SetDirection(Direction2D.Left);
        _facing.SetIsMoving(true);
        var steps = new List<string>();
        // A step lasts eight frames and the cycle has four, so the fifth sample shows it starting
        // over. Left has no sprites of its own here: it uses the right ones, flipped.
        for (var i = 0; i < 5; i++)
        {
            steps.Add(_layers[0].Sprite!.Name);
            Frames(8);
        }

        Assert.Equal(["right_1", "right_0", "right_2", "right_0", "right_1"], steps);
        Assert.True(_layers[0].FlipX);
        _facing.SetIsMoving(false);
        // No frame passes after stopping, so the standing sprite must be set at once.
        Assert.Equal("right_0 right_0 right_0", Seen);
    }

    [Fact]
    public void Who_spins_turns_to_all_sides()
    {
        _facing.SetIsSpinning(true);
        var sides = new List<string>();
        // Four sides are shown and the fifth sample closes the circle; left is again the mirrored
        // right.
        for (var i = 0; i < 5; i++)
        {
            sides.Add($"{_layers[0].Sprite!.Name}{(_layers[0].FlipX ? " mirrored" : "")}");
            Frames(8);
        }

        Assert.Equal(["down_0", "right_0", "up_0", "right_0 mirrored", "down_0"], sides);
    }

    [Fact]
    public void A_hood_hides_the_hair_until_it_is_taken_off()
    {
        _skin.AddSkin(Element("no_hat"), Color.White);
        var hat = _skin.SkinElements[3];
        _skin.Replace(hat, Element("hat_rain_hood"), DB16ColorPalette.Leaf);
        // The third layer is the hair, which the hood hides and the straw hat below gives back.
        Assert.Equal([true, true, false, true], _layers.Take(4).Select(layer => layer.Enabled));
        _skin.Replace(hat, Element("hat_straw"), DB16ColorPalette.Leaf);
        Assert.Equal([true, true, true, true], _layers.Take(4).Select(layer => layer.Enabled));
        Assert.Contains(DB16ColorPalette.Leaf, _layers[3].Sprite!.Texture.Pixels);
    }

    [Fact]
    public void A_thing_that_the_game_no_longer_has_draws_nothing_and_hides_nothing()
    {
        _skin.AddSkin(null, Color.White);
        Assert.Equal("down_0 down_0 down_0", Seen);
        // The part without an element still takes a place in the list, so a clone has four parts,
        // while only three count as visible.
        Assert.Equal(4, _skin.Clone().SkinElements.Count);
        Assert.Equal(3, _skin.GetVisibleSkinsBySortOrder().Count);
        Assert.Null(_skin.GetFirstSkinPart(Element("hat_straw").BodyElement));
    }

    [Fact]
    public void Only_changes_that_can_hide_something_are_told_to_everybody()
    {
        var (told, parts) = (0, 0);
        _skin.OnCharacterSkinChanged.Subscribe(_ => told++);
        _skin.SkinElements[2].SkinChanged().Subscribe(_ => parts++);
        _skin.SkinElements[2].ColorChanged().Subscribe(_ => parts++);
        _skin.Replace(_skin.SkinElements[2], Element("hair_bob"), Color.White);
        // Replacing a part with the same element and colour must raise no event at all.
        Assert.Equal((0, 0), (told, parts));
        _skin.Replace(_skin.SkinElements[2], Element("hair_long"), Color.Black);
        // Both hair and colour change here, which gives one event each on the part. Neither hair
        // style hides another part, so the skin as a whole reports nothing.
        Assert.Equal((0, 2), (told, parts));
        // With null as the part to replace, the glasses come in as an addition, and this is
        // reported for the whole skin.
        _skin.Replace(null, Element("glasses_round"), Color.Black);
        Assert.Equal(2, told);
    }

    [Fact]
    public void The_wardrobe_offers_what_everybody_has_and_what_was_earned()
    {
        var wardrobe = Assets.Load<AvailableSkinsRuntimeData>("Wardrobe/Available");
        var hats = Assets.Load<BodyElementsCategories>("Wardrobe/Categories").GetCategory(Element("hat_straw").BodyElement)!;
        var cap = wardrobe.GetSkin("hat_bus_cap")!;
        // The cap belongs to the category from the start, but it is offered only after it has been
        // unlocked.
        Assert.DoesNotContain(cap, wardrobe.GetAvailableSkins(hats)!);
        Assert.Contains(cap, wardrobe.GetAllSkins(hats));
        wardrobe.AddUnlockableSkin("hat_straw");
        wardrobe.AddUnlockableSkin("hat_bus_cap");
        Assert.Equal(cap, wardrobe.GetAvailableSkins(hats)![^1]);
        // Unlocking the straw hat must not leave it in the list twice, while the cap unlocked
        // after it comes last.
        Assert.Single(wardrobe.GetAvailableSkins(hats)!, hat => hat.Key == "hat_straw");
        Assert.Null(wardrobe.GetSkin("hat_of_nobody"));
    }
}
