namespace JapaneseCalligraphy;

/// <summary>Draws digits and commas as 3×5 dot meshes in the world, where labels are not available.</summary>
public sealed class DigitsRenderer : MeshRenderer
{
    private const int Comma = 0b000_000_000_010_100;

    /// <summary>The rows of each digit from the top, one bit per dot.</summary>
    private static readonly int[] Digits =
    [
        0b111_101_101_101_111, 0b010_110_010_010_111, 0b111_001_111_100_111, 0b111_001_111_001_111, 0b101_101_111_001_001,
        0b111_100_111_001_111, 0b111_100_111_101_111, 0b111_001_001_001_001, 0b111_101_111_101_111, 0b111_101_111_001_111,
    ];

    [Authored] private float _dotSize = 5;

    private string _text = "";

    public string Text
    {
        get => _text;
        set
        {
            _text = value;
            SetDirty();
        }
    }

    protected override void BuildMesh(Mesh mesh)
    {
        for (var i = 0; i < _text.Length; i++)
        {
            var dots = char.IsAsciiDigit(_text[i]) ? Digits[_text[i] - '0'] : Comma;
            for (var dot = 0; dot < 15; dot++)
                if ((dots >> dot & 1) == 1)
                    mesh.AddQuad(new Area(new Vector2(i * 4 + 6 - dot % 3, dot / 3) * _dotSize, new Vector2(_dotSize)), Color.White);
        }
    }
}
