/*
 * Checks how Json.General and Json.Engine turn objects into text and back. The private classes are
 * sample records whose defaults make the expected text predictable. Writing is compared with exact
 * text, and reading starts from partial, broken or extreme input, so that defaults, errors and
 * limits show.
 */
using System.Text.Json;

namespace Tests.EngineTests;

public sealed class JsonRecords : GameTest
{
    private sealed class Place
    {
        public string? S = "start";
        public float X = float.NegativeInfinity;
        public int[]? L;
        public Dictionary<string, int> D = new() { ["鍵"] = 1 };
        public Inner? I = new();

        public bool IsKnown => float.IsFinite(X);
    }

    private sealed class Inner
    {
        public int K = 5;
        private int _hidden = 9;

        /// <summary>
        /// Reading this property changes the object, so a writer that touched properties would
        /// leave a trace as well as extra text.
        /// </summary>
        public int Hidden => _hidden++;
    }

    private sealed class Look
    {
        public string Key = "hat";
        public Color Color = new(255, 128, 0, 64);
    }

    [Fact]
    public void Public_fields_are_written_in_their_order_and_nothing_else() =>
        Assert.Equal("""{"S":"start","X":"-Infinity","L":null,"D":{"鍵":1},"I":{"K":5}}""", Json.General.Write(new Place()));

    [Fact]
    public void Missing_members_keep_their_defaults_and_unknown_ones_are_passed_over()
    {
        var place = Json.General.Read<Place>("""{"X":"Infinity","Y":3,"I":null,"L":[1,2]}""")!;

        Assert.Equal(("start", float.PositiveInfinity, null), (place.S, place.X, place.I));
        Assert.Equal([1, 2], place.L!);
        Assert.Null(Json.General.Read<Place>("null"));
        Assert.Throws<JsonException>(() => Json.General.Read<Place>("{\"S\":"));
    }

    [Fact]
    public void Colours_are_written_in_their_parts_and_come_back_exactly()
    {
        var text = Json.Engine.Write(new Look());

        Assert.StartsWith("""{"Key":"hat","Color":{"r":1,"g":0.50""", text);
        Assert.Equal(new Look().Color, Json.Engine.Read<Look>(text)!.Color);
        // Parts are held to their range: 1e9 becomes 255, while -4 and "NaN" become 0. The absent
        // alpha also becomes 0, not the 64 of Look's default.
        Assert.Equal(new Color(255, 0, 0, 0), Json.Engine.Read<Look>("""{"Color":{"r":1e9,"g":-4,"b":"NaN"}}""")!.Color);
        Assert.Throws<NotSupportedException>(() => Json.General.Write(new Look()));
    }
}
