/*
 * Covers values that several objects share: variables loaded from assets, lookups by key or digit,
 * and containers that views search for among their parents. The small types at the top give the
 * generic classes something concrete to work with. Much of it turns on when a listener is told, so
 * subscriptions come before the changes they are to hear.
 */
using Tests.EngineTests.Content;
using Tools;
using Tools.Pictures;

namespace Tests.ToolsTests;

public sealed class PriceVariable : ReactiveDictionaryVariable<string, int>;

/// <summary>
/// As a record it is equal to another caption with the same text, which matters where a repeated
/// model must not be announced again.
/// </summary>
public sealed record Caption(string? Text) : IText;

public sealed record Portrait(string Name) : IName;

public sealed class Viewer : Component;

public sealed class SharedValues : ContentTest
{
    [Fact]
    public void A_variable_tells_changes_and_what_is_forced()
    {
        Write("Values/Floor.json", """{ "type": "IntReactiveVariable" }""");
        var floor = Assets.Load<IntReactiveVariable>("Values/Floor");
        var heard = new List<int>();
        floor.Property.Subscribe(heard.Add);

        floor.SetValue(3);
        floor.SetValue(3);
        floor.SetValue(3, forceNotify: true);

        // The 0 comes from subscribing, which delivers the current value. The second 3 is the
        // forced one, as the plain repeat is silent.
        Assert.Equal([0, 3, 3], heard);
    }

    [Fact]
    public void A_spawn_point_is_defined_from_one_on()
    {
        var spawnPoint = new SpawnPointVariable();
        Assert.True(spawnPoint.IsNotDefined);

        spawnPoint.Set(3);
        Assert.True(spawnPoint.IsDefined);

        spawnPoint.Reset();
        // Reset leaves -1, which counts as not defined.
        Assert.Equal((-1, true), (spawnPoint.Value, spawnPoint.IsNotDefined));
    }

    /// <summary>
    /// int.MinValue has no positive counterpart in an int, so its digits cannot be had by simply
    /// negating it first.
    /// </summary>
    [Theory]
    [InlineData(-305, "minus 3 0 5")]
    [InlineData(0, "0")]
    [InlineData(int.MinValue, "minus 2 1 4 7 4 8 3 6 4 8")]
    public void Sprites_spell_numbers(int number, string names)
    {
        Write("Sprites/digits.sprites", "sprite minus 0 0 1 1" + string.Concat(Enumerable.Range(0, 10).Select(digit => $"\nsprite {digit} 0 0 1 1")));
        Png.Write(PathOf("Sprites/digits.png"), 1, 1, [Color.White]);
        // The "number" of all ten entries is 0, so a digit finds its sprite by its place in the
        // list, and the order here matters.
        Write("Values/Digits.json", $$"""
            {
                "type": "NumbersAndSpriteMappingData", "_minusSprite": "digits/minus",
                "_numbers": [{{string.Join(", ", Enumerable.Range(0, 10).Select(digit => $$"""{ "number": 0, "sprite": "digits/{{digit}}" }"""))}}]
            }
            """);

        var sprites = Assets.Load<NumbersAndSpriteMappingData>("Values/Digits").GetSprites(number);

        Assert.Equal(names, string.Join(' ', sprites.Select(sprite => sprite.Name)));
    }

    [Fact]
    public void Keys_that_are_not_there_have_the_default()
    {
        var prices = new PriceVariable();
        prices.AddOrReplace("tea", 100);
        prices.AddOrReplace("tea", 120);

        // A missing key gives the default of the value type, so a price of 0 and no price look
        // alike to the caller.
        Assert.Equal((120, 0), (prices.TryGet("tea"), prices.TryGet("rice")));
    }

    [Fact]
    public void A_view_shows_the_nearest_model_if_it_has_what_it_shows()
    {
        OpenScene("""
            { "name": "Far", "ModelContainer": {}, "children": [
                { "name": "Near", "ModelContainer": {}, "children": [
                    { "name": "View", "Viewer": {} }
                ] }
            ] }
            """);
        var view = Scenes.Find<Viewer>()!;
        var containers = Scenes.FindAll<ModelContainer>();
        var heard = new List<string?>();
        // Subscribing delivers null at once, as both containers are still empty.
        view.ListenClosestModel<IText>().Subscribe(model => heard.Add(model?.Text));

        containers[0].SetValue(new Caption("far"));
        // A portrait has no text, so the view still has nothing to show. It does not fall back on
        // "far", because the nearest container decides even when its model is of the wrong kind.
        containers[1].SetValue(new Portrait("Aki"));
        containers[1].SetValue(new Caption("near"));
        containers[1].SetValue(new Caption("near"));
        Assert.Equal("near", view.GetModel<IText>()?.Text);

        containers[1].SetValue(new Portrait("Aki"));

        Assert.Equal([null, "near", null], heard);
        Assert.Null(view.GetModel<IText>());
    }

    [Fact]
    public void Containers_begin_with_their_start_value_if_they_have_one()
    {
        OpenScene("""
            { "name": "Open", "ReactiveBoolDataContainer": { "_startValue": true } },
            { "name": "Closed", "ReactiveBoolDataContainer": {} },
            { "name": "Three", "ReactiveIntDataContainer": { "_startValue": 3 } }
            """);
        Frames();

        // "Closed" has no start value and so keeps false, the default of a bool.
        Assert.Equal([true, false], Scenes.FindAll<ReactiveBoolDataContainer>().Select(container => container.Value));
        Assert.Equal(3, Scenes.Find<ReactiveIntDataContainer>()!.Value);
    }
}
